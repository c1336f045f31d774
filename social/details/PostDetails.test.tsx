/*
 * Tests the post details screen as a whole: each test opens it through its route against a fake
 * cloud, acts on it as a user would, and checks the rows, the dialogs and what the cloud has
 * stored. `beforeEach` opens a new cloud, and the tests change its data or make chosen requests
 * fail, wait or lose their response. Such a change must come before the action that sends the
 * request. `open` suits screens with a composer; `show` is for those without one, or with a load
 * that fails.
 */
import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react';
import type { RefreshControlProps } from 'react-native';
import { mayaId } from '@/cloud/seeds/people';
import { Analytics } from '@/core/analytics';
import { pickedFiles } from '@/platform/media/pickers.fake';
import { uploadResponses } from '@/platform/media/upload.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { hideKeyboard, showKeyboard } from '@/platform/views/keyboard.fake';
import { type AppCloud, openCloud, openScreens, passTapGuard, settled } from '@/testing';
import * as PostText from '../post/body/PostText';
import { discussions, thread } from '../queries/postLists';
import { PostDetailsRouteMap } from '../routeMaps';
import { type PostDetailsParams, postDetailsRoute } from '../routes';

/**
 * Keeps the props of the last rendered refresh control, so that a test can call `onRefresh` and
 * read `refreshing`. Jest moves the mock factory above the imports and lets it use outer variables
 * only if their names start with `mock`.
 */
const mockRefreshControl: { props?: RefreshControlProps } = {};
jest.mock('@/platform/views/refreshControl', () => ({
  RefreshControl(props: RefreshControlProps) {
    mockRefreshControl.props = props;
    return props.children;
  },
}));

let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud();
});

const show = (params: PostDetailsParams) => openScreens([PostDetailsRouteMap], postDetailsRoute(params), { cloud });
const field = () => screen.getByLabelText<HTMLTextAreaElement>('Compose message');

async function open(postId: string, params?: Partial<PostDetailsParams>) {
  const { client } = await show({ postId, ...params });
  // The composer is read-only while the post loads or sending isn't ready, so a test that typed
  // earlier would be too soon.
  await waitFor(() => expect(field().readOnly).toBe(false));
  return client;
}

/**
 * The ids of the rows in the order on screen, posts, comments and replies alike.
 */
const rowIds = () =>
  screen.getAllByTestId(/^post-ready/).map(({ dataset }) => dataset.testid?.replace('post-ready', ''));
const row = (id: string) => within(screen.getByTestId(`post-ready${id}`));
const stored = (message: string) => cloud.data.posts.where({ message });
const lastAlert = () => shownDialogs.at(-1)?.title;

function press(element: HTMLElement) {
  passTapGuard();
  fireEvent.click(element);
}

/**
 * Focuses, shows the keyboard and then changes the text, as on a device. With '' in an empty field
 * React sees no change, so only the focus and the keyboard are affected.
 */
function type(value: string) {
  act(() => field().focus());
  act(showKeyboard);
  fireEvent.change(field(), { target: { value } });
}

const submit = () => press(within(screen.getByTestId('content-composer')).getByText('Post'));

/**
 * Merges at each level, so that the other settings of the circle stay as they were.
 */
function changeCircle(id: string, settings: object) {
  const circle = cloud.data.circles.get(id);
  if (!circle) throw new Error('No such circle');
  const userSettings = { ...circle.forumSettings?.userSettings, ...settings };
  cloud.data.circles.put({ ...circle, forumSettings: { ...circle.forumSettings, userSettings } });
}

/**
 * Leaves out the post itself and the replies: `post-favourites-22` matches, `post-favourites-22-1`
 * has a second number and doesn't.
 */
const comments = () => rowIds().filter((id) => /^post-favourites-\d+$/.test(id ?? ''));
/**
 * The ids from `first` up to 25: `from(16)` gives the ten from 16 to 25, and `from(1)` gives all
 * 25.
 */
const from = (first: number) => Array.from({ length: 26 - first }, (_, index) => `post-favourites-${first + index}`);

test('earlier comments and replies load on request, also after a failure, and stay when a comment is added', async () => {
  await open('post-favourites');
  expect(comments()).toEqual(from(16));

  // Only the first request fails. The button must then return with the same 15, and the next press
  // loads ten of them, which leaves the 5 below.
  cloud.mode('500', { match: 'PostDetailsPost', times: 1 });
  press(screen.getByText('Read 15 earlier comments...'));
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  press(await screen.findByText('Read 15 earlier comments...'));
  press(await screen.findByText('Read 2 earlier replies...'));
  await screen.findByText('How long does it take you?');
  expect(rowIds().filter((id) => id?.includes('-22-'))).toEqual([1, 2, 3, 4].map((n) => `post-favourites-22-${n}`));
  press(await screen.findByText('Read 5 earlier comments...'));
  await waitFor(() => expect(comments()).toEqual(from(1)));

  // Empties the request log, so that the last check proves that adding a comment didn't load the
  // thread again.
  cloud.clear();
  type('The long way home');
  submit();
  await waitFor(() => expect(rowIds().at(-1)).toBe(stored('The long way home')[0]?.id));
  // The 25 comments from before and the new one.
  expect(row('post-favourites').getByText(/26 comments/i)).toBeTruthy();
  expect(cloud.requests('PostDetailsPost')).toEqual([]);
});

test('a feed that loads behind the screen keeps the comments that the user has loaded', async () => {
  const client = await open('post-favourites');
  press(screen.getByText('Read 15 earlier comments...'));
  await screen.findByText('Read 5 earlier comments...');
  // Loads the feed into the same client, whose cache the screen reads too. If that cut the thread
  // back to its newest comments, the next press couldn't complete the list.
  await act(() => discussions.reload(client, 'circle-lakeside'));
  press(screen.getByText('Read 5 earlier comments...'));
  await waitFor(() => expect(comments()).toEqual(from(1)));
});

test('comments of users who block this one are neither listed nor counted; a deleted reply keeps its place', async () => {
  await open('post-shoes');
  // The gap at `-3` is the hidden comment. The count of 3 below stands for `-1`, `-2` and `-4`;
  // replies aren't part of it.
  expect(rowIds()).toEqual(['', '-1', '-1-1', '-1-2', '-2', '-4'].map((end) => `post-shoes${end}`));
  expect(row('post-shoes').getByText(/3 comments/i)).toBeTruthy();
  expect(screen.queryByText(/earlier comment/)).toBeNull();
});

// The text begun before the keyboard hides decides the outcome: with 'Same' the target stays
// `post-shoes-1`, although the reply `post-shoes-1-2` was tapped. With '' the target is dropped,
// and the next text goes to the post.
test.each([
  ['a reply to a reply is added to the same comment, also after a pause', 'Same', 'post-shoes-1', 'reply'],
  ['dismissing the keyboard before writing turns a reply into a comment', '', 'post-shoes', 'comment'],
])('%s', async (_, begun, parentId, kind) => {
  const track = jest.spyOn(Analytics, 'track');
  await open('post-shoes');
  press(row('post-shoes-1-2').getByLabelText('Add a reply'));
  expect(field().placeholder).toBe('Add a reply');
  type(begun);
  act(hideKeyboard);
  expect(field().placeholder).toBe(`Add a ${kind}`);
  type('Same here');
  submit();
  await waitFor(() => expect(stored('Same here')).toMatchObject([{ parentId }]));
  expect(track).toHaveBeenCalledWith('(ngs) Post to feed', expect.objectContaining({ type: kind, userType: 'member' }));
});

test('a half-written reply is there when its post opens again, but not as a reply to another comment', async () => {
  const reopen = (params?: Partial<PostDetailsParams>) => {
    // Unmounts the screen, so a text that is found afterwards must have been kept outside its
    // components.
    cleanup();
    return open('post-shoes', params);
  };
  await open('post-shoes', { beginReply: true, focusCommentWithId: 'post-shoes-4' });
  type('Like these');
  // Opening with a target of its own hides the draft for `post-shoes-4`, whether that target is
  // another comment or, as in the next case, the post. Only the plain opening brings it back.
  await reopen({ beginReply: true, focusCommentWithId: 'post-shoes-1' });
  expect(field().value).toBe('');
  await reopen({ beginReply: true });
  expect(field().value).toBe('');
  await reopen();
  expect(field().value).toBe('Like these');
  act(showKeyboard);
  submit();
  await waitFor(() => expect(stored('Like these')).toMatchObject([{ parentId: 'post-shoes-4' }]));
  // Once sent, the draft must be gone for good.
  await reopen();
  expect(field().value).toBe('');
});

test('a reply with a picture that fails comes back, and is still a reply with one picture at the next try', async () => {
  await open('post-shoes', { beginReply: true, focusCommentWithId: 'post-shoes-4' });
  type('Like these');
  // The file has to be queued before the dialog's choice opens the fake picker.
  pickedFiles.push({ url: 'file:///boots.jpg', mimeType: 'image/jpeg', fileName: 'boots.jpg' });
  press(screen.getByLabelText('Choose image'));
  shownDialogs.at(-1)?.press('Choose from Library');
  await screen.findByLabelText('Remove image');

  // The upload is refused, so the comment itself must not be stored. The second `submit` has no
  // such response waiting.
  uploadResponses.push({ status: 403, text: '' });
  submit();
  await waitFor(() => expect(field().value).toBe('Like these'));
  expect(stored('Like these')).toEqual([]);
  submit();
  // `toMatchObject` compares the length of arrays, so `[{}]` demands exactly one picture.
  await waitFor(() => expect(stored('Like these')).toMatchObject([{ parentId: 'post-shoes-4', files: [{}] }]));
});

test('a reply that fails after the post was closed is there when it opens again, and is still a reply', async () => {
  await open('post-shoes', { beginReply: true, focusCommentWithId: 'post-shoes-4' });
  // Holds the request until `respond` is called, which then answers with a 500. That leaves time
  // to close the screen while the reply is on its way.
  const respond = cloud.hold('PostDetailsCreatePost', '500');
  type('Like these');
  submit();
  await waitFor(() => expect(cloud.requests('PostDetailsCreatePost')).toHaveLength(1));
  cleanup();
  respond();
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  await open('post-shoes');
  act(showKeyboard);
  submit();
  await waitFor(() => expect(stored('Like these')).toMatchObject([{ parentId: 'post-shoes-4' }]));
});

// 'First' was a reply to `post-shoes-4`. When it fails, 'Second' is in the field and must still go
// to the post.
test('a reply that fails while another text is being written changes neither that text nor its target', async () => {
  await open('post-shoes', { beginReply: true, focusCommentWithId: 'post-shoes-4' });
  cloud.mode('500', { match: 'PostDetailsCreatePost', times: 1 });
  type('First');
  submit();
  type('Second');
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  submit();
  await waitFor(() => expect(stored('Second')).toMatchObject([{ parentId: 'post-shoes' }]));
});

// The numbers say how many checks for the lost comment fail, and the flag whether the thread is
// reloaded before the next try.
test.each([
  ['at once', 0, false],
  ['at the next try, if the connection is down until then', 1, false],
  ['at the next try, even if the comments have been loaded again', 1, true],
])('a comment whose response is lost is found %s, and not stored twice', async (_, failedChecks, reloads) => {
  const client = await open('post-shoes');
  cloud.mode('lost', { match: 'PostDetailsCreatePost', times: 1 });
  // The check reads the thread again, so taking that query offline makes it fail as well.
  if (failedChecks) cloud.mode('offline', { match: 'PostDetailsPost' });
  type('Spikes');
  submit();
  if (failedChecks) {
    // The text returns only after the check has been given up, which can take longer than the
    // default timeout.
    await waitFor(() => expect(field().value).toBe('Spikes'), { timeout: 10_000 });
    cloud.mode('normal');
    if (reloads) await act(() => thread.reload(client, 'post-shoes'));
    submit();
  }
  await waitFor(() => expect(rowIds().at(-1)).toBe(stored('Spikes')[0]?.id));
  // One stored comment, an empty field, and one alert for each failed check: none in the first
  // case, one in the others.
  expect([stored('Spikes').length, field().value, shownDialogs.length]).toEqual([1, '', failedChecks]);
});

test("a forbidden link and a banned user's comment are refused, and the text stays", async () => {
  const maya = cloud.data.people.get(mayaId);
  if (maya) cloud.data.people.put({ ...maya, banned: true });
  await open('post-links');
  // The first text stops at the link check. The second has no link and gets as far as sending,
  // where the ban applies.
  for (const [text, alert] of [
    ['See example.org', "Looks like you've added a link"],
    ['Hello', 'Your ability to create posts has been suspended due to violating our community guidelines.'],
  ] as const) {
    type(text);
    submit();
    await waitFor(() => expect([lastAlert(), field().value]).toEqual([alert, text]));
  }
  // No row of a refused comment may stay behind.
  expect(rowIds()).toEqual(['post-links', 'post-links-1']);
});

test.each([
  ['a member', 'circle-lakeside', 'post-video'],
  ['whoever is not in the circle', 'circle-sleep', 'post-8'],
])('where comments are off, %s has no composer and is told why', async (_, circleId, postId) => {
  changeCircle(circleId, { comment: false });
  // Uses `show`, as `open` would wait for a field that never appears. `beginReply` makes the
  // screen attempt a reply, and this brings up the alert.
  await show({ postId, beginReply: true });
  await screen.findByText('This Circle does not allow comments from members');
  await waitFor(() => expect(lastAlert()).toBe("This Circle's settings do not allow this"));
  expect(screen.queryByLabelText('Compose message')).toBeNull();
});

test('whoever is not in the circle is asked to join, and can then react and comment', async () => {
  await show({ postId: 'post-9' });
  const reaction = await screen.findByText('😂');
  expect(screen.queryByLabelText('Compose message')).toBeNull();
  press(reaction);
  expect(lastAlert()).toBe('Want to join this circle?');
  shownDialogs.at(-1)?.press('Yes!');
  await screen.findByLabelText('Compose message');
  press(reaction);
  // Exactly one reaction: the press before joining only opened the question.
  await waitFor(() => expect(cloud.data.reactions.where({ postId: 'post-9', userId: mayaId })).toHaveLength(1));
});

test('a comment names the author of its post, links to it, and takes every reply itself', async () => {
  // The comment is opened as the top of its own screen, so a reply to `post-shoes-1-2` must be
  // stored under `post-shoes-1`.
  await open('post-shoes-1', { isComment: true, focusCommentWithId: 'post-shoes-1-2' });
  const author = await screen.findByText("Noah Bennett's post");
  // The name is in a nested bold element, so the whole sentence is read from its parent.
  expect(author.parentElement?.textContent).toBe("Replies to your comment on Noah Bennett's post");
  press(row('post-shoes-1-2').getByLabelText('Add a reply'));
  type('Enjoy them');
  submit();
  await waitFor(() => expect(stored('Enjoy them')).toMatchObject([{ parentId: 'post-shoes-1' }]));
  press(screen.getByText('View Post'));
  await screen.findByText('Which shoes do you wear on ice?');
});

test('a failed load can be tried again, which shows at once, and an unknown post is a failure too', async () => {
  // Three loads follow: the first gets a 500, the second a 200 without a post, since `late`
  // doesn't exist yet, and the third finds the copy of `post-video` that is stored under that id.
  cloud.mode('500', { match: 'PostDetailsPost', times: 1 });
  await show({ postId: 'late' });
  const tryAgain = await screen.findByText('Try Again');
  const respond = cloud.hold('PostDetailsPost');
  press(tryAgain);
  // The response is still held here, so the button must vanish because of the press alone.
  await waitFor(() => expect(screen.queryByText('Try Again')).toBeNull());
  respond();
  await waitFor(() => expect(cloud.requests('PostDetailsPost').at(1)?.status).toBe(200));
  const post = cloud.data.posts.get('post-video');
  if (post) cloud.data.posts.put({ ...post, id: 'late' });
  press(await screen.findByText('Try Again'));
  await screen.findByText('Be the first!');
});

test('pull to refresh shows its spinner until the response, and the user can write meanwhile', async () => {
  await open('post-shoes');
  const respond = cloud.hold('PostDetailsPost');
  act(() => mockRefreshControl.props?.onRefresh?.());
  await waitFor(() => expect(mockRefreshControl.props?.refreshing).toBe(true));
  type('Written meanwhile');
  submit();
  await waitFor(() => expect(stored('Written meanwhile')).toHaveLength(1));
  // Waits for everything but the held refresh, so that the comment is seen while the refresh is
  // still open.
  await settled({ ignoreOpen: true });
  screen.getByText('Written meanwhile');
  respond();
  await waitFor(() => expect(mockRefreshControl.props?.refreshing).toBe(false));
  // `getByText` throws if the text is missing, so this checks that the refreshed thread hasn't
  // dropped the new comment.
  screen.getByText('Written meanwhile');
});

// Counts calls of `PostText` through a spy and reduces them to the ids of the posts that were
// rendered.
test('typing renders no row, and a reaction only its own', async () => {
  const renders = jest.spyOn(PostText, 'PostText');
  // The reaction of someone else puts a 👋 on the row; pressing it adds the user's own, which makes
  // 2.
  cloud.data.reactions.put({ id: 'wave', postId: 'post-favourites-20', userId: 'jonas', type: '👋' });
  await open('post-favourites');
  const rendered = () => [...new Set(renders.mock.calls.map(([{ post }]) => post.id))];
  expect(rendered()).toContain('post-favourites-20');

  // Forgets the first render, so that the lists below hold only what typing and reacting cause.
  renders.mockClear();
  for (let length = 1; length <= 50; length++) type('a'.repeat(length));
  expect(rendered()).toEqual([]);
  press(screen.getByText('👋'));
  await waitFor(() => expect(cloud.data.reactions.where({ postId: 'post-favourites-20' })).toHaveLength(2));
  await row('post-favourites-20').findByText('2');
  expect(rendered()).toEqual(['post-favourites-20']);
});
