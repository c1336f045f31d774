/*
 * Drives the private message screen through its real route against a fake cloud, and checks both
 * what is shown and what the cloud has stored. Each test gets a fresh cloud, then opens the
 * conversation between the signed-in user and elena. The helpers write, send and choose actions as
 * a user would, while receive and push play the other side. Failures come from cloud.mode, and
 * cloud.hold keeps a response back until the test releases it, which fixes the order of events in
 * the race tests.
 */
import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { mayaId } from '@/cloud/seeds/people';
import { pushNotificationService } from '@/core/push';
import { pickedFiles } from '@/platform/media/pickers.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { showKeyboard } from '@/platform/views/keyboard.fake';
import { type AppCloud, currentRouteName, openCloud, openScreens, passTapGuard, settled } from '@/testing';
import { PrivateMessageRouteMap } from '../routeMaps';
import { type PrivateMessageParams, privateMessageRoute } from '../routes';
import { maxUnitForDuration } from './maxUnitForDuration';

let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud();
});

/**
 * The conversation's key in the fake cloud: the signed-in user's id, a space, then the other
 * user's id.
 */
const parentId = `${mayaId} elena`;
const show = (params?: Partial<PrivateMessageParams>) =>
  openScreens([PrivateMessageRouteMap], privateMessageRoute({ userId: 'elena', ...params }), { cloud });

/**
 * The refresh bar appears once the list is ready, so waiting for its label means that the first
 * page has loaded. Tests in which that load fails call show instead.
 */
async function open(params?: Partial<PrivateMessageParams>) {
  await show(params);
  await screen.findByLabelText('Check for new messages');
}

const field = () => screen.getByLabelText<HTMLTextAreaElement>('Compose message');
const stored = (message: string) => cloud.data.posts.where({ parentId, message });
/**
 * The rows come in document order with the newest message first, so slice(0, 2) gives the last two
 * messages.
 */
const shownTexts = () => screen.getAllByTestId(/-message-text$/).map(({ textContent }) => textContent);

/**
 * Passing the tap guard first lets presses that follow each other quickly count, although the
 * buttons are debounced.
 */
function press(element: HTMLElement) {
  passTapGuard();
  fireEvent.click(element);
}

function write(value: string) {
  act(showKeyboard);
  fireEvent.change(field(), { target: { value } });
}

/**
 * Without an argument it sends what the field holds at that moment. The tests use this to retry a
 * text that was put back after a failure.
 */
function send(value = field().value) {
  write(value);
  press(screen.getByText('Send'));
}

/**
 * Puts the message straight into the cloud, so the screen doesn't show it until it reloads. The
 * text doubles as the id, so a second message with the same text would replace the first.
 */
const receive = (message: string) =>
  cloud.data.posts.put({
    id: message,
    parentId,
    message,
    authorId: 'elena',
    priority: 'STANDARD',
    createdAt: new Date().toISOString(),
  });

const push = (authorId: string) =>
  act(() => pushNotificationService._receivePushNotification({ userInteraction: false, data: { authorId } }));

/**
 * The search for the button is limited to one row, because other messages of the user have a
 * button with the same label.
 */
function choose(action: string, messageId: string) {
  press(within(screen.getByTestId(`${messageId}-message`)).getByLabelText('Show more actions'));
  press(screen.getByText(action));
}

test("two people write to each other, and only the other one's push notification reloads", async () => {
  await open();
  send('See you there');
  await waitFor(() => expect(stored('See you there')).toHaveLength(1));

  receive('Until Thursday');
  push('noah');
  // Checked right after the push, without waiting: a message from noah must not even start a
  // reload of elena's conversation.
  expect(screen.queryByLabelText('Checking for new messages')).toBeNull();
  push('elena');
  await waitFor(() => expect(shownTexts().slice(0, 2)).toEqual(['Until Thursday', 'See you there']));

  receive('Bring a lamp');
  press(await screen.findByLabelText('Check for new messages'));
  await screen.findByText('Bring a lamp');
  // Opening the screen, elena's push and the pressed bar make three list requests. Neither noah's
  // push nor the sent message adds one.
  expect(cloud.requests('PrivatePostsSharedUI')).toHaveLength(3);
});

test.each([
  ['sent', () => send('Meanwhile')],
  ['received', () => receive('Meanwhile') && push('elena')],
])('a message that is %s while an older list is on its way is shown in the end', async (_, interrupt) => {
  await open();
  // Holding the second list request places the interruption between its start and its response. A
  // late list must not hide the message that arrived in between.
  const respond = cloud.hold('PrivatePostsSharedUI');
  receive('Before');
  push('elena');
  await waitFor(() => expect(cloud.requests('PrivatePostsSharedUI')).toHaveLength(2));
  interrupt();
  await settled({ ignoreOpen: true });
  respond();
  await waitFor(() => expect(shownTexts().slice(0, 2)).toEqual(['Meanwhile', 'Before']));
});

test('two quick messages stay in order, whichever response is first', async () => {
  await open();
  const respond = cloud.hold('CreatePrivatePost');
  send('One');
  // Waiting until the first message is stored fixes the order in the cloud, while its response is
  // still held back. The second is then sent before the screen has heard of the first.
  await waitFor(() => expect(stored('One')).toHaveLength(1));
  send('Two');
  await settled({ ignoreOpen: true });
  respond();
  // Test ids with "optimistic" mark rows that don't have their stored message yet, so the order is
  // checked once both have been replaced.
  await waitFor(() => expect(screen.queryAllByTestId(/optimistic/)).toEqual([]));
  expect(shownTexts().slice(0, 2)).toEqual(['Two', 'One']);
});

test.each([
  ['second', 'CreatePrivatePost'],
  ['first', 'PrivatePostsSharedUI'],
])('two quick messages are sent and shown once, although the response to the %s is lost', async (_, slow) => {
  await open();
  cloud.mode('lost', { match: 'CreatePrivatePost', times: 1 });
  const respond = cloud.hold(slow);
  send('One');
  await settled({ ignoreOpen: true });
  send('Two');
  await settled({ ignoreOpen: true });
  respond();
  await settled();
  expect([shownDialogs, field().value]).toEqual([[], '']);
  // The third text belongs to message-3, which was there before. If either new message were shown
  // twice, it would be pushed out of third place.
  expect(shownTexts().slice(0, 3)).toEqual(['Two', 'One', cloud.data.posts.get('message-3')?.message]);
});

test('an unsent message is not mistaken for an earlier one with the same text', async () => {
  const text = cloud.data.posts.get('message-2')?.message ?? '';
  // The pattern matches both the list query and the sending, so the user writes while the screen
  // doesn't know the earlier messages.
  cloud.mode('500', { match: /PrivatePost/ });
  await show();
  await screen.findByText('Try Again');
  send(text);
  await waitFor(() => expect(field().value).toBe(text));
  cloud.mode('normal');
  send();
  // Two rows are right: message-2 from before and the new one. A single row would mean that the
  // new message was taken for the old one.
  await waitFor(() => expect(shownTexts().filter((shown) => shown === text)).toHaveLength(2));
});

test('a conversation whose messages are all deleted says that it is empty', async () => {
  for (const post of cloud.data.posts.where({ parentId })) cloud.data.posts.put({ ...post, deletedAt: post.createdAt });
  await open();
  screen.getByText('No messages yet.');
});

test('a failed edit stays an edit', async () => {
  await open();
  // The count is compared at the end: if the retry had created a message instead of editing
  // message-2, it would be one higher.
  const count = cloud.data.posts.where({ parentId }).length;
  choose('Edit Message', 'message-2');
  expect(field().value).toBe(cloud.data.posts.get('message-2')?.message);

  cloud.mode('500', { match: 'EditPrivatePost', times: 1 });
  send('Half past six');
  await waitFor(() =>
    expect([shownDialogs.at(-1)?.title, field().value]).toEqual(['Error Editing Message', 'Half past six']),
  );
  expect(shownTexts()).not.toContain('Half past six');
  send();
  await screen.findByText('(edited)');
  await waitFor(() => expect(stored('Half past six')).toMatchObject([{ id: 'message-2' }]));
  expect([cloud.data.posts.where({ parentId }).length, field().value]).toEqual([count, '']);
});

test('the changes to one message do not turn up in another with the same text', async () => {
  // With the same text and author in all messages, the id is what tells two edits apart. A
  // composer that compared just the texts would keep "Yes, at six" in the second edit.
  for (const post of cloud.data.posts.where({ parentId })) {
    cloud.data.posts.put({ ...post, message: 'Yes', authorId: mayaId });
  }
  await open();
  choose('Edit Message', 'message-2');
  write('Yes, at six');
  choose('Edit Message', 'message-1');
  expect(field().value).toBe('Yes');
});

async function attachPhoto() {
  // The file has to be queued before the dialog's button is pressed, because the fake picker takes
  // its result from this list.
  pickedFiles.push({ url: 'file:///lake.jpg', mimeType: 'image/jpeg', fileName: 'lake.jpg' });
  press(screen.getByLabelText('Choose image'));
  shownDialogs.at(-1)?.press('Choose from Library');
  await screen.findByLabelText('Remove image');
}

test('a half-written message and its photo are there again after an edit', async () => {
  await open();
  write('Shall we');
  await attachPhoto();
  const shown = () => [field().value, screen.queryByLabelText('Remove image') !== null];

  choose('Edit Message', 'message-2');
  expect(shown()).toEqual([cloud.data.posts.get('message-2')?.message, false]);
  cloud.mode('500', { match: 'EditPrivatePost', times: 1 });
  send('Half past six');
  // Sending the edit brings the set-aside draft back at once. When the edit then fails, its text
  // returns without the photo, and cancelling it uncovers the draft again.
  expect(shown()).toEqual(['Shall we', true]);
  await waitFor(() => expect(shown()).toEqual(['Half past six', false]));
  press(screen.getByLabelText('Cancel edit'));
  expect(shown()).toEqual(['Shall we', true]);
});

// The last column tells whether the screen is opened again before the failure arrives or after it.
// The fourth prepares the composer, which takes a step for an edit alone.
test.each([
  ['a new message', 'opens again', 'CreatePrivatePost', () => {}, false],
  ['a new message', 'is open again', 'CreatePrivatePost', () => {}, true],
  ['an edit', 'is open again', 'EditPrivatePost', () => choose('Edit Message', 'message-2'), true],
])('%s that fails after its screen has closed is there when it %s', async (_, __, operation, begin, isOpenAgain) => {
  await open();
  begin();
  const respond = cloud.hold(operation, '500');
  send('Half past six');
  await waitFor(() => expect(cloud.requests(operation)).toHaveLength(1));
  // Unmounts the screen while its request is still open, so the failure has to find its way to a
  // later instance.
  cleanup();
  if (isOpenAgain) await open();
  respond();
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  if (!isOpenAgain) await open();
  await waitFor(() => expect(field().value).toBe('Half past six'));
  send();
  await waitFor(() => expect(stored('Half past six')).toHaveLength(1));
  // One request is the failed one and the other the retry, so nothing was sent again without the
  // user.
  expect(cloud.requests(operation)).toHaveLength(2);
});

test('a deleted message vanishes at once, and comes back if that fails', async () => {
  await open();
  cloud.mode('500', { match: 'DeletePrivatePost', times: 1 });
  choose('Delete Message', 'message-2');
  // The row is gone just until the failure arrives, so the check polls every millisecond in order
  // not to miss that.
  await waitFor(() => expect(screen.queryByTestId('message-2-message')).toBeNull(), { interval: 1 });
  await screen.findByTestId('message-2-message');
  await waitFor(() => expect(shownDialogs.at(-1)?.title).toBe('Error Deleting Message'));
  choose('Delete Message', 'message-2');
  await waitFor(() => expect(cloud.data.posts.get('message-2')?.deletedAt).toBeDefined());
  expect(screen.queryByTestId('message-2-message')).toBeNull();
});

test('a message is changed or deleted although the response is lost', async () => {
  await open();
  // Without a times limit, the response to a repeated edit or deletion is lost as well, so the
  // screen has to reach the right state without one, and without an error dialog.
  cloud.mode('lost', { match: /^(Edit|Delete)PrivatePost/ });
  choose('Edit Message', 'message-2');
  send('Half past six');
  await screen.findByText('(edited)');
  await settled();
  expect([shownDialogs.length, shownTexts().includes('Half past six')]).toEqual([0, true]);
  choose('Delete Message', 'message-2');
  await waitFor(() => expect(cloud.data.posts.get('message-2')?.deletedAt).toBeDefined());
  await settled();
  expect([shownDialogs.length, screen.queryByTestId('message-2-message')]).toEqual([0, null]);
});

test("without the user's own record the message is kept, and the next try loads the record", async () => {
  // The message list still loads here. What fails is the user's own record, which sending needs,
  // so the first try ends in a dialog and keeps the text.
  cloud.mode('500', { match: 'UserSharedUI' });
  await show();
  await screen.findByLabelText('Compose message');
  send('Hello');
  await waitFor(() => expect([shownDialogs.at(-1)?.title, field().value]).toEqual(['Error Sending Message', 'Hello']));
  cloud.mode('normal');
  send();
  await waitFor(() => expect(stored('Hello')).toHaveLength(1));
});

// In the first case both flags are set, which shows that the user's own block is the one reported.
test.each([
  [{ userIsBlocked: true, userIsBlocking: true }, "You can't send a message to someone you have blocked."],
  [{ userIsBlocking: true }, 'This user has blocked you from sending messages.'],
])('with %j nothing is sent and the composer is emptied', async (params, alert) => {
  await open(params);
  send('Hello');
  await waitFor(() => expect(shownDialogs.at(-1)?.title).toBe(alert));
  expect([field().value, cloud.requests('CreatePrivatePost')]).toEqual(['', []]);
});

// When both users have switched messages off, the user's own setting is the one reported, in a
// single dialog.
test.each([
  [['elena'], 'Sorry, this user has messaging disabled.'],
  [['elena', mayaId], 'You cannot send messages because you have disabled the feature.'],
])('with messages switched off by %j the screen says so and closes', async (userIds, alert) => {
  for (const userId of userIds) cloud.data.switchedOff.put({ id: `${userId} PrivateMessages` });
  await show();
  await waitFor(() => expect([shownDialogs.map(({ title }) => title), currentRouteName()]).toEqual([[alert], 'app']));
});

test('a failed check of the switch lets the user in', async () => {
  cloud.mode('500', { match: 'IsFeatureDisabledForUsers' });
  // Opening waits for the loaded conversation, so this fails if the screen closes or stays
  // blocked.
  await open();
});

// Smaller units are dropped, not rounded: 1 minute 30 seconds gives 1 minute. An empty duration
// gives 0 seconds.
test.each([
  [{}, 0, 'second'],
  [{ minutes: 1, seconds: 30 }, 1, 'minute'],
  [{ years: 1, months: 1 }, 1, 'year'],
])('the largest unit of %j', (duration, value, unit) => expect(maxUnitForDuration(duration)).toEqual({ value, unit }));
