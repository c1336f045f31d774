/*
 * Drives the acceptance of an invitation against a simulated cloud, from the enrollment screen to
 * the onboarding guide. A small component outside that screen prints the tracker title of the
 * active project, which shows whether the app has switched projects. A fresh cloud is opened
 * before each test, and open() starts the app on it and then navigates to the invitation.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { EnrollmentRouteMap } from '@/app/routeMaps';
import { enrollmentRoute, enrollmentRouteName } from '@/auth';
import { useAppConfig } from '@/common/contexts';
import { OnboardingGuideRouteMap } from '@/marketplace/routeMaps';
import { onboardingGuideRouteName } from '@/marketplace/routes';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, currentRouteName, navigation, openCloud, openComponent, settled } from '@/testing';

let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud({ seed: 'invitedMember' });
});

const acceptance = 'PATCH /v1/invitations';
const getStarted = () => screen.findByRole('link', { name: 'Get Started' });

/** The title of the tracker tile, which differs between the user's present project and the one that invites her. */
const Project = () => <Text>{useAppConfig().trackTileSettings?.title}</Text>;
const present = 'My Trackers';
const invited = 'My Evenings';

/**
 * Builds the route parameter from the first invitation in the seed, so the id that the screen
 * accepts is one that the cloud knows.
 */
async function open() {
  const [invitation] = cloud.data.invitations.all();
  if (!invitation) throw new Error('The demo has no invitation');
  const { id, email, accountId } = invitation;
  const pendingInvitation = { id, email, account: accountId, accountName: 'Harbor Sleep Lab' };
  await openComponent(<Project />, {
    cloud,
    routeMaps: [EnrollmentRouteMap, OnboardingGuideRouteMap],
    whileLoading: true,
  });
  await act(async () => navigation.navigate(...enrollmentRoute({ pendingInvitation })));
}

test('a member of one project who joins another gets that one', async () => {
  await open();
  await screen.findByText(present);
  fireEvent.click(await getStarted());
  await waitFor(() => expect(currentRouteName()).toBe(onboardingGuideRouteName));
  await screen.findByText(invited);
});

test('the project opens although the accounts were still loading when the user joined it', async () => {
  const respond = cloud.hold('GetAccountsQuery');
  await open();
  await waitFor(() => expect(cloud.requests('GetAccountsQuery')).toHaveLength(1));
  fireEvent.click(await getStarted());
  // The accounts are released only after the acceptance has been answered with 200. This order is
  // the case under test: the screen must stay in 'accepted' until the account data arrives, and
  // only then move on.
  await waitFor(() => expect(cloud.requests(acceptance)[0]?.status).toBe(200));
  await settled({ ignoreOpen: true });
  respond();
  await waitFor(() => expect(currentRouteName()).toBe(onboardingGuideRouteName));
  await settled();
  screen.getByText(invited);
});

test('an acceptance under way cannot be left, and one that fails can be repeated or cancelled', async () => {
  await open();
  cloud.mode('500', { match: acceptance, times: 1 });
  fireEvent.click(await getStarted());
  fireEvent.click(screen.getByText('Cancel'));
  // Neither way out works during the request: the Cancel button is disabled, and the beforeRemove
  // listener stops goBack(). Once the single 500 has arrived, the button returns, one dialog has
  // been shown, and Cancel closes the screen.
  await act(async () => navigation.goBack());
  expect(currentRouteName()).toBe(enrollmentRouteName);
  await getStarted();
  expect(shownDialogs).toHaveLength(1);
  fireEvent.click(screen.getByText('Cancel'));
  await waitFor(() => expect(currentRouteName()).toBe('app'));
  await screen.findByText(present);
});

test('the project opens although the response to the acceptance got lost', async () => {
  await open();
  await screen.findByText(present);
  cloud.mode('504', { match: acceptance, times: 1 });
  fireEvent.click(await getStarted());
  // The title changes although the call failed, because the screen joins the account when the
  // outcome is unknown. Its progress falls back to 'invited', so a second press is needed to reach
  // the guide.
  await screen.findByText(invited);
  fireEvent.click(await getStarted());
  await waitFor(() => expect(currentRouteName()).toBe(onboardingGuideRouteName));
});
