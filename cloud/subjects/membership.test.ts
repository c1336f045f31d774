/*
 * Checks who can see and change what in a circle, by running the same queries and mutations as
 * different users against circles of different kinds. Each test gets a fresh cloud, and addCircle
 * fills it with an owner, a member, a former member and a stranger, plus something for every query
 * to find. The reading test collects the names of the queries whose content shows up and compares
 * that list with the expected one. The writing tests tell a refusal from a success by the type of
 * the response.
 */
import type { Circle, Post } from '../rows';
import { runGraphql, startCloud, type TestCloud } from '../testing';

let cloud: TestCloud;
// The rows have fixed ids and the tests change them, so a cloud shared between tests would carry
// changes from one to the next.
beforeEach(async () => {
  cloud = await startCloud();
});
afterEach(() => cloud.close());

const now = new Date().toISOString();
const owner = 'owner';
/**
 * These fields are spread over a public circle without requirements or a fee, so each kind names
 * only what sets it apart.
 */
const places: Record<string, Partial<Circle>> = {
  open: {},
  restricted: { restrictions: { age: { min: 18 } } },
  paid: { subscription: { fee: 999, currency: 'usd' } },
  private: { type: 'private' },
};

/** A circle in which only its owner and the member are. The former member has left a comment there. */
function addCircle(kind: string) {
  const { circles, circleMembers, people, fasts, posts, reactions, notifications, challenges, challengeParticipants } =
    cloud.data;
  // An existing person serves as the template for the four users. The copies also inherit the mood
  // that one of the queries looks for.
  const [someone] = people.all();
  if (!someone) throw new Error('There are no people');
  // The username and email are replaced along with the id, so that no two of the four share an
  // address.
  for (const id of [owner, 'member', 'former', 'stranger']) people.put({ ...someone, id, username: id, email: id });
  circles.put({ id: 'circle', name: 'Its name', description: '', type: 'public', ownerId: owner, ...places[kind] });
  for (const userId of [owner, 'member']) {
    // The id must be the circle and the user with a space between them, because membership looks
    // the row up by that key. The former member gets no such row, and only the comment below sets
    // them apart from the stranger.
    circleMembers.put({ id: `circle ${userId}`, circleId: 'circle', userId, joinedAt: now });
    challengeParticipants.put({ id: `race ${userId}`, challengeId: 'race', userId });
  }
  const dates = { startDate: '2026-01-01', endDate: '2026-01-02' };
  const race = { id: 'race', name: '', description: '', mode: 'Competition' as const, rewards: [], ...dates };
  challenges.put({ ...race, sourceCircleId: 'circle', circleId: 'circle' });
  // A fast without an end counts as running, which gives the count of 1 that the statistics query
  // expects.
  fasts.put({ id: 'running fast', userId: owner, start: now });
  const post: Post = {
    id: 'post',
    parentId: 'circle',
    circleId: 'circle',
    priority: 'STANDARD',
    message: 'Its text',
    authorId: owner,
    createdAt: now,
  };
  posts.put(post);
  // Each of the three has a comment under the owner's post and a notification that points to both.
  // In a private circle, the notification must vanish for those who are not members.
  for (const userId of ['member', 'former', 'stranger']) {
    posts.put({ ...post, id: `comment of ${userId}`, parentId: 'post', authorId: userId });
    notifications.put({
      __typename: 'PostReplyNotification',
      id: `news for ${userId}`,
      userId,
      time: now,
      fullText: '',
      postId: `comment of ${userId}`,
      replyPostId: 'post',
    });
  }
  reactions.put({ id: 'reaction', postId: 'post', userId: owner, type: '👍' });
}

/** Each query, and what only its full response contains. */
const sights: Record<string, [query: string, content: string]> = {
  name: ['{ circle(id: "circle") { name } }', 'Its name'],
  members: ['{ circle(id: "circle") { membersConnection { edges { node { userId } } } } }', owner],
  'number of fasts': ['{ circle(id: "circle") { circleStats { activelyFastingCount } } }', ':1'],
  'number of active users': ['{ circle(id: "circle") { circleStats { activeUserCount } } }', ':0'],
  membership: [`{ user(userId: "${owner}") { circlesConnection { edges { node { id } } } } }`, '"circle"'],
  fast: [`{ user(userId: "${owner}") { fast { id } } }`, 'running fast'],
  mood: [`{ user(userId: "${owner}") { moodV2 { id } } }`, 'owner-mood'],
  points: [`{ user(userId: "${owner}") { totalOvrapoints { total } } }`, 'total":'],
  participants: [
    '{ getChallenge(id: "race") { ... on CompetitionChallenge { participants { edges { node { userId } } } } } }',
    owner,
  ],
  post: ['{ post(id: "post") { ... on ActivePost { message } } }', 'Its text'],
  feed: ['{ postsV2(filter: {parentId: "circle"}) { edges { node { id } } } }', 'post'],
  reactions: ['{ reactions(postId: "post", type: "👍") { edges { node { userId } } } }', owner],
  notification: [
    '{ notificationsForUser { edges { node { ... on PostReplyNotification { replyPost { id } } } } } }',
    'post',
  ],
};
/**
 * The order of the keys matters: the sights are collected in this order, and toEqual compares
 * lists position by position.
 */
const everything = Object.keys(sights);

test.each([
  ['open', 'stranger', everything],
  ['open', 'former', everything],
  ['restricted', 'stranger', ['name']],
  ['restricted', 'former', ['name']],
  ['restricted', 'member', everything],
  ['paid', 'stranger', ['name']],
  ['paid', 'member', everything],
  ['private', 'stranger', []],
  ['private', 'former', []],
  ['private', 'member', everything],
])('of a circle that is %s, a %s sees: %j', async (kind, user, expected) => {
  addCircle(kind);
  const seen = [];
  for (const [name, [query, content]] of Object.entries(sights)) {
    // A refused query returns a message without the expected content, so it counts as not seen,
    // just like a null or an empty list.
    if (JSON.stringify(await runGraphql(cloud, query, {}, user)).includes(content)) seen.push(name);
  }
  expect(seen).toEqual(expected);
});

// An open circle can be read by anyone, but writing takes membership, even for editing one's own
// old comment.
test.each([
  ['open', 'former', false],
  ['open', 'member', true],
  ['private', 'former', false],
  ['private', 'member', true],
])('in a circle that is %s, a %s can write: %p', async (kind, user, isAllowed) => {
  addCircle(kind);
  const old = `comment of ${user}`;
  for (const mutation of [
    `updatePostMessage(input: {id: "${old}", newMessage: "New"}) { post { id } }`,
    'createPost(input: {post: {message: "New", parentId: "post", parentType: POST}}) { post { id } }',
    'createReaction(input: {postId: "post", type: "👍"}) { reaction { type } }',
    'fileUploadUrl(input: {parentId: "circle", parentType: CIRCLE, fileType: PNG}) { id }',
  ]) {
    const response = await runGraphql(cloud, `mutation { ${mutation} }`, {}, user);
    // The mutation is part of both sides so that a failure names the one that went wrong.
    expect([mutation, typeof response]).toEqual([mutation, isAllowed ? 'object' : 'string']);
  }
  // The stored text is compared as well, because a refusal must also leave the comment unchanged.
  expect(cloud.data.posts.get(old)?.message).toBe(isAllowed ? 'New' : 'Its text');
});

test('a former member can still delete a comment, and sees nothing of its thread', async () => {
  addCircle('private');
  const response = await runGraphql(
    cloud,
    `mutation { deletePost(input: {id: "comment of former"}) { post {
      status circle { name } originalPost { id } replies { edges { node { id } } }
    } } }`,
    {},
    'former',
  );
  // Deleting goes through, but the fields that lead from the comment to the private circle, its
  // post and the other comments come back empty.
  expect(response).toEqual({ post: { status: 'DELETED', circle: null, originalPost: null, replies: { edges: [] } } });
});
