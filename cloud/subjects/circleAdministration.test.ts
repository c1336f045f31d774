/*
 * Tests how circles are created, edited, deleted and administered, by sending GraphQL operations
 * to a running test server. Most checks read the answers, while some look into the server's tables
 * through `cloud.data` to see what an operation left behind. A refused operation shows up as a
 * message to match or as a result type, depending on the mutation.
 */
import { runGraphql, startCloud, type TestCloud } from '../testing';

let cloud: TestCloud;
// A new server for each test, so a circle deleted in one is still there in the next.
beforeEach(async () => {
  cloud = await startCloud({ seed: 'managedCircles' });
});
afterEach(() => cloud.close());

/**
 * Lets a test write the input type in place of the argument: "editCircle(EditCircleInput) { … }"
 * is sent as "mutation ($input: EditCircleInput!) { editCircle(input: $input) { … } }". The
 * operation must therefore have its type in the first parentheses.
 */
const run = (operation: string, input: object, user?: string) => {
  const [, type] = /\((\w+)\)/.exec(operation) ?? [];
  const query = `mutation ($input: ${type}!) { ${operation.replace(/\(\w+\)/, '(input: $input)')} }`;
  return runGraphql(cloud, query, { input }, user);
};
/**
 * Creating and editing ask for the same fields, so that their answers can be compared as a whole.
 */
const shown = 'circle { id name description preferredLanguage geographicalArea topicFocus isMember owner { userId } }';
const edit = `editCircle(EditCircleInput) { ${shown} }`;

test('a new circle belongs to its creator, who can edit and delete it', async () => {
  const input = { name: 'Night Walkers', type: 'private', geographicalArea: 'Oslo', topicFocus: ['SLEEP'] };
  const { circle } = await run(`createNewCircle(CircleCreationInput) { ${shown} }`, input);
  expect(circle).toMatchObject({ name: 'Night Walkers', description: null, isMember: true, owner: { userId: 'demo' } });

  // Null clears a field, and a field that is left out keeps its value, which the comparison with
  // the created circle proves for the name and the rest.
  const changes = { id: circle.id, description: 'After ten', geographicalArea: null };
  expect(await run(edit, changes)).toEqual({
    circle: { ...circle, description: 'After ten', geographicalArea: null },
  });
  expect(await run(edit, { id: circle.id, description: null })).toMatchObject({ circle: { description: null } });
  // Must come before the deletion, so that the refusal is about the role and not about a missing
  // circle.
  expect(await run(edit, changes, 'jonas')).toMatch('Only admins');

  expect(await run('deleteCircle(DeleteCircleInput) { circle { id } }', { id: circle.id })).toEqual({
    circle: { id: circle.id },
  });
  expect(cloud.data.circleMembers.where({ circleId: circle.id })).toEqual([]);
});

test('nothing leads to a deleted circle any more', async () => {
  const { posts, notifications, reactions } = cloud.data;
  // Collected before the deletion, since the posts that link the circle to its notifications and
  // reactions are gone afterwards.
  const postIds = posts.where({ circleId: 'circle-early' }).map(({ id }) => id);
  await run('deleteCircle(DeleteCircleInput) { circle { id } }', { id: 'circle-early' });
  expect(posts.where({ circleId: 'circle-early' })).toEqual([]);
  expect([...notifications.all(), ...reactions.all()].filter(({ postId = '' }) => postIds.includes(postId))).toEqual(
    [],
  );
});

test('an admin is invited by e-mail, once, and only the invited user can accept', async () => {
  const invite = (email: string) =>
    run('createManagingGroupInvitation(CreateManagingGroupInvitationInput) { id }', {
      circleId: 'circle-gardeners',
      email,
      roleName: 'admin',
      app: 'QD',
    });
  const pending = async () => {
    const query = `{ managingGroupsInvitations(filterBy: {circleId: "circle-gardeners", roleName: admin}) {
      edges { node { email } } } }`;
    const { edges } = await runGraphql(cloud, query);
    return edges.map(({ node }: { node: { email: string } }) => node.email);
  };
  const accept = (id: string, user: string) =>
    runGraphql(cloud, `mutation { acceptInvitation(id: "${id}") { __typename } }`, {}, user);

  expect(await invite('elena@')).toMatch('not a valid email');
  // This address already has an invitation from the seed, in lower case, so the match must ignore
  // case.
  expect(await invite('Robin.Hale@example.org')).toMatch(/invitation already exists/i);
  const email = cloud.data.people.get('elena')?.email ?? '';
  const { id } = await invite(email);
  expect(await pending()).toEqual(['robin.hale@example.org', email]);
  // Inviting also sends exactly one message to the address.
  expect(cloud.data.messages.where({ to: email })).toHaveLength(1);

  // The wrong user learns no more than that there is no such invitation, and the attempt doesn't
  // use it up: the right user can still accept.
  expect(await accept(id, 'jonas')).toEqual({ __typename: 'InviteDoesNotExist' });
  expect(await accept(id, 'elena')).toEqual({ __typename: 'AdminInviteResult' });
  expect(await pending()).toEqual(['robin.hale@example.org']);

  const withdraw = () =>
    run('deleteManagingGroupInvitation(DeleteManagingGroupInvitationInput)', {
      circleId: 'circle-gardeners',
      email: 'robin.hale@example.org',
      roleName: 'admin',
    });
  // The calls run from left to right, so the second one finds nothing left to withdraw.
  expect([await withdraw(), await withdraw()]).toEqual([true, false]);
});

test('a circle keeps its last admin', async () => {
  const remove = (circleId: string, userId: string) =>
    run('removeFromManagingGroup(RemoveFromManagingGroupInput) { __typename }', {
      circleId,
      userId,
      roleName: 'admin',
    });
  expect(await remove('circle-gardeners', 'jonas')).toEqual({ __typename: 'RemoveFromManagingGroupResult' });
  // The member row is still there: what was taken away is the role, not the membership.
  expect(cloud.data.circleMembers.get('circle-gardeners jonas')?.isAdmin).toBe(false);
  // Here the user is the only admin, so the answer is a result type that says so.
  expect(await remove('circle-skaters', 'demo')).toEqual({ __typename: 'RemovingOnlyAdminNotAllowed' });
});

test("an admin's upload becomes the circle's picture", async () => {
  const ask = (user?: string) =>
    runGraphql(
      cloud,
      'mutation { circle(id: "circle-gardeners") { circleImageUploadUrl(imageType: JPEG) } }',
      {},
      user,
    );
  expect(await ask('elena')).toMatch('Only admins');
  const { circleImageUploadUrl } = await ask();
  // Makes a new request at each call, because the next line uploads twice to show that the URL
  // works once.
  const put = () => fetch(circleImageUploadUrl, { method: 'PUT', body: new Uint8Array([1, 2, 3]) });
  expect([(await put()).status, (await put()).status]).toEqual([200, 403]);
  const { image } = await runGraphql(cloud, '{ circle(id: "circle-gardeners") { image } }');
  // Three bytes went up, so three must come back from the circle's new image URL.
  expect((await (await fetch(image)).arrayBuffer()).byteLength).toBe(3);
});
