/*
 * Checks which tabs follow discussions and announcements, and in which order. A challenge purpose
 * changes nothing while `hasChallenges` is false: the members tab stays.
 */
import { shownTabs } from './shownTabs';

test.each<[Parameters<typeof shownTabs>[0], string[]]>([
  [{ hasChallenges: false, purpose: 'CHALLENGE' }, ['members']],
  [{ hasChallenges: false, disableMembersTab: true }, []],
  [{ hasChallenges: true }, ['challenges', 'members']],
  [{ hasChallenges: true, disableMembersTab: true }, ['challenges']],
  [{ hasChallenges: true, purpose: 'CHALLENGE_TEAM' }, ['challengeParticipants']],
])('the tabs for %j', (facts, further) => {
  expect(shownTabs(facts)).toEqual(['discussions', 'announcements', ...further]);
});
