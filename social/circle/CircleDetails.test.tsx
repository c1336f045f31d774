/*
 * Drives the circle screen through real navigation against a fake cloud, with stubs for the
 * screens it leads to. A test prepares the cloud's data or failures, opens a circle, acts through
 * labels and dialogs, and then compares the screen with what the cloud stored and which requests
 * it received. `write` stands in for the composer by calling the `onSubmit` that the stub has left
 * in `submit`. Request counts matter throughout, because they tell an update of the cache from a
 * reload.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { type CircleDetailsParams, circleDetailsRoute, subscribeToCircleRouteName } from '@/circles';
import type { RouteMap, ScreenProps } from '@/common/navigation';
import { Feature, overrideFeature } from '@/core/features';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, currentRouteName, navigation, openCloud, openScreens, passTapGuard, settled } from '@/testing';
import { announcements as announcementList } from '../queries/postLists';
import { CircleDetailsRouteMap } from '../routeMaps';
import { type CreatePostParams, createPostRouteName, postDetailsRouteName } from '../routes';
import { handleSocialError } from '../sending/handleSocialError';

/**
 * Shared by all tests and set whenever the stub composer renders, so `write` has to wait for that
 * route before it submits.
 */
let submit: CreatePostParams['onSubmit'] | undefined;
function Composer({ route }: ScreenProps<Pick<CreatePostParams, 'onSubmit'>>) {
  submit = route.params?.onSubmit;
  return null;
}
const Details = () => null;
/**
 * Navigation needs these routes to exist, but the tests only look at the route's name and params,
 * so empty screens will do.
 */
const neighbours: RouteMap = {
  [postDetailsRouteName]: { screen: Details },
  [createPostRouteName]: { screen: Composer },
  [subscribeToCircleRouteName]: { screen: Details },
};

async function open(cloud: AppCloud, circleId: string, params?: Partial<CircleDetailsParams>) {
  const route = circleDetailsRoute({ circleId, ...params });
  const { client } = await openScreens([CircleDetailsRouteMap, neighbours], route, { cloud });
  return client;
}

const discussions = () => within(screen.getByTestId('circle-details-list'));
const announcements = () => within(screen.getByTestId('circle-annoucements-list'));
/**
 * The texts come in screen order, which lets the tests check positions as well as presence.
 */
const messages = (list: ReturnType<typeof within>) =>
  list.queryAllByTestId('post-message').map((message: HTMLElement) => message.textContent);
const tracked = (event: string) => callsTo('productAnalytics', 'track').filter(([name]) => name === event);

async function press(label: string) {
  // A button can be disabled while its data loads, and a click would then be lost. A missing
  // attribute counts as enabled.
  await waitFor(() => expect(screen.getByLabelText(label).getAttribute('aria-disabled')).not.toBe('true'));
  // The screen ignores taps that follow each other quickly. Without this, a press soon after
  // another would do nothing.
  passTapGuard();
  fireEvent.click(screen.getByLabelText(label));
}

async function choose(text: string) {
  await waitFor(() => expect(shownDialogs.at(-1)?.texts).toContain(text));
  // The answered dialog is taken off the list, so what remains in `shownDialogs` has not been
  // answered, and a second dialog can be awaited in the same way.
  shownDialogs.pop()?.press(text);
}

/** Like the create-post screen, it closes first, submits afterwards, and shows a failure. */
async function write(message: string, choice?: string) {
  await press('Create Post');
  if (choice) await choose(choice);
  await waitFor(() => expect(currentRouteName()).toBe(createPostRouteName));
  act(() => navigation.goBack());
  // The promise is wrapped in an object because an async function that returned it directly would
  // wait for it. The tests need control back while the post is still being sent.
  return { sending: Promise.resolve(submit?.(message)).catch(handleSocialError) };
}

/**
 * Changes only `topLevelPost` and keeps the circle's other settings. It edits the cloud's data, so
 * the tests call it before they open the screen.
 */
function forbidPosts(cloud: AppCloud, circleId: string) {
  for (const circle of cloud.data.circles.where({ id: circleId })) {
    const userSettings = { ...circle.forumSettings?.userSettings, topLevelPost: false };
    cloud.data.circles.put({ ...circle, forumSettings: { ...circle.forumSettings, userSettings } });
  }
}

describe('reading', () => {
  test('an unknown tab shows the discussions, and another tab loads only when it is opened', async () => {
    const cloud = await openCloud();
    // `challenges` is none of the three tabs listed below, so the screen falls back to the
    // discussions.
    await open(cloud, 'circle-habits', { circleDetailTab: 'challenges' });
    await screen.findByText(/Eleven floors/);
    expect(screen.getAllByRole('tab').map((tab) => tab.getAttribute('aria-label'))).toEqual([
      'Discussions',
      'Announcements',
      'Members',
    ]);
    expect(cloud.requests('AnnouncementsPostV2')).toEqual([]);

    await press('Announcements');
    await announcements().findByText(/Every floor counts/);
    // The discussion must not leak into this list, and the label that marks an announcement would
    // be redundant here.
    expect(announcements().queryByText(/Eleven floors|Circle Announcement/)).toBeNull();
  });

  test('quick taps on two rows open one screen, at the tapped comment', async () => {
    await open(await openCloud(), 'circle-habits');
    await screen.findByLabelText('Create Post');
    fireEvent.click(await screen.findByText(/I gave up at four/));
    // Neither click goes through `press`, so the second falls within the time in which repeated
    // taps are ignored.
    fireEvent.click(screen.getByText(/Eleven floors/));
    await waitFor(() => expect(currentRouteName()).toBe(postDetailsRouteName));
    // The first two routes were open before the taps. Exactly one more may follow, and it belongs
    // to the first tap, on the comment.
    expect(
      navigation
        .getRootState()
        ?.routes.slice(2)
        .map(({ params }) => params),
    ).toEqual([{ postId: 'habit-story-1', focusCommentWithId: 'habit-story-1-1', comesFromCircleDetails: true }]);
  });

  // The first pattern is anchored at both ends because the posts' operation also begins with
  // `CircleDetails`. The third matches the two operations together.
  test.each([
    ['the circle', /^CircleDetails$/],
    ['its posts', /DiscussionsPosts/],
    ['both', /^CircleDetails($|Discussions)/],
  ])('one "Try Again" recovers from a failure to load %s', async (_, match) => {
    const cloud = await openCloud();
    cloud.mode('500', { match });
    await open(cloud, 'circle-habits');
    // The button is enabled once the circle's request has ended.
    await waitFor(() => expect(screen.getByLabelText('Leave Circle').getAttribute('aria-disabled')).not.toBe('true'));
    cloud.mode('normal');
    fireEvent.click(await screen.findByText('Try Again'));
    await screen.findByText('25 Members');
    await screen.findByText(/Eleven floors/);
    // One press has to reload whatever failed. If each part had its own retry, a button would
    // still be here in the third case.
    expect(screen.queryByText('Try Again')).toBeNull();
  });

  test.each([
    ['no id', ''],
    ['an unknown id', 'circle-gone'],
    ['a private circle that only an old notification still knows', 'circle-study-team'],
  ])('with %s, a notice replaces the header and the feed', async (_, circleId) => {
    const cloud = await openCloud();
    // Takes the user out of the private circle, which leaves them in the position of someone who
    // follows an outdated link.
    cloud.data.circleMembers.remove('circle-study-team demo');
    await open(cloud, circleId);
    await screen.findByText('This Circle is not available');
    expect(screen.queryByTestId(/circle-header|circle-details-list/)).toBeNull();
  });

  // Takes the age first and returns a function shaped like `forbidPosts`, so that both fit the
  // table's `prepare` column.
  const requireAge = (min: number) => (cloud: AppCloud, id: string) => {
    for (const circle of cloud.data.circles.where({ id })) {
      cloud.data.circles.put({ ...circle, restrictions: { age: { min } } });
    }
  };
  // The texts are joined with `.*` into one pattern, so they must appear in the given order. The
  // `$` in the admin's row means that nothing may follow: no invitation to post and no hint that
  // posting is forbidden. The two age rows differ only in the limit, which shows that an unmet
  // requirement is reported before the price.
  test.each<[string, string, null | typeof forbidPosts, string[]]>([
    ['a member', 'circle-habits', null, ['No posts yet.', 'Be the first to post!']],
    ['a member who may not post', 'circle-habits', forbidPosts, ['No posts yet.', 'does not allow top level posts']],
    ['an admin, where only admins post', 'circle-early', forbidPosts, ['No posts yet.$']],
    ['a non-member with requirements to meet', 'circle-runners', null, ['This is a restricted Circle']],
    ['a non-member who would have to pay', 'circle-kitchen', null, ['This is a subscription Circle']],
    ['one who would also be too young', 'circle-kitchen', requireAge(99), ['You do not meet the requirements']],
    ['one who is old enough', 'circle-kitchen', requireAge(18), ['This is a subscription Circle']],
  ])('an empty feed for %s', async (_, circleId, prepare, texts) => {
    const cloud = await openCloud();
    // The feed is emptied in the cloud before the screen opens, so the empty state comes from a
    // real response without posts.
    for (const { id } of cloud.data.posts.where({ circleId })) cloud.data.posts.remove(id);
    prepare?.(cloud, circleId);
    await open(cloud, circleId);
    await screen.findByTestId('memberCount');
    await settled();
    expect(screen.getAllByTestId('empty-state-component')[0]?.textContent).toMatch(new RegExp(texts.join('.*')));
  });
});

test('a circle that opens again shows its posts at once, and keeps one that is stored while the others load', async () => {
  const cloud = await openCloud();
  await open(cloud, 'circle-habits');
  await screen.findByText(/Eleven floors/);
  // The new post stays unanswered until `store()` is called, which is after the circle has been
  // left and opened again.
  const store = cloud.hold('CircleDetailsCreatePost', 'slow');
  const { sending } = await write('Good morning');
  await act(async () => navigation.goBack());
  // Dated a second back, so that this story ranks below `Good morning`, as the last check expects.
  const createdAt = new Date(Date.now() - 1000).toISOString();
  for (const story of cloud.data.posts.where({ id: 'habit-story-1' })) {
    cloud.data.posts.put({ ...story, id: 'new', message: 'Twelve floors', createdAt });
  }
  // Holds the second load of the feed. Until `respond()`, whatever is on the screen comes from the
  // cache.
  const respond = cloud.hold('CircleDetailsDiscussionsPostsV2');
  await act(async () => navigation.navigate(...circleDetailsRoute({ circleId: 'circle-habits' })));
  await screen.findByText(/Eleven floors/);
  await waitFor(() => expect(cloud.requests('CircleDetailsDiscussionsPostsV2')).toHaveLength(2));
  store();
  await sending;
  await screen.findByText('Good morning');
  // The feed's response arrives after the post was stored. It must add the new story without
  // dropping or moving that post.
  respond();
  await screen.findByText('Twelve floors');
  expect(messages(discussions()).slice(0, 2)).toEqual(['Good morning', 'Twelve floors']);
});

test('the leaderboard is up to date whenever its tab is opened', async () => {
  const cloud = await openCloud();
  await open(cloud, 'circle-early', { circleDetailTab: 'members' });
  const noah = 'circle-details.member-avatar.noah';
  await screen.findByTestId(noah);
  await press('Discussions');
  // Removed while another tab is open, so the old row can only disappear if returning to the tab
  // loads the members again.
  cloud.data.circleMembers.remove('circle-early noah');
  await press('Members');
  await waitFor(() => expect(screen.queryByTestId(noah)).toBeNull());
});

test('a circle that opens again without a connection shows what it had', async () => {
  const cloud = await openCloud();
  await open(cloud, 'circle-habits');
  await screen.findByText(/Eleven floors/);
  await screen.findByText('25 Members');
  await act(async () => navigation.goBack());
  cloud.mode('offline');
  await act(async () => navigation.navigate(...circleDetailsRoute({ circleId: 'circle-habits' })));
  await screen.findByText('Try Again');
  await settled();
  // `getBy` queries throw when nothing matches, so these three lines are checks: the cached count,
  // posts and button remain next to the offer to try again.
  screen.getByText('25 Members');
  screen.getByText(/Eleven floors/);
  screen.getByLabelText('Create Post');
});

describe('writing', () => {
  test('a post is on top before the server responds, and cannot be opened until then', async () => {
    const cloud = await openCloud();
    await open(cloud, 'circle-habits');
    await screen.findByText(/Eleven floors/);
    // The delay keeps the post in its optimistic state long enough to be tapped.
    cloud.mode('slow', { match: 'CircleDetailsCreatePost', delay: 1000 });
    const { sending } = await write('Good morning');
    fireEvent.click(await screen.findByText('Good morning'));
    // The tap has no effect, since the server does not know the post yet and its details could not
    // be loaded.
    expect(currentRouteName()).toBe('social/CircleDetails');
    // The event is tracked only once the server has stored the post, so a failed one is never
    // counted.
    expect(tracked('(ngs) Post to feed')).toEqual([]);

    await sending;
    await waitFor(() => expect(screen.queryByTestId(/optimistic/)).toBeNull());
    // A last index of 0 proves two things at once: the post is on top, and there is no second copy
    // further down.
    expect(messages(discussions()).lastIndexOf('Good morning')).toBe(0);
    expect(tracked('(ngs) Post to feed')).toHaveLength(1);
    // The single request is the first load. The stored post took the optimistic one's place in the
    // cache without a reload.
    expect(cloud.requests('CircleDetailsDiscussionsPostsV2')).toHaveLength(1);
  });

  test('only an announcement joins both tabs, and the older announcements stay within reach', async () => {
    const cloud = await openCloud({ as: 'jonas' });
    // Opening the announcements and then the discussions loads both lists, so each has a cached
    // version that a new post could join.
    const client = await open(cloud, 'circle-habits', { circleDetailTab: 'announcements' });
    await screen.findByText(/Every floor counts/);
    await press('Discussions');
    await screen.findByText(/Eleven floors/);
    await (await write('A new habit', 'Create an Announcement')).sending;
    await (await write('Just a thought', 'Create a Post')).sending;

    await waitFor(() => expect(messages(discussions()).slice(0, 2)).toEqual(['Just a thought', 'A new habit']));
    // The ordinary post was written last and would be on top here if it had joined this list too.
    expect(messages(announcements())[0]).toBe('A new habit');
    const cached = announcementList.read(client.cache, 'circle-habits');
    // Adding a post to the cached list must keep the cursor and `hasNextPage`. Otherwise the older
    // announcements could no longer be loaded.
    expect(cached?.postsV2?.pageInfo).toMatchObject({ hasNextPage: true, endCursor: expect.stringMatching(/./) });
  });

  test('a deleted announcement leaves both tabs, and returns if the server fails', async () => {
    const cloud = await openCloud({ as: 'jonas' });
    await open(cloud, 'circle-habits');
    await screen.findByText(/Every floor counts/);
    await press('Announcements');
    await announcements().findByText(/Every floor counts/);
    // Not limited to one tab: the announcement has a row in each of the two lists, so it counts 2
    // when present.
    const rows = () => screen.queryAllByTestId('post-readyhabit-1');
    async function remove() {
      passTapGuard();
      fireEvent.click(within(announcements().getByTestId('post-readyhabit-1')).getByLabelText('Show more actions'));
      await choose('Delete Post');
      await choose('Delete');
    }

    cloud.mode('500', { match: 'DeletePost', times: 1 });
    await remove();
    // Waits for the request first. Both rows are also there before the deletion starts, so the
    // next check alone would pass too early.
    await waitFor(() => expect(cloud.requests('DeletePost')).toHaveLength(1));
    await waitFor(() => expect(rows()).toHaveLength(2));

    // Here the server does delete the post and only its answer is lost, so the rows must not come
    // back.
    cloud.mode('lost', { match: 'DeletePost', times: 1 });
    await remove();
    await waitFor(() => expect(cloud.data.posts.get('habit-1')?.deletedAt).toBeDefined());
    await settled();
    expect(rows()).toEqual([]);
    expect(screen.queryByText(/This post no longer exists/)).toBeNull();
    // Still the first load: the rows left and returned through the cache alone.
    expect(cloud.requests('AnnouncementsPostV2')).toHaveLength(1);
  });

  const ban = (cloud: AppCloud) => {
    for (const user of cloud.data.people.where({ id: 'demo' })) cloud.data.people.put({ ...user, banned: true });
  };
  // The last column says whether the cloud has the post in the end. It is true only for the lost
  // response, where the server did its work and the app has to find that out.
  test.each<[string, (cloud: AppCloud) => void, boolean]>([
    ['the user is banned', ban, false],
    ['the server fails', (cloud) => cloud.mode('500', { match: 'CreatePost' }), false],
    ["the user's record cannot be loaded", (cloud) => cloud.mode('500', { match: 'CurrentUser' }), false],
    ['only the response is lost', (cloud) => cloud.mode('lost', { match: 'CircleDetailsCreatePost' }), true],
  ])('when %s, the feed, the alert and the event match what was stored', async (_, prepare, isStored) => {
    const cloud = await openCloud();
    prepare(cloud);
    await open(cloud, 'circle-habits');
    await screen.findByText(/Eleven floors/);
    await (await write('Good morning')).sending;

    const count = Number(isStored);
    await waitFor(() => expect(screen.queryAllByText('Good morning')).toHaveLength(count));
    expect(cloud.data.posts.where({ message: 'Good morning' })).toHaveLength(count);
    expect(tracked('(ngs) Post to feed')).toHaveLength(count);
    // Either the post is stored or the user is told, never both: a stored post gives 1 - 1 = 0
    // dialogs, a failed one 1 - 0 = 1.
    expect(shownDialogs).toHaveLength(1 - count);
  });

  test('a post that is written before the feed has loaded is stored once, even if its response is lost', async () => {
    const cloud = await openCloud();
    // Holds the first load of the feed, so at the time of writing there is no cached list for the
    // post to join.
    const respond = cloud.hold('DiscussionsPosts');
    await open(cloud, 'circle-habits');
    cloud.mode('lost', { match: 'CircleDetailsCreatePost', times: 1 });
    await (await write('Good morning')).sending;
    respond();
    await settled();
    // The feed's response may contain the post as well, and it must then be recognised as the same
    // one.
    expect(await screen.findAllByText('Good morning')).toHaveLength(1);
    expect(cloud.data.posts.where({ message: 'Good morning' })).toHaveLength(1);
    expect(shownDialogs).toEqual([]);
  });

  test('a member is told when the circle allows no posts', async () => {
    const cloud = await openCloud();
    forbidPosts(cloud, 'circle-habits');
    await open(cloud, 'circle-habits');
    // The button stays enabled for a member who may not post. Pressing it explains why and opens
    // no composer.
    await press('Create Post');
    expect(shownDialogs.at(-1)?.title).toBe("This Circle's settings do not allow this");
    expect(currentRouteName()).toBe('social/CircleDetails');
  });
});

describe('membership', () => {
  test('a member can edit their post and react although the circle itself fails to load', async () => {
    const cloud = await openCloud();
    // Only the circle's own request fails. The posts still load, and what the user may do with
    // them must not depend on the missing circle.
    cloud.mode('500', { match: /^CircleDetails$/ });
    await open(cloud, 'circle-lakeside');
    const post = within(await screen.findByTestId('post-readypost-2'));
    fireEvent.click(post.getByTestId('👏 Reaction'));
    await waitFor(() => expect(cloud.data.reactions.where({ postId: 'post-2', userId: 'demo' })).toHaveLength(1));
    fireEvent.click(post.getByLabelText('Show more actions'));
    await choose('Edit Post');
    await waitFor(() => expect(currentRouteName()).toBe(createPostRouteName));
  });

  // Joins from a post while the circle's request is held. When that response arrives at last, it
  // must not undo the membership.
  async function joinWhileReloading(cloud: AppCloud) {
    await act(async () => navigation.goBack());
    const respond = cloud.hold(/^CircleDetails$/);
    await act(async () => navigation.navigate(...circleDetailsRoute({ circleId: 'circle-sleep' })));
    fireEvent.click(await screen.findByText('COMMENT'));
    await choose('Yes!');
    // The count has gone from 5 to 6 before the held response is released, so the caller's checks
    // afterwards show that the newer state was kept.
    await screen.findByText('6 Members');
    respond();
    await settled();
  }
  test.each([
    ['with its button', () => press('Join Circle')],
    ['through a post, while an older response is on its way,', joinWhileReloading],
  ])('joining a circle %s replaces the join button with those for members', async (_, join) => {
    const cloud = await openCloud();
    await open(cloud, 'circle-sleep');
    await screen.findByText('5 Members');
    expect(screen.queryByLabelText(/Create Post|Leave Circle/)).toBeNull();
    await join(cloud);
    await screen.findByText('6 Members');
    await screen.findByLabelText('Create Post');
    await screen.findByLabelText('Leave Circle');
    expect(screen.queryByText('Join Circle')).toBeNull();
  });

  test('a paid circle leads to its checkout only while that feature is on', async () => {
    await open(await openCloud(), 'circle-kitchen');
    await screen.findByText('Join Circle');
    // The screen is already open when the feature changes, so the button has to follow the flag
    // without being opened again.
    act(() => void overrideFeature(Feature.subscriptionCircles, true));
    await screen.findByText('Learn More');
  });

  test('leaving can be cancelled, can fail, and at last closes the screen and forgets the posts and comments', async () => {
    const cloud = await openCloud();
    // Made private before it opens, so that someone who leaves can no longer see its posts.
    for (const circle of cloud.data.circles.where({ id: 'circle-habits' })) {
      cloud.data.circles.put({ ...circle, type: 'private' });
    }
    const { cache } = await open(cloud, 'circle-habits');
    await screen.findByText(/Eleven floors/);
    await press('Leave Circle');
    await choose('Cancel');

    cloud.mode('500', { match: 'RemoveUserFromCircle', times: 1 });
    await press('Leave Circle');
    await choose('Leave');
    // After the failure the member count is back at 25, and the button can be used for another
    // try.
    await waitFor(() => expect(shownDialogs.at(-1)?.title).toBe('Error Removing User'));
    await screen.findByText('25 Members');

    await press('Leave Circle');
    await choose('Leave');
    await waitFor(() => expect(currentRouteName()).toBe('app'));
    // Two requests for three attempts: the cancelled one sent nothing, the second failed and the
    // third succeeded.
    expect(cloud.requests('RemoveUserFromCircle')).toHaveLength(2);

    // Without a connection, only the cache could still supply the posts.
    cloud.mode('offline');
    await act(async () => navigation.navigate(...circleDetailsRoute({ circleId: 'circle-habits' })));
    await screen.findByText('Try Again');
    expect(screen.queryByText(/Eleven floors/)).toBeNull();
    // Searches the whole serialised cache for a post and a comment, because an entry that no list
    // refers to would not show on the screen.
    expect(JSON.stringify(cache.extract())).not.toMatch(/Eleven floors|I gave up at four/);
  });

  test('an admin can edit the circle, and cannot leave it', async () => {
    await open(await openCloud(), 'circle-early');
    await screen.findByLabelText('Edit Circle Link');
    expect(screen.queryByLabelText('Leave Circle')).toBeNull();
  });

  test('the header shows the name that the circle has now', async () => {
    // The route brings an outdated name, as a link or notification might. The loaded circle's name
    // has to replace it.
    await open(await openCloud(), 'circle-early', { circleName: 'Its Old Name' });
    await screen.findByLabelText('Edit Circle Link');
    expect(screen.queryByText('Its Old Name')).toBeNull();
  });
});
