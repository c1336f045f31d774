import { SortType } from '@/common/headers';
import { getCountryFlag, statesUSReverse } from '@/common/helpers';
import { parseOvraPoints, parseWeeklyOvraPoints } from '@/common/people';
import { PrivacyPreferenceSetting } from '@/graphql/schemaTypes.generated';
import type { LeaderboardMember } from '../leaderboards/leaderboardQuery';

export type Residence = { country?: string | null; state?: string | null; city?: string | null };

export function getMemberPoints({ sortType, value }: { sortType: SortType; value: LeaderboardMember }) {
  switch (sortType) {
    case SortType.Daily:
      return parseOvraPoints(value);
    case SortType.Weekly:
      return parseWeeklyOvraPoints(value);
    case SortType.Average:
      return Math.round(value.averageOvrapoints?.average ?? 0);
    case SortType.Total:
      return Math.round(value.totalOvrapoints?.total ?? 0);
    case SortType.Fast:
      return undefined;
  }
}

/** The server hides a private address from others. The user's own row hides it too, to show what they see. */
export function getMemberAddress(
  { userId, patient }: Pick<LeaderboardMember, 'userId' | 'patient'>,
  currentUserId?: string,
): Residence | undefined {
  const address = patient?.address?.[0];
  const isHidden =
    userId === currentUserId && patient?.privacyPreferences?.DEMOGRAPHIC === PrivacyPreferenceSetting.PRIVATE;
  return address && isHidden ? { country: address.country, state: null, city: null } : address;
}

/** A fast that was never ended goes stale, and then only its owner sees it. */
export const visibleFast = <Fast extends { isStale: boolean | null }>(
  { userId, fast }: { userId: string; fast: Fast | null },
  currentUserId?: string,
) => (fast && (!fast.isStale || userId === currentUserId) ? fast : undefined);

export function residenceText({ country, state, city }: Residence) {
  // A space keeps the line's height.
  if (!country) return ' ';
  const place = country === 'USA' ? [city, state && (statesUSReverse()[state] ?? state), country] : [country];
  return `${getCountryFlag(country)}  ${place.filter(Boolean).join(', ')}`;
}

const badgeEmoji = ['✅', '🥇', '🥈', '🥉'];
export const getBadgeEmoji = (rank: number): string | undefined => badgeEmoji[rank];

/** The width of a progress bar. Any progress at all shows a sliver. */
export const ovraPointsPercentage = (value: number, target: number) =>
  value === 0 || target === 0 ? '0%' : `${Math.max(Math.min(value / target, 1) * 100, 1)}%`;
