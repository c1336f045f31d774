/*
 * Drives the profile editor through its fields, header buttons and dialogs, on top of another
 * screen that shows the same user. The helpers open the editor, type, pick a picture and press
 * Save, but leave it to the test to wait for the outcome. The tests then compare what the user
 * sees with the rows in `cloud.data`, the requests that were sent and the dialogs that were shown.
 * `cloud` is shared state that is assigned before each test, so a test sets up its rows and
 * failure modes there before the step that depends on them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import type { Person } from '@/cloud/rows';
import { UserAvatar } from '@/common/people';
import { overrideFeature } from '@/core/features';
import { pickedFiles } from '@/platform/media/pickers.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import {
  type AppCloud,
  currentRouteName,
  navigation,
  openCloud,
  openComponent,
  passTapGuard,
  settled,
} from '@/testing';
import { EditProfileRouteMap, ZoomableFullscreenImageRouteMap } from '../routeMaps';
import { type EditProfileParams, editProfileRoute } from '../routes';
import { ConfirmEmailChangeDocument, useProfileUserQueryQuery } from './profile.generated';

const userId = 'demo';

let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud();
});

/** Another screen that shows the user. */
function OtherScreen() {
  const user = useProfileUserQueryQuery({ variables: { userId } }).data?.user;
  return (
    user && (
      <>
        <UserAvatar user={user} />
        <Text testID="other-screen">{`${user.profile?.displayName}: ${user.profile?.userSummary}`}</Text>
      </>
    )
  );
}

async function open(params?: EditProfileParams) {
  const { client } = await openComponent(<OtherScreen />, {
    cloud,
    routeMaps: [EditProfileRouteMap, ZoomableFullscreenImageRouteMap],
  });
  // The user must be on the lower screen before the editor opens, so that later checks can tell an
  // updated screen from one that is still loading.
  await screen.findByTestId('other-screen');
  await act(async () => navigation.navigate(...editProfileRoute(params)));
  await screen.findByTestId('bio-input');
  return client;
}

const type = (field: string, value: string) => fireEvent.change(screen.getByTestId(field), { target: { value } });
const saveButton = () => screen.getByTestId('header-edit-profile-save');
/**
 * The button is enabled when the route params have `saveEnabled` and no save is in progress, so
 * this also tells when a save has ended.
 */
const canSave = () => !saveButton().hasAttribute('disabled');
const lastDialog = () => shownDialogs.at(-1);
const findDialog = (title: string) => waitFor(() => expect(lastDialog()?.title).toBe(title));
const isClosed = () => waitFor(() => expect(currentRouteName()).toBe('app'));

/**
 * The last picture in the document belongs to the topmost screen: the editor while it is open, and
 * the other screen after it has closed.
 */
const shownPicture = () => screen.getAllByTestId('profile-image').at(-1)?.getAttribute('src');

async function save() {
  // A click on a disabled button does nothing, and the params that enable it are set some time
  // after the typing.
  await waitFor(() => expect(canSave()).toBe(true));
  fireEvent.click(saveButton());
}

async function pickPicture(base64?: string) {
  // The file must be queued before the sheet is used, because the picker takes its result from
  // here.
  pickedFiles.push({ url: 'file:///new.jpg', mimeType: 'image/jpeg', base64 });
  fireEvent.click(screen.getByLabelText('Edit Profile Picture'));
  await waitFor(() => expect(lastDialog()?.texts).toContain('Photo Gallery'));
  lastDialog()?.press('Photo Gallery');
  await waitFor(() => expect(shownPicture()).toBe('file:///new.jpg'));
}

test('a new name, bio and picture are saved and shown on other screens at once, even if a response is lost', async () => {
  // Returns the bio stored at the moment of the call. The check of the returned value below thus
  // proves that the callback runs after the save, not just that it runs.
  const onCompleteUpdate = jest.fn(() => cloud.data.people.get(userId)?.summary);
  await open({ requestPictureAndSummary: true, onCompleteUpdate });
  const oldPicture = cloud.data.people.get(userId)?.picture;
  // The spaces around the name and after the bio must be gone when saved: `textsOf` trims both.
  type('first-name-input', ' Mia ');
  type('bio-input', 'Slow runner. ');
  await pickPicture(btoa('picture'));
  // The server reads the old picture before the upload, but responds after it.
  cloud.mode('late', { match: 'ProfileUserQuery', delay: 300 });
  // `send` passes a `reload` to `saveChangedFields`, through which the stored texts can be read
  // when the response to the mutation doesn't arrive.
  cloud.mode('lost', { match: 'UpdateUserProfile' });
  await save();
  await isClosed();

  const picture = cloud.data.people.get(userId)?.picture;
  expect(picture).not.toBe(oldPicture);
  // This needs no waiting: with a new picture, `send` awaits the refetched user before the screen
  // closes.
  expect(screen.getByTestId('other-screen').textContent).toBe('Mia Lindqvist: Slow runner.');
  // `updateUserProfilePicCache` appends the time in milliseconds, which has 13 digits, to the
  // picture's URL.
  expect(shownPicture()).toMatch(new RegExp(`${picture}\\?ts=\\d{13}$`));
  // The uploaded bytes are the decoded Base64 text, so the stored file reads "picture" again.
  await expect(fetch(`${cloud.origin}${picture}`).then((response) => response.text())).resolves.toBe('picture');
  expect(onCompleteUpdate).toHaveReturnedWith('Slow runner.');
  expect(callsTo('productAnalytics', 'track').map(([event]) => event)).toContain('Profile Picture Edited');
});

test('a new bio keeps what another device has changed meanwhile, and the form opens with its latest changes', async () => {
  const change = (changes: Partial<Person>) => {
    for (const maya of cloud.data.people.where({ id: userId })) cloud.data.people.put({ ...maya, ...changes });
  };
  // `save` waits for an enabled button, so an apostrophe in the address must not prevent saving a
  // bio.
  change({ email: "maya.o'neill@example.org" });
  await open();
  // The form already holds "Maya" and still does when it is saved. That equals the value it was
  // opened with, so the name isn't a change and "Mia" has to survive.
  change({ givenName: 'Mia' });
  // Taken after the change from elsewhere, so that the comparison below notices any field that the
  // save overwrites.
  const changedElsewhere = cloud.data.people.get(userId);
  type('bio-input', 'Slow runner.');
  await save();
  await isClosed();
  expect(cloud.data.people.get(userId)).toEqual({ ...changedElsewhere, summary: 'Slow runner.' });
  // Without a new picture, the screen closes without waiting for the refetched user, so the new
  // name can arrive later.
  await waitFor(() => expect(screen.getByTestId('other-screen').textContent).toBe('Mia Lindqvist: Slow runner.'));

  // The cache still holds "Slow runner." here. The reopened form shows the new text because its
  // query goes to the network.
  change({ summary: 'Fast runner.' });
  await act(async () => navigation.navigate(...editProfileRoute()));
  await waitFor(() => expect(screen.getByTestId<HTMLTextAreaElement>('bio-input').value).toBe('Fast runner.'));
});

// The profile is sent before the picture. If the profile fails, the name stays "Maya" and no
// upload follows. If the picture fails, "Mia" is already stored and stays.
test.each([
  ['the profile', 'UpdateUserProfile', 'Maya'],
  ['the picture', '/picture', 'Mia'],
])('a failure to save %s is shown before the screen closes, and nothing goes on after it', async (_, match, name) => {
  const onCompleteUpdate = jest.fn();
  await open({ onCompleteUpdate });
  type('first-name-input', 'Mia');
  await pickPicture(btoa('picture'));
  cloud.mode('500', { match });
  await save();
  await findDialog('Error Updating User');
  // `update` awaits the error dialog before it closes the screen, so the editor is still there
  // until OK is pressed.
  expect(currentRouteName()).toBe('profile/edit');
  lastDialog()?.press('OK');
  await isClosed();
  expect(cloud.data.people.get(userId)).toMatchObject({ givenName: name, picture: '/pictures/people/maya' });
  expect(onCompleteUpdate).not.toHaveBeenCalled();
});

test('a new e-mail address counts once it is confirmed', async () => {
  const onCompleteUpdate = jest.fn();
  const client = await open({ onCompleteUpdate });
  // The misspelt domain triggers the question about a typing mistake. "Go Back" makes `update`
  // return before it sends anything or closes the screen.
  type('Email Address', 'maya@gmial.com');
  await save();
  await findDialog('Hmmm... something seems off to us');
  lastDialog()?.press('Go Back');
  await waitFor(() => expect(canSave()).toBe(true));
  expect(cloud.requests('UpdateUserProfile')).toEqual([]);

  type('Email Address', 'maya@example.com');
  passTapGuard();
  await save();
  await findDialog('Confirm your new email');
  expect(lastDialog()?.message).toContain('maya@example.com');
  await isClosed();
  // The first attempt resolved with false and doesn't count. The second counts as saved once the
  // server has accepted the request, although the address isn't confirmed yet.
  expect(onCompleteUpdate).toHaveBeenCalledTimes(1);

  expect(cloud.data.people.get(userId)?.email).toBe('maya.lindqvist@example.org');
  const [message] = cloud.data.messages.where({ to: 'maya@example.com' });
  const token = new URLSearchParams(message?.link).get('emailChange') ?? '';
  // Confirms with the token from the message, and that is what replaces the stored address.
  await client.mutate({ mutation: ConfirmEmailChangeDocument, variables: { token } });
  expect(cloud.data.people.get(userId)?.email).toBe('maya@example.com');
});

test('a refused e-mail address shows an error and no confirmation', async () => {
  const onCompleteUpdate = jest.fn();
  await open({ onCompleteUpdate });
  type('Email Address', 'jonas.okafor@example.org');
  await save();
  await findDialog('Error Updating User');
  expect(lastDialog()?.message).toContain('jonas.okafor@example.org');
  // Dismissing the dialog without pressing a button must also let the screen close.
  lastDialog()?.dismiss();
  await isClosed();
  // The error is the sole dialog: `requestEmailChange` throws on a refusal, so `showEmailSent`
  // isn't reached.
  expect(shownDialogs).toHaveLength(1);
  expect(onCompleteUpdate).not.toHaveBeenCalled();
});

test("a save that outlasts its user does not change the next user's e-mail address", async () => {
  await open();
  type('Email Address', 'maya@example.com');
  await pickPicture(btoa('picture'));
  // Slows down the refetch that follows the profile update. `send` waits for it after the upload,
  // which leaves time to change the user before the e-mail request.
  cloud.mode('slow', { match: 'ProfileUserQuery', times: 1 });
  await save();
  await waitFor(() => expect(cloud.data.people.get(userId)?.picture).not.toBe('/pictures/people/maya'));
  // The app has the response to the upload, and waits for the refetched user.
  await settled({ ignoreOpen: true });
  cloud.clear();
  // With another user signed in, `whileSignedIn` rejects and `send` stops. Otherwise the request
  // for the new address would go out in the session of "jonas".
  cloud.openSession('jonas');
  await settled();
  expect(cloud.requests('RequestEmailChange')).toEqual([]);
});

test('only a member of a public circle needs a bio', async () => {
  await open();
  // A blank bio counts as none, because it is trimmed before the check.
  type('bio-input', ' ');
  await screen.findByText('Please provide a short bio');
  expect(canSave()).toBe(false);
});

test('without a public circle, the user is only asked for a bio and a picture', async () => {
  // Has to happen before the editor opens, since the circles are read when the form loads.
  for (const circle of cloud.data.circles.all()) cloud.data.circles.put({ ...circle, type: 'private' });
  const onCompleteUpdate = jest.fn();
  await open({ requestPictureAndSummary: true, onCompleteUpdate });
  type('bio-input', ' ');
  await save();
  await findDialog('Almost there');
  // Saves the profile as it is, but skips `onCompleteUpdate`.
  lastDialog()?.press('Not now');
  await isClosed();
  expect(cloud.data.people.get(userId)?.summary).toBe('');
  // Joining a public circle would fail.
  expect(onCompleteUpdate).not.toHaveBeenCalled();
});

test('leaving asks before it discards a changed profile, but not a changed e-mail address', async () => {
  await open();
  const cancel = () => {
    passTapGuard();
    fireEvent.click(screen.getByTestId('header-edit-profile-cancel'));
  };
  type('Email Address', 'maya@example.com');
  type('last-name-input', 'Lind');
  await waitFor(() => expect(canSave()).toBe(true));
  cancel();
  await findDialog('You Have Unsaved Changes');
  lastDialog()?.press('Keep Editing');
  expect(currentRouteName()).toBe('profile/edit');

  // The last name equals the saved one again, so the form is no longer dirty. The e-mail address
  // is still changed, but `isFormDirty` doesn't look at it.
  type('last-name-input', 'Lindqvist');
  cancel();
  await isClosed();
  // The one dialog is from the first attempt to leave.
  expect(shownDialogs).toHaveLength(1);
});

test('the picture opens full screen', async () => {
  await open();
  fireEvent.click(screen.getByTestId('show-fullscreen-profile-picture'));
  await screen.findByText("Maya Lindqvist's Photo");
});

test('an identity provider keeps the name, picture and e-mail address of its account', async () => {
  const person = cloud.data.people.get(userId);
  // The provider and the feature must both be set before the editor opens, as the fields are
  // checked right after that.
  if (person) cloud.data.people.put({ ...person, providers: ['Facebook'] });
  await overrideFeature('facebookEditProfile', false);
  await open();
  for (const field of ['first-name-input', 'last-name-input', 'Email Address']) {
    expect(screen.getByTestId(field).hasAttribute('readonly')).toBe(true);
  }
  expect(screen.queryByLabelText('Edit Profile Picture')).toBeNull();
  expect(screen.queryByText(userId)).toBeNull();
});
