/*
 * Shows the first winners of a circle's week, each with avatar, flagged name, place and points,
 * and links to an explanation of how they are chosen.
 */
import { useSocialRouter } from '@/circles';
import { WeeklyCircleWinners } from '@/common/social-ui';
import type { WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment } from '../../queries/posts.generated';
import { withCountryFlag } from '../author/userTexts';
import { explainWeeklyWinners } from './explainers';
import { personRow } from './personRow';

type Props = { weeklyCircleWinners: WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment };

export function WeeklyCircleWinnersContent({ weeklyCircleWinners: { winners, infoCodes } }: Props) {
  const router = useSocialRouter();
  // Cuts the list to three in the order received, without sorting by place. A missing list gives
  // no rows, and a missing place or score becomes 0.
  const rows = (winners ?? []).slice(0, 3).map(({ user, place, weeklyZqp }) => {
    const row = personRow(user, router);
    return {
      ...row,
      displayName: withCountryFlag(user, row.displayName),
      place: place ?? 0,
      ovraPoints: weeklyZqp ?? 0,
    };
  });
  return (
    <WeeklyCircleWinners
      winners={rows}
      infoCodes={infoCodes ?? []}
      navigateToInfoHandler={() => explainWeeklyWinners(router)}
    />
  );
}
