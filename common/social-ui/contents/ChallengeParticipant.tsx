/*
 * Turns a challenge participant into a PersonRow by working out the badge, the detail text and the
 * spoken label. A reward is written into the badge of a placed participant and after the
 * completion text of one without a place.
 */
import type { ReactNode } from 'react';
import { t } from '../texts';
import { PersonRow } from './contentPieces';
import { badgeColorOf } from './WeeklyCircleWinner';

export type ChallengeParticipantProps = {
  avatar: ReactNode;
  displayName: string;
  /**
   * Null, undefined and 0 all mean no place, and so no badge.
   */
  place?: number | null;
  reward?: string | null;
  /** What the participant achieved. */
  completion: string;
  onPress?: () => void;
  isCompact?: boolean;
};

/**
 * Functions rather than strings, so that `t` runs at render time and not once when the module
 * loads.
 */
const placeLabels: { [place: number]: { plain: () => string; rewarded: (reward: string) => string } } = {
  1: {
    plain: () => t('post.challengeParticipant.firstPlace', { defaultValue: '1st' }),
    rewarded: (reward) =>
      t('post.challengeParticipant.firstPlaceWithReward', { defaultValue: '1st - {{reward}}', reward }),
  },
  2: {
    plain: () => t('post.challengeParticipant.secondPlace', { defaultValue: '2nd' }),
    rewarded: (reward) =>
      t('post.challengeParticipant.secondPlaceWithReward', { defaultValue: '2nd - {{reward}}', reward }),
  },
  3: {
    plain: () => t('post.challengeParticipant.thirdPlace', { defaultValue: '3rd' }),
    rewarded: (reward) =>
      t('post.challengeParticipant.thirdPlaceWithReward', { defaultValue: '3rd - {{reward}}', reward }),
  },
};

/**
 * Place 1 with the reward "a cup" gives the badge "1st - a cup" and leaves the detail at "12
 * walks". Without a place there is no badge, and the detail becomes "12 walks- a cup". The
 * remaining props pass through `person` to the row untouched.
 */
export function ChallengeParticipant({ place, reward, completion, ...person }: ChallengeParticipantProps) {
  const labels = place ? placeLabels[place] : undefined;
  // Optional chaining covers a missing place or one without labels; the result is then an empty
  // string.
  const placeLabel = (reward ? labels?.rewarded(reward) : labels?.plain()) ?? '';
  return (
    <PersonRow
      {...person}
      testID="challengeParticipant.root"
      isInset
      accessibilityLabel={t('post.challengeParticipant.accessibilityLabel', {
        defaultValue: 'With {{completion}}, {{displayName}}',
        completion,
        displayName: person.displayName,
        place: placeLabel,
      })}
      detail={reward && !place ? `${completion}- ${reward}` : completion}
      badge={
        place
          ? {
              text: placeLabel,
              color: badgeColorOf(place),
              width: reward ? 75 : 50,
              testID: `challengeParticipant.place${place}`,
            }
          : undefined
      }
    />
  );
}
