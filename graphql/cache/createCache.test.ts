import { type DocumentNode, gql, type TypedDocumentNode } from '@apollo/client';
import { APIConfig } from '@/core/config';
import { authSignIn, store } from '@/core/store';
import { createCache } from './createCache';

const serverPicture = `${APIConfig.imageAssetBaseURL}a.png`;

let cache: ReturnType<typeof createCache>;
beforeEach(() => {
  cache = createCache();
});

const user = (userId: string, displayName: string) => ({
  __typename: 'User',
  userId,
  profile: { __typename: 'UserProfile', displayName },
});
const pageInfo = (endCursor: string | null) => ({ __typename: 'PageInfo', endCursor, hasNextPage: endCursor !== null });

describe('paged lists', () => {
  type Node = { __typename?: string; id: string };
  const document = gql`
    query Posts($after: String, $filter: String) {
      postsV2(filter: $filter, after: $after) {
        edges { cursor node { id message } }
        pageInfo { endCursor hasNextPage }
      }
    }
  `;
  const query: TypedDocumentNode<{
    postsV2: { edges: { node: Node }[]; pageInfo: { endCursor: string | null } };
  }> = document;
  const write = (ids: string[], endCursor: string | null, after?: string | null) =>
    cache.writeQuery({
      query: document,
      variables: { after },
      data: {
        postsV2: {
          __typename: 'PostConnection',
          edges: ids.map((id) => ({
            __typename: 'PostEdge',
            cursor: `at ${id}`,
            node: { __typename: 'ActivePost', id, message: `Post ${id}` },
          })),
          pageInfo: pageInfo(endCursor),
        },
      },
    });
  const read = () => {
    const list = cache.readQuery({ query })?.postsV2;
    return [list?.edges.map(({ node }) => node.id).join(' '), list?.pageInfo.endCursor];
  };

  test('append further pages, restart at a first page, and stay ended after the last', () => {
    write(['a', 'b'], 'at b');
    write(['c', 'd'], null, 'at b');
    expect(read()).toEqual(['a b c d', null]);
    write(['x'], 'at x', 'at a');
    expect(read()).toEqual(['a x', 'at x']);
    // An empty page moves the end to a cursor that no edge has.
    write([], 'nowhere', 'at x');
    write(['y'], 'at y', 'nowhere');
    expect(read()).toEqual(['a x y', 'at y']);
    write(['y', 'z'], 'at z', 'at y');
    expect(read()).toEqual(['a x y z', 'at z']);
    write(['b'], 'at b');
    expect(read()).toEqual(['b', 'at b']);
  });

  test('ignore a late page after they have loaded again and ended', () => {
    write(['a', 'b'], 'at b');
    write(['a'], null);
    write(['c'], 'at c', 'at b');
    expect(read()).toEqual(['a', null]);
  });

  test.each([
    ['new items push others to the next page', ['x', 'a'], 'at a', 'x a b c d', 'at d'],
    ['an item was removed', ['a', 'c'], 'at c', 'a c d', 'at d'],
    ['too many new items leave a gap', ['x', 'y'], 'at y', 'x y', 'at y'],
    ['the rest is gone', ['a', 'b'], null, 'a b', null],
  ])('that load again in place, where %s', (_, ids, end, items, endCursor) => {
    write(['a', 'b'], 'at b');
    write(['c', 'd'], 'at d', 'at b');
    write(ids, end, null);
    expect(read()).toEqual([items, endCursor]);
  });

  test('the public circles are one list, with or without arguments', () => {
    const circles = (args: string) => gql`{ publicCircles${args} { edges { node { id } } } }`;
    const edges = [{ __typename: 'CircleEdge', node: { __typename: 'Circle', id: 'c' } }];
    cache.writeQuery({ query: circles('(first: 5)'), data: { publicCircles: { __typename: 'Circles', edges } } });
    expect(cache.readQuery({ query: circles('') })).toMatchObject({ publicCircles: { edges } });
  });

  test('drop items that were evicted from the cache', () => {
    write(['a', 'b'], null);
    cache.evict({ id: 'Post:a' });
    expect(read()).toEqual(['b', null]);
  });

  test('make their posts readable by id, and reflect the deletion of one', () => {
    const post = gql`query Post($id: ID!) { post(id: $id) { id ... on ActivePost { message } } }`;
    write(['a', 'b'], null);
    expect(cache.readQuery({ query: post, variables: { id: 'a' } })).toMatchObject({ post: { message: 'Post a' } });
    expect(cache.readQuery({ query: post, variables: { id: 'unknown' } })).toBeNull();
    cache.writeQuery({ query: post, variables: { id: 'a' }, data: { post: { __typename: 'DeletedPost', id: 'a' } } });
    const edges = cache.readQuery({ query })?.postsV2.edges;
    expect(edges?.map(({ node }) => node.__typename)).toEqual(['DeletedPost', 'ActivePost']);
  });
});

test('members: only truthy arguments key a separate list, and nobody is listed twice', () => {
  const document = gql`
    query Members($after: String, $active: Boolean) {
      circle(id: "c") {
        id
        membersConnection(sort: "zqp", after: $after, activeUsersOnly: $active) {
          edges { node { userId } }
          pageInfo { endCursor }
        }
      }
    }
  `;
  const query: TypedDocumentNode<{
    circle: { membersConnection: { edges: { node: { userId: string } }[] } };
  }> = document;
  const write = (ids: string[], variables: { after?: string; active?: boolean }) => {
    const edges = ids.map((userId) => ({ __typename: 'MemberEdge', node: { __typename: 'User', userId } }));
    const membersConnection = { __typename: 'MembersConnection', edges, pageInfo: pageInfo(ids.at(-1) ?? null) };
    cache.writeQuery({
      query: document,
      variables,
      data: { circle: { __typename: 'Circle', id: 'c', membersConnection } },
    });
  };
  const read = (active?: boolean) =>
    cache.readQuery({ query, variables: { active } })?.circle.membersConnection.edges.map(({ node }) => node.userId);

  write(['a', 'b'], {});
  write(['b', 'c'], { active: false, after: 'b' });
  expect(read()).toEqual(['a', 'b', 'c']);
  expect(read(true)).toBeUndefined();
  write(['a'], { active: true });
  expect([read(true), read(false)]).toEqual([['a'], ['a', 'b', 'c']]);
  // A page that was requested before the list was loaded again would leave a gap.
  write(['a', 'c'], {});
  write(['d'], { after: 'b' });
  expect(read()).toEqual(['a', 'c']);
});

test('accounts are added but never removed', () => {
  const query: TypedDocumentNode<{ accounts: { id: string }[] }> = gql`{ accounts { id name } }`;
  const write = (...ids: string[]) =>
    cache.writeQuery({ query, data: { accounts: ids.map((id) => ({ __typename: 'Account', id, name: id })) } });
  write('a', 'b');
  write('b', 'c');
  expect(cache.readQuery({ query })?.accounts.map(({ id }) => id)).toEqual(['a', 'b', 'c']);
});

test("the signed-in user's object is identified by the current session", () => {
  const query: TypedDocumentNode<{ user: { isCurrentUser: boolean } }> = gql`
    { user(userId: "maya") { userId isCurrentUser @client } }
  `;
  cache.writeQuery({
    query: gql`{ user(userId: "maya") { userId } }`,
    data: { user: { __typename: 'User', userId: 'maya' } },
  });
  const isCurrent = () => cache.readQuery({ query })?.user.isCurrentUser;
  expect(isCurrent()).toBe(false);
  store.dispatch(authSignIn({ userId: 'maya', email: undefined }));
  expect(isCurrent()).toBe(true);
  store.dispatch(authSignIn({ userId: 'jonas', email: undefined }));
  expect(isCurrent()).toBe(false);
});

test('a user without an id is never mistaken for another one', () => {
  type Post = { author: { profile: { displayName: string } } };
  const query: TypedDocumentNode<{ first: Post; second: Post }> =
    gql`{ first: post(id: "a") { id ...Author } second: post(id: "b") { id ...Author } }
    fragment Author on ActivePost { author { profile { displayName } } }`;
  const post = (id: string, name: string) => {
    const { userId: _, ...author } = user('', name);
    return { __typename: 'ActivePost', id, author };
  };
  cache.writeQuery({ query, data: { first: post('a', 'Maya'), second: post('b', 'Jonas') } });
  expect(cache.readQuery({ query })?.first.author.profile.displayName).toBe('Maya');
});

test.each([['first'], ['last']])('a patient selected without an id joins the stored one, arriving %s', (place) => {
  const whole = gql`{ patient { id gender } }`;
  const part = gql`{ patient { birthDate } }`;
  const writes = [
    () => cache.writeQuery({ query: part, data: { patient: { __typename: 'Patient', birthDate: '1990-01-01' } } }),
    () => cache.writeQuery({ query: whole, data: { patient: { __typename: 'Patient', id: 'p', gender: 'female' } } }),
  ];
  for (const write of place === 'first' ? writes : writes.reverse()) write();
  expect(cache.readQuery({ query: gql`{ patient { id gender birthDate } }` })).toMatchObject({
    patient: { id: 'p', gender: 'female', birthDate: '1990-01-01' },
  });
});

test('a part of an address keeps the rest of it, unless the patient has moved', () => {
  const whole = gql`{ patient { address { city postalCode } } }`;
  const write = (query: DocumentNode, address: object) =>
    cache.writeQuery({
      query,
      data: { patient: { __typename: 'Patient', address: [{ __typename: 'Address', ...address }] } },
    });
  const part = gql`{ patient { address { city } } }`;
  write(whole, { city: 'Oslo', postalCode: '0150' });
  write(part, { city: 'Oslo' });
  expect(cache.readQuery({ query: whole })).toMatchObject({ patient: { address: [{ postalCode: '0150' }] } });
  write(part, { city: 'Bergen' });
  expect(cache.readQuery({ query: whole })).toBeNull();
});

const circleQuery: TypedDocumentNode<{ circle: { image: string | null; displayOwnership: string } }> = gql`
  { circle(id: "c") { id image displayOwnership @client } }
`;
const circleWith = (fields: object) => {
  const circle = { __typename: 'Circle', id: 'c', ...fields };
  cache.writeQuery({
    query: gql`{ circle(id: "c") { id image owningAccount { id name } owner { userId profile { displayName } } } }`,
    data: { circle: { image: null, owningAccount: null, owner: null, ...circle } },
  });
  return cache.readQuery({ query: circleQuery })?.circle;
};

test.each([
  [
    'its organisation',
    { owningAccount: { __typename: 'Account', id: 'a', name: 'Lakeside' }, owner: user('u', 'Maya') },
    'Lakeside',
  ],
  ['its owner', { owner: user('u', 'Maya') }, 'Maya'],
  ['nobody', {}, ''],
])('the displayOwnership of a circle names %s', (_, fields, expected) => {
  expect(circleWith(fields)?.displayOwnership).toBe(expected);
});

test.each([
  ['an image from the device stays while the server has none', 'file:///picture.jpg', null, 'file:///picture.jpg'],
  ["the server's own picture can be removed", serverPicture, null, null],
  ['a new image replaces any other', 'file:///picture.jpg', serverPicture, serverPicture],
])('%s', (_, stored, incoming, expected) => {
  circleWith({ image: stored });
  expect(circleWith({ image: incoming })?.image).toBe(expected);
});

test("a user's points for a day are one cache entry, whichever fields are selected", () => {
  const query = (rest: string) => gql`{ ovrapointsForUser(userId: "u", date: "2026-05-01" ${rest}) { total } }`;
  const write = (rest: string, total: number) =>
    cache.writeQuery({ query: query(rest), data: { ovrapointsForUser: { __typename: 'Points', total } } });
  write('', 1);
  write(', excludeResources: { ids: ["a"] }', 2);
  expect(cache.readQuery({ query: query('') })).toMatchObject({ ovrapointsForUser: { total: 2 } });
});

test.each([
  ['post', 'ActivePost'],
  ['circle', 'Circle'],
])('a %s that a list has cached is found by its id, until the server returns none', (field, __typename) => {
  const query = gql`{ ${field}(id: "x") { id } }`;
  const listed = { __typename, id: 'x' };
  cache.writeFragment({
    id: cache.identify(listed),
    fragment: gql`fragment Listed${__typename} on ${__typename} { id }`,
    data: listed,
  });
  expect(cache.readQuery({ query })).toEqual({ [field]: listed });
  cache.writeQuery({ query, data: { [field]: null } });
  expect(cache.readQuery({ query })).toEqual({ [field]: null });
});
