/*
 * Tests the rules for seeing, joining and listing circles through GraphQL queries. Each test
 * starts a cloud of its own and closes it afterwards, so changes to the stored data don't reach
 * the next test. Some tests also change or read the store directly, to set up a case or to check
 * what a mutation left behind.
 */
import type { CircleRestrictionsInput } from '@/graphql/schemaTypes.generated';
import { runGraphql, startCloud, type TestCloud } from '../testing';

let cloud: TestCloud;
beforeEach(async () => {
  cloud = await startCloud();
});
afterEach(() => cloud.close());

const run = (query: string, user?: string) => runGraphql(cloud, query, {}, user);

test("requirements are checked against the user's health profile", async () => {
  // Maya was born in 1968, weighs 68.4 kg, exercises several times a week and has asthma.
  const cases: [CircleRestrictionsInput, boolean][] = [
    [{ age: { min: 50 }, biologicalSex: { allowed: ['female'] }, race: { allowed: ['asian'] } }, true],
    [{ age: { min: 30, max: 39 } }, false],
    [{ weight: { min: 150, max: 152, unit: 'lb' } }, true],
    [{ weight: { max: 68, unit: 'kg' } }, false],
    [
      {
        exercisePattern: { allowed: ['multiple_times_per_week'] },
        diagnosedConditions: { allowed: ['copd', 'asthma'] },
      },
      true,
    ],
    [{ familyConditions: { allowed: ['asthma'] } }, false],
    [{ occupation: { allowed: [] } }, true],
  ];
  for (const [restrictions, expected] of cases) {
    // Writes the requirements straight into the store, so the cases don't depend on the mutations
    // for editing a circle.
    for (const circle of cloud.data.circles.where({ id: 'circle-runners' }))
      cloud.data.circles.put({ ...circle, restrictions });
    // The requirements stand on both sides of the comparison so that a failure shows which case it
    // was.
    expect([restrictions, await run('{ canUserJoinCircle(circleId: "circle-runners") }')]).toEqual([
      restrictions,
      expected,
    ]);
  }
});

// The circle itself can be looked up in all three cases. What differs is whether its posts are
// listed for somebody who hasn't joined.
test.each([
  ['circle-sleep', true],
  ['circle-runners', false],
  ['circle-kitchen', false],
])('a non-member sees the public circle %s; its posts: %p', async (id, isOpen) => {
  expect(await run(`{ circle(id: "${id}") { isMember } }`)).toEqual({ isMember: false });
  const { edges } = await run(`{ postsV2(filter: {parentId: "${id}"}) { edges { node { id } } } }`);
  expect(edges.length > 0).toBe(isOpen);
});

test("a shared invitation admits anybody to a private circle, but doesn't waive a fee", async () => {
  // One user creates the invitation and another accepts it, as happens with a link that is passed
  // on.
  const accept = async (circleId: string, inviter: string, invitee: string) => {
    const { id } = await run(`mutation { createInvitation(circleId: "${circleId}") { id } }`, inviter);
    return run(`mutation { acceptInvitation(id: "${id}") { __typename } }`, invitee);
  };
  expect(await accept('circle-early', 'demo', 'theo')).toEqual({ __typename: 'CircleInviteResult' });
  // The typed result alone wouldn't prove that a membership was stored.
  expect(cloud.data.circleMembers.where({ circleId: 'circle-early', userId: 'theo' })).toHaveLength(1);
  expect(await accept('circle-kitchen', 'samuel', 'theo')).toContain('subscription');
});

test('removing a listed member makes the next page of a leaderboard skip nobody', async () => {
  const listed: string[] = [];
  // Follows the cursors until there is no further page.
  for (let after = ''; after !== null; ) {
    const { membersConnection } = await run(`{ circle(id: "circle-habits") {
      membersConnection(sort: "zqp", after: "${after}") { edges { node { userId } } pageInfo { endCursor } }
    } }`);
    listed.push(...membersConnection.edges.map(({ node }: { node: { userId: string } }) => node.userId));
    // Removes the very member that the cursor was taken from, so paging can't rely on finding that
    // member again. The key has the form that join gives to memberships.
    cloud.data.circleMembers.remove(`circle-habits ${listed.at(-1)}`);
    after = membersConnection.pageInfo.endCursor;
  }
  // The first number would reveal skipped members, the second repeated ones.
  expect([listed.length, new Set(listed).size]).toEqual([25, 25]);
});
