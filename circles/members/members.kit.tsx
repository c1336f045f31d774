/*
 * Sample elements of the member row and the strip of active members, built from two made-up
 * members. `member` fills in a complete leaderboard entry, and each sample adds only the fields it
 * needs.
 */
import { SortType } from '@/common/headers';
import type { LeaderboardMember } from '../leaderboards/leaderboardQuery';
import { ActiveMembersStrip } from './ActiveMembersStrip';
import { CircleMemberRow } from './CircleMemberRow';

const hour = 3600;

/**
 * The name also serves as the id of the user, the fast and the patient, so two members need
 * different names. `more` is spread last and replaces whole fields: passing `fast` would drop the
 * default fast, not merge with it.
 */
const member = (displayName: string, fastingHours: number, more?: Partial<LeaderboardMember>): LeaderboardMember => ({
  __typename: 'User',
  userId: displayName,
  profile: { __typename: 'UserProfile', displayName, givenName: null, familyName: null, picture: null },
  fast: {
    __typename: 'Fast',
    id: displayName,
    start: new Date(Date.now() - fastingHours * hour * 1000).toISOString(),
    goalDuration: 16 * hour,
    end: null,
    isStale: false,
    deleted: false,
  },
  patient: {
    __typename: 'Patient',
    id: displayName,
    privacyPreferences: null,
    address: [{ __typename: 'Address', country: 'USA', state: 'Texas', city: 'Austin' }],
  },
  ...more,
});

/**
 * 18 hours into a goal of 16, so this fast is past its goal.
 */
const ada = member('Ada Brandt', 18, {
  moodV2: { __typename: 'OfficialMood', id: '1', createdAt: null, moodType: 'AWESOME' },
});
/**
 * A long name, a fast short of its goal and a mood with its own emoji and text.
 */
const ben = member('Benedikt Maximilian von Hohenstein-Larsen', 6.5, {
  moodV2: { __typename: 'CustomMood', id: '2', createdAt: null, emoji: '🦉', content: 'Up late' },
  totalOvrapoints: { __typename: 'TotalOvrapointsResponse', total: 128_400 },
});
const row = { rowIndex: 0, currentDate: new Date(), sameWeek: true };
const circle = { id: 'circle-habits', name: 'Everyday Habits' };

export default {
  'a row of the fasting app': <CircleMemberRow {...row} member={ada} sortType={SortType.Fast} />,
  'a row with points, as an admin sees it': (
    <CircleMemberRow {...row} member={ben} sortType={SortType.Total} onRemoveTap={() => {}} />
  ),
  'active members': (
    <ActiveMembersStrip circle={circle} members={[ada, ben]} activeCount={12} fetchNextPage={() => {}} />
  ),
  'no active members': <ActiveMembersStrip circle={circle} members={[]} activeCount={0} />,
};
