/*
 * Tests the way of an invitation from its link to enrollment, against fakes of the cloud, the link
 * service, the storage and the dialogs. A small component prints the pending invitation as text,
 * so that a test can wait for a given state. Each test begins signed out with the demo's
 * invitation and opens a session where it needs one. The order of steps matters, since the outcome
 * depends on whether the link or the user comes first.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { EnrollmentRouteMap } from '@/app/routeMaps';
import type { Invitation } from '@/cloud/rows';
import { goToBackground, returnToForeground } from '@/platform/device/appState.fake';
import { sentEvents } from '@/platform/device/extensionBridge.fake';
import { storage } from '@/platform/device/storage.fake';
import { receiveInvitationLink } from '@/platform/services/deferredLinks.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, currentRouteName, openCloud, openComponent, settled } from '@/testing';
import { enrollmentRouteName } from '../routes';
import { usePendingInvitation } from './PendingInvitationContext';

let cloud: AppCloud;
/** An invitation for the demo user. */
let invitation: Invitation;

beforeEach(async () => {
  cloud = await openCloud({ seed: 'invitedMember', as: null });
  const [first] = cloud.data.invitations.all();
  if (!first) throw new Error('The demo has no invitation');
  invitation = first;
});

/**
 * The link observer ignores a click whose timestamp isn't higher than the last one, so each new
 * link needs a higher number. The count isn't reset between tests.
 */
let clickTimestamp = 0;
const follow = (evc: string, invitationID = invitation.id) =>
  receiveInvitationLink({ params: { invitationID, evc }, isClicked: true, clickTimestamp: ++clickTimestamp });

/**
 * Prints "validating" during the request, then the code with the invited address, or "no code for
 * nobody" when nothing is pending.
 */
function Pending() {
  const { evc, pendingInvitation, validatingEVC } = usePendingInvitation();
  return (
    <Text>{validatingEVC ? 'validating' : `${evc ?? 'no code'} for ${pendingInvitation?.email ?? 'nobody'}`}</Text>
  );
}

const open = () => openComponent(<Pending />, { cloud, routeMaps: [EnrollmentRouteMap], whileLoading: true });
/** Waits until the signed-in user has been compared with the invited one. */
async function profileToLoad() {
  cloud.clear();
  await waitFor(() => expect(cloud.requests('ProfileUserQuery').at(-1)?.status).toBe(200));
  // The response alone isn't enough: the comparison and a possible sign-out come after it, and the
  // callers check for just that.
  await settled();
}
const signOuts = () => sentEvents.filter((event) => event.status === 'SIGNED_OUT');

test('a link that launched the app is stored until there is a receiver', async () => {
  follow(invitation.code);
  // No component is open yet, so there is no subscriber and the link goes to storage.
  await waitFor(async () => expect(await storage.getAllKeys()).toEqual(['invitationId']));
  await open();
  await screen.findByText(`${invitation.code} for ${invitation.email}`);
  // Reading the stored link also removes it, so that it isn't opened again at the next launch.
  expect(await storage.getAllKeys()).not.toContain('invitationId');
});

test('a click that is delivered twice counts once', async () => {
  await open();
  act(() => follow(invitation.code));
  // Steps back so that the second click has the timestamp of the first: the count goes from 1 to
  // 2, back to 1 and to 2 again.
  clickTimestamp--;
  act(() => follow(invitation.code));
  await screen.findByText(`${invitation.code} for ${invitation.email}`);
  // A second validation would end in the same text, so only the number of requests shows that the
  // repeated click was ignored.
  expect(cloud.requests('invite-validations')).toHaveLength(1);
});

test('an invalid code shows an error and leaves no invitation', async () => {
  await open();
  act(() => follow('wrong'));
  await screen.findByText('no code for nobody');
  expect(shownDialogs.map(({ title }) => title)).toEqual(['Sorry, that invitation code is not valid or has expired.']);
});

test('a late response is not paired with the code of a later link', async () => {
  await open();
  // Keeps the reply to the wrong code waiting until respond is called, by which time the later
  // code has been confirmed.
  const respond = cloud.hold('invite-validations');
  act(() => follow('wrong'));
  act(() => follow(invitation.code));
  await screen.findByText(`${invitation.code} for ${invitation.email}`);
  respond();
  await settled();
  screen.getByText(`${invitation.code} for ${invitation.email}`);
  // The late failure belongs to a link that has been replaced, so it must not show a dialog
  // either.
  expect(shownDialogs).toEqual([]);
});

test('the invited user is taken to enrollment, however the invitation writes her e-mail address', async () => {
  const row = cloud.data.invitations.get(invitation.id);
  // Puts the invitation's address in capitals and leaves the profile as it is, so the two match
  // only if case is ignored.
  if (row) cloud.data.invitations.put({ ...row, email: row.email.toUpperCase() });
  cloud.openSession();
  await open();
  act(() => follow(invitation.code));
  await waitFor(() => expect(currentRouteName()).toBe(enrollmentRouteName));
  expect(signOuts()).toEqual([]);
});

test('an invited user whose profile fails to load can try again', async () => {
  cloud.openSession();
  // The first load and the first retry fail. The dialog must therefore come twice before the
  // second retry succeeds.
  cloud.mode('500', { match: 'ProfileUserQuery', times: 2 });
  await open();
  act(() => follow(invitation.code));
  const offers = () => shownDialogs.filter(({ texts }) => texts.includes('Try Again'));
  for (const count of [1, 2]) {
    await waitFor(() => expect(offers()).toHaveLength(count));
    act(() => offers().at(-1)?.press('Try Again'));
  }
  await waitFor(() => expect(currentRouteName()).toBe(enrollmentRouteName));
});

test('accepting an invitation keeps a newer one that was opened during the request', async () => {
  // Has the same address but its own id and code, so the code is what tells the two apart in the
  // printed text.
  const later = cloud.data.invitations.put({ ...invitation, id: 'later', code: 'LATER' });
  cloud.openSession();
  await open();
  act(() => follow(invitation.code));
  fireEvent.click(await screen.findByRole('link', { name: 'Get Started' }));
  // Follows the press without waiting, so that the newer link arrives before the acceptance of the
  // first one is done.
  act(() => follow(later.code, later.id));
  await waitFor(() => expect(cloud.requests('PATCH /v1/invitations').at(0)?.status).toBe(200));
  await screen.findByText(`${later.code} for ${invitation.email}`);
  await settled();
  // Checked once more after everything has settled, because clearing the accepted invitation could
  // come later than the first match.
  screen.getByText(`${later.code} for ${invitation.email}`);
});

test('another user is signed out once the app is in the foreground', async () => {
  cloud.openSession('jonas');
  await open();
  goToBackground();
  act(() => follow(invitation.code));
  await screen.findByText(`${invitation.code} for ${invitation.email}`);
  // The invitation is already confirmed, but nobody is signed out while the app is in the
  // background.
  expect(signOuts()).toEqual([]);
  act(returnToForeground);
  await waitFor(() => expect(signOuts()).toHaveLength(1));
  expect(shownDialogs.map(({ title }) => title)).toEqual(['New user invite detected']);
  // The sign-out leaves the invitation pending for the invited user.
  await screen.findByText(`${invitation.code} for ${invitation.email}`);
});

test('whoever signs in after an invitation was opened stays, and the invited user still gets to it', async () => {
  // Nobody is signed in when the link is opened, which sets othersMayStay for this invitation.
  await open();
  act(() => follow(invitation.code));
  await screen.findByText(`${invitation.code} for ${invitation.email}`);
  act(() => void cloud.openSession('jonas'));
  await profileToLoad();
  expect(signOuts()).toEqual([]);

  // Following the link again starts with othersMayStay unset, and this time another user is signed
  // in, so a sign-out is due.
  act(() => follow(invitation.code));
  await waitFor(() => expect(signOuts()).toHaveLength(1));
  act(() => void cloud.openSession('jonas'));
  await profileToLoad();
  // Still one sign-out: letOthersStay ran along with it, so the same user can return and stay.
  expect(signOuts()).toHaveLength(1);

  // The invitation has outlasted the other user's sessions, so the invited user is taken to
  // enrollment as soon as the addresses match.
  act(cloud.closeSession);
  act(() => void cloud.openSession());
  await waitFor(() => expect(currentRouteName()).toBe(enrollmentRouteName));
  expect(signOuts()).toHaveLength(1);
});
