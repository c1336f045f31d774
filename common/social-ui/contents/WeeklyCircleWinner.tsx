/*
 * Turns a weekly winner into a PersonRow with a points line and a coloured badge for the place.
 * The points are formatted once and used in both the visible and the spoken text, so the two
 * agree.
 */
import type { ReactNode } from 'react';
import { DEFAULT_BADGE_COLORS } from '@/common/theme/socialTokens';
import { numberFormat, t } from '../texts';
import { PersonRow } from './contentPieces';

export type WeeklyCircleWinnerProps = {
  avatar: ReactNode;
  displayName: string;
  place: number;
  ovraPoints: number;
  onPress?: () => void;
  isCompact?: boolean;
};

/**
 * Also used for challenge participants. Places other than 1 to 3 get the light grey.
 */
export const badgeColorOf = (place: number) =>
  place === 1 || place === 2 || place === 3 ? DEFAULT_BADGE_COLORS[place] : '#f0f0f0';

/**
 * Called while rendering, so the labels are looked up then and not at module load.
 */
const placeLabels: { [place: number]: () => string } = {
  1: () => t('post.weeklyCircleWinners.firstPlace', { defaultValue: '1st' }),
  2: () => t('post.weeklyCircleWinners.secondPlace', { defaultValue: '2nd' }),
  3: () => t('post.weeklyCircleWinners.thirdPlace', { defaultValue: '3rd' }),
};

/**
 * 1240 points at place 1 read "1,240 points" beside a "1st" badge. A place beyond 3 keeps its
 * badge, but with an empty text.
 */
export function WeeklyCircleWinner({ place, ovraPoints, ...person }: WeeklyCircleWinnerProps) {
  const points = numberFormat(ovraPoints);
  const placeLabel = placeLabels[place]?.() ?? '';
  return (
    <PersonRow
      {...person}
      accessibilityLabel={t('post.weeklyCircleWinners.accessibilityLabel', {
        defaultValue: '{{place}} place, with {{points}} points, {{displayName}}',
        place: placeLabel,
        points,
        displayName: person.displayName,
      })}
      detail={t('post.weeklyCircleWinners.points', { defaultValue: '{{points}} points', points })}
      badge={{ text: placeLabel, color: badgeColorOf(place), width: 50 }}
    />
  );
}
