/*
 * Opens the screen for a new or edited post through its route and uses it as a user would, by
 * label and button name. The tests check what onSubmit receives, which dialogs appear and whether
 * the screen has closed. Several of them let a submission fail and open the screen again to see
 * where the unsent text returns. For that they pass the same cloud to each opening and unmount the
 * previous screen with cleanup. Picked files, dialogs and opened links come from fakes that the
 * tests fill or read.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { overrideFeature } from '@/core/features';
import { pressBackButton } from '@/platform/device/backButton.fake';
import { ConnectionError } from '@/platform/device/connectionError';
import { openedLinks } from '@/platform/device/links.fake';
import { pickedFiles } from '@/platform/media/pickers.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, currentRouteName, openCloud, openScreens, passTapGuard } from '@/testing';
// The lazy code is compiled here, because a first compilation can take longer than a test waits.
import '../attachments/ExpertSessionButton';
import { CreatePostRouteMap } from '../routeMaps';
import { type CreatePostParams, createPostRoute, createPostRouteName } from '../routes';
import { canSubmitPost } from './postText';

const field = () => screen.getByLabelText<HTMLTextAreaElement>('What do you want to share?');
/**
 * Gives null instead of throwing, so a test can also expect that a button is absent.
 */
const button = (name: string) => screen.queryByRole('button', { name });
/**
 * Replaces the whole text of the field and doesn't append to it.
 */
const type = (value: string) => fireEvent.change(field(), { target: { value } });
/**
 * The latest dialog, even if it has been answered, because answered ones stay in the list.
 */
const dialog = () => shownDialogs.at(-1);
/**
 * The screen fades out, so the route below it is current only after a while.
 */
const closed = () => waitFor(() => expect(currentRouteName()).toBe('app'));

/**
 * Getting past the tap guard first lets two presses in a row both count. The asynchronous act also
 * lets promises that the press has started settle before the test goes on.
 */
function press(name: string) {
  passTapGuard();
  return act(async () => fireEvent.click(screen.getByRole('button', { name })));
}

async function open(params: Partial<CreatePostParams> = {}, cloud?: AppCloud) {
  // React Navigation warns about the function in the route's parameters.
  jest.spyOn(console, 'warn').mockImplementation();
  // Without an onSubmit of its own, a test gets a mock that returns undefined, which the form
  // treats as a successful submission.
  const onSubmit = jest.fn(params.onSubmit);
  // The mock comes after the spread, or the function from params would replace it. The circle
  // comes before, so a test can choose another one.
  const route = createPostRoute({ circleId: 'circle-lakeside', ...params, onSubmit });
  await openScreens([CreatePostRouteMap], route, {
    cloud: cloud ?? (await openCloud()),
    // As on a phone, the screen stays for a moment while it closes.
    screenOptions: { animation: 'fade' },
  });
  await act(() => overrideFeature('documentAttachment', true));
  await screen.findByTestId('create-post');
  // The submit button is enabled once the circle's settings have loaded.
  const { value } = field();
  // An empty form can't be submitted, whatever the settings say, so some text is needed to see the
  // button become enabled.
  type('Hello');
  await waitFor(() => expect(button(params.submitButtonTitle ?? 'Post')?.getAttribute('aria-disabled')).toBeNull());
  // Puts back what was there, which may be a restored draft. The form then counts as unedited
  // again if it was so before, and a restored text still equals its draft.
  type(value);
  return onSubmit;
}

// The columns are the text, whether there is an attachment, and the expected answer. An attachment
// makes up for an empty text, but not for one of spaces or one that is too long.
test.each([
  ['1200 characters', 'a'.repeat(1200), false, true],
  ['1201 characters', 'a'.repeat(1201), true, false],
  ['only an attachment', '', true, true],
  ['spaces with an attachment', '  ', true, false],
  ['nothing', '', false, false],
])('submitting %s', (_, text, hasAttachment, isPossible) =>
  expect(canSubmitPost(text, hasAttachment)).toBe(isPossible),
);

test('a post with a video is submitted once, and the screen closes without waiting', async () => {
  // The promise never settles, so the screen can close only if it doesn't wait for it.
  const onSubmit = await open({ prepopulatedMessage: 'Done!', onSubmit: () => new Promise(() => {}) });
  screen.getByText(/add a progress photo/);
  type('Sixteen hours ');
  // The first line counts with its asterisks and line break: 9 + 1 characters, and 14 for the
  // typed text with its final space. That space is trimmed when the post is submitted.
  screen.getByText('24/1200');
  const video = { url: 'file:///walk.mp4', mimeType: 'video/mp4', fileName: 'walk.mp4' };
  // The fake picker hands out the files in this list.
  pickedFiles.push(video);
  await press('Choose image');
  await act(async () => dialog()?.press('Record Video'));

  const post = screen.getByRole('button', { name: 'Post' });
  await act(async () => fireEvent.click(post));
  // This click comes straight after the first, as in a double tap.
  fireEvent.click(post);
  // On a busy phone, the second tap can arrive later than that of a double tap.
  passTapGuard();
  // The guard lets this one through, so it is the form's own check for a screen in front that has
  // to stop it.
  fireEvent.click(post);
  await closed();
  // Comparing the whole list of calls also proves that there was just one.
  expect(onSubmit.mock.calls).toEqual([
    ['**Done!**\nSixteen hours', { ...video, type: 'VIDEO', subType: 'cloudflare' }, false],
  ]);
});

test('a document can be attached and removed, and only a real failure of its picker is shown', async () => {
  await open();
  await press('Choose document');
  // With no file waiting, the fake picker acts like one that the user has closed, which is not an
  // error.
  expect(screen.queryByText('Error picking file')).toBeNull();
  // A web page is not an accepted kind of document.
  pickedFiles.push({ url: 'file:///page.html', mimeType: 'text/html', fileName: 'page.html' });
  await press('Choose document');
  await screen.findByText('Error picking file');

  pickedFiles.push({ url: 'file:///plan.pdf', mimeType: 'application/pdf', fileName: 'plan.pdf' });
  await press('Choose document');
  screen.getByText('plan.pdf');
  await press('Remove document attachment');
  expect(screen.queryByText('plan.pdf')).toBeNull();

  // The button goes away while the screen is open, without a new start.
  await act(() => overrideFeature('documentAttachment', false));
  expect(button('Choose document')).toBeNull();
});

/**
 * Opens a cloud in which one circle doesn't allow images. Its other settings are copied unchanged,
 * so the rule for links is the one in the test data. The argument chooses who is signed in.
 */
async function strictCloud(as?: string) {
  const cloud = await openCloud({ as });
  const circle = cloud.data.circles.get('circle-study-team');
  if (circle) {
    const userSettings = { ...circle.forumSettings?.userSettings, includeImages: false };
    cloud.data.circles.put({ ...circle, forumSettings: { ...circle.forumSettings, userSettings } });
  }
  return cloud;
}

test("a circle's settings stop a member's image and link, and the text stays", async () => {
  const onSubmit = await open({ circleId: 'circle-study-team' }, await strictCloud());
  await press('Choose image');
  expect(dialog()?.title).toBe("This Circle's settings do not allow this");
  // An address without a scheme is also recognised as a link.
  type('See example.com');
  await press('Post');
  expect(dialog()?.title).toBe("Looks like you've added a link");
  expect(onSubmit).not.toHaveBeenCalled();
  expect(field().value).toBe('See example.com');
});

test("an admin's link is submitted there, and a refusal is explained after the screen has closed", async () => {
  // The word UNSAFE in the message leads to the dialog about the content guidelines.
  const onSubmit = () => Promise.reject(new Error('GraphQL error: UNSAFE link'));
  await open({ circleId: 'circle-study-team', onSubmit }, await strictCloud('priya'));
  type('See example.com');
  await press('Post');
  // Waiting for the close first shows that the dialog doesn't depend on the screen.
  await closed();
  expect(dialog()?.title).toBe('Post Failed');
  dialog()?.press('View our Content Guidelines');
  expect(openedLinks).toEqual([expect.stringContaining('content-guidelines')]);
});

test('a post that could not be sent is there when the screen opens again, unless the user discards it', async () => {
  const cloud = await openCloud();
  const failing = { onSubmit: () => Promise.reject(new ConnectionError()) };
  await open(failing, cloud);
  type('Who walks on Sunday?');
  pickedFiles.push({ url: 'file:///lake.jpg', mimeType: 'image/jpeg', fileName: 'lake.jpg' });
  await press('Choose image');
  await act(async () => dialog()?.press('Choose from Library'));
  await press('Post');
  await closed();
  cleanup();

  // Announcements have their own place for drafts. This form stays empty and leaves the draft
  // where it is.
  await open({ priority: 'ANNOUNCEMENT' }, cloud);
  expect(field().value).toBe('');
  cleanup();
  const onSubmit = await open(failing, cloud);
  await press('Post');
  await closed();
  // The last argument is true because the text and the attachment are those of the restored draft.
  // The second failure then keeps them once more.
  expect(onSubmit).toHaveBeenCalledWith('Who walks on Sunday?', expect.objectContaining({ type: 'IMAGE' }), true);
  cleanup();
  await open({}, cloud);
  expect(field().value).toBe('Who walks on Sunday?');
  screen.getByLabelText('Selected image');
  // The restored text counts as an edit, so Cancel asks first. Confirming it is what discards the
  // draft.
  await press('Cancel');
  await act(async () => dialog()?.press('Yes, cancel'));
  await closed();
  cleanup();
  await open({}, cloud);
  expect(field().value).toBe('');
});

test('an edit that could not be saved is there only when the same post is edited again', async () => {
  const cloud = await openCloud();
  // The message is empty, so a text in the field can only come from a draft.
  const editOf = (id: string) => ({ post: { id, message: '' }, submitButtonTitle: 'Done' });
  await open({ ...editOf('photo-1'), onSubmit: () => Promise.reject(new ConnectionError()) }, cloud);
  type('The lake at seven');
  await press('Done');
  await closed();
  // The other post and the new post come first, to show that opening them neither shows the draft
  // nor uses it up.
  for (const [params, text] of [
    [editOf('photo-2'), ''],
    [{}, ''],
    [editOf('photo-1'), 'The lake at seven'],
  ] as const) {
    cleanup();
    await open(params, cloud);
    expect(field().value).toBe(text);
  }
});

test('an edit that fails while a later one is being saved does not return', async () => {
  const cloud = await openCloud();
  const post = { id: 'post-2', message: '' };
  // Collects one function for each submission, in order. The first makes its edit fail, and the
  // second lets the later edit succeed.
  const finish: (() => void)[] = [];
  for (const [text, onSubmit] of [
    ['First', () => new Promise((_, reject) => finish.push(() => reject(new ConnectionError())))],
    ['Second', () => new Promise<void>((resolve) => finish.push(resolve))],
  ] as const) {
    await open({ post, onSubmit }, cloud);
    type(text);
    await press('Post');
    await closed();
    cleanup();
  }
  // The first edit fails and is kept as a draft. Then the second one succeeds, and the form
  // forgets the drafts of that post.
  for (const end of finish) await act(async () => end());
  await open({ post }, cloud);
  expect(field().value).toBe('');
});

/** Submits posts that can't be sent before the connection breaks. Returns a function that breaks it. */
async function postUntilDisconnected(cloud: AppCloud, texts: string[]) {
  // The executor of the promise runs at once, so the empty function is replaced before it can be
  // returned.
  let disconnect = () => {};
  const sending = new Promise((_, reject) => {
    disconnect = () => reject(new ConnectionError());
  });
  // Each text is posted from a screen of its own, but they share one promise and so fail at the
  // same moment.
  for (const text of texts) {
    await open({ onSubmit: () => sending }, cloud);
    type(text);
    await press('Post');
    await closed();
    cleanup();
  }
  return () => act(async () => disconnect());
}

test('of two posts that fail together, the open screen shows one, and the next screen the other', async () => {
  const cloud = await openCloud();
  const disconnect = await postUntilDisconnected(cloud, ['First', 'Second']);
  await open({}, cloud);
  await disconnect();
  // The open form takes the post that was submitted first. After that it is no longer empty, and
  // the other one has to wait.
  expect(field().value).toBe('First');
  cleanup();
  await open({}, cloud);
  expect(field().value).toBe('Second');
});

test('a post that fails while an empty screen closes is shown on the next one', async () => {
  const cloud = await openCloud();
  const disconnect = await postUntilDisconnected(cloud, ['First']);
  await open({}, cloud);
  // The test doesn't wait for the close, so the post fails while the screen is still fading out.
  // The form is then empty but not in front, and has to refuse the draft.
  await press('Cancel');
  await disconnect();
  cleanup();
  await open({}, cloud);
  expect(field().value).toBe('First');
});

// The helper has typed a text and removed it again, so this also shows that the mark for unsaved
// changes is taken back.
test('an untouched post closes at once', async () => {
  await open();
  await press('Cancel');
  await closed();
  expect(shownDialogs).toEqual([]);
});

test('an edit keeps its attachment, and Cancel and the back button ask before discarding it', async () => {
  const post = { id: 'post-1', message: 'Walk at 9', attachment: { type: 'IMAGE', url: 'file:///lake.jpg' } } as const;
  await open({ post, priority: 'ANNOUNCEMENT', submitButtonTitle: 'Done' });
  screen.getByText('Edit Announcement');
  screen.getByLabelText('Selected image');
  // The attachment of an existing post is shown but can't be removed.
  expect(button('Remove image')).toBeNull();

  // A single added space is enough to make Cancel ask.
  type('Walk at 9 ');
  await press('Cancel');
  expect(dialog()?.title).toBe('Cancel editing announcement?');
  dialog()?.press('No');
  // True means that the screen has handled the button, so the system does nothing more.
  expect(pressBackButton()).toBe(true);
  // Two dialogs, one for Cancel and one for the back button, and the screen is still there after
  // the answer "No".
  expect([shownDialogs.length, currentRouteName()]).toEqual([2, createPostRouteName]);
  act(() => dialog()?.press('Yes, cancel'));
  await closed();
});

test("the circle's coach announces one of their group sessions", async () => {
  const cloud = await openCloud({ as: 'priya' });
  const onSubmit = await open({ circleId: 'circle-plants', priority: 'ANNOUNCEMENT' }, cloud);
  // The button appears after the circle has loaded, so the test waits for it, which the press
  // helper would not do.
  fireEvent.click(await screen.findByRole('button', { name: 'Select a Tovrik session.' }));
  fireEvent.click(await screen.findByRole('button', { name: /More Plants in Three Weeks/ }));
  // The session is listed under the coach's account, and its card loads it by its id alone.
  await screen.findByRole('button', { name: 'Book Now' });
  await press('Remove session attachment');
  expect(screen.queryByText(/More Plants/)).toBeNull();

  await press('Select a Tovrik session.');
  fireEvent.click(await screen.findByRole('button', { name: /Ask a Dietitian/ }));
  // A session that has started since the coach began to write is still offered.
  await waitFor(() => expect(cloud.requests('GetGroupSessions')).toHaveLength(2));
  // Both requests have the same body, so the second is a real reload of the same list.
  expect(new Set(cloud.requests('GetGroupSessions').map(({ body }) => JSON.stringify(body))).size).toBe(1);
  await press('Post');
  // The id of the session is sent as externalId. The text may be empty because the session is the
  // content.
  const attachment = { type: 'EVENT', externalId: 'session-ask-priya', subType: 'tovrik-group-session' };
  expect(onSubmit.mock.calls).toEqual([['', attachment, false]]);
});
