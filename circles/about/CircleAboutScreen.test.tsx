/*
 * Opens the About page through the app's navigation against a test cloud and reads the text it
 * renders. The tests seed or alter cloud data before opening a route, since the page queries the
 * circle as it mounts. Flags are overridden once the page is open, so these tests also depend on
 * the page rendering again when a flag changes. The last group opens its route through a different
 * route map than the others.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { overrideFeature } from '@/core/features';
import { copiedTexts } from '@/platform/device/clipboard.fake';
import { type AppCloud, currentRouteName, openCloud, openScreens, passTapGuard } from '@/testing';
import { CircleAboutPreviewRouteMap, CircleAboutStackMap } from '../routeMaps';
import { type CirclePreview, circlesAboutRoute } from '../routes';

/**
 * The name in the route is left empty, so a heading that a test finds can only have come from the
 * loaded circle.
 */
const openAbout = async (circleId: string, cloud: AppCloud) =>
  openScreens([CircleAboutStackMap], circlesAboutRoute({ circleId, circleName: '' }), { cloud });

test('a circle shows its owner, admins and focus', async () => {
  const cloud = await openCloud({ seed: 'managedCircles' });
  await openAbout('circle-gardeners', cloud);
  await overrideFeature('circleAdmins', true);
  await screen.findByRole('heading', { name: 'Balcony Gardeners' });
  screen.getByText('This Circle is Public');
  // OwnerSection gives the ring this id if the presenter allows the owner's fast to show, and
  // 'fast-arc-empty' if not.
  screen.getByTestId('fast-arc-about');
  await screen.findByText('Jonas Okafor');
  screen.getByText('Exercise');
});

test('the fee shows only while paid circles are on', async () => {
  const cloud = await openCloud();
  await openAbout('circle-kitchen', cloud);
  await screen.findByRole('heading', { name: 'The Coached Kitchen' });
  // The heading is awaited first; otherwise the fee could be missing merely because the circle is
  // still loading.
  expect(screen.queryByText('$9.99')).toBeNull();
  // The fee section reads this flag through a hook, so the fee has to appear without opening the
  // page again.
  await overrideFeature('subscriptionCircles', true);
  await screen.findByText('$9.99');
});

describe('copying the link', () => {
  // Presses the copy button and returns the query parameters of the copied link, with the account
  // header of the first invitation request. The account is undefined if no such request was sent.
  async function copyLink(circleId: string, isNewer = false) {
    const cloud = await openCloud();
    // Makes the demo user an admin of each circle they belong to, because the private circle below
    // offers its link to an admin.
    for (const member of cloud.data.circleMembers.where({ userId: 'demo' }))
      cloud.data.circleMembers.put({ ...member, isAdmin: true });
    await openAbout(circleId, cloud);
    await overrideFeature('circleInvitationsV2', isNewer);
    fireEvent.click(await screen.findByRole('button', { name: 'Copy the link to this Circle' }));
    // The toast comes after the awaited copy, so once it shows, the clipboard has been filled.
    await screen.findByText('THIS LINK HAS BEEN COPIED');
    // The greedy first group runs to the last space: 'a b c' splits into the message 'a b' and the
    // url 'c'. Without a match the message is undefined and the next expectation fails before the
    // empty url is parsed.
    const [, message, url = ''] = /^(.*) (\S+)$/.exec(copiedTexts[0] ?? '') ?? [];
    expect(message).toMatch(/Intermittent Fasting\.$/);
    const [request] = cloud.requests('CreateCircleInvitation');
    return { link: Object.fromEntries(new URL(url).searchParams), account: request?.headers['norvale-account'] };
  }

  test('creates an invitation', async () => {
    const { link, account } = await copyLink('circle-habits');
    expect(link).toEqual({ invitationID: expect.any(String) });
    expect(account).not.toBe('lakeside');
  });

  test("creates that of an organisation's private circle in the organisation's account", async () => {
    expect((await copyLink('circle-lakeside')).account).toBe('lakeside');
  });

  test('needs no invitation for a public circle with the newer links', async () => {
    // The link names the circle itself, so nothing has to be created in the cloud and the account
    // stays undefined.
    expect(await copyLink('circle-habits', true)).toEqual({
      link: { circleId: 'circle-habits', circleName: 'Everyday Habits', isV2Invitation: 'true' },
      account: undefined,
    });
  });
});

test('the preview of a new circle invites nobody and leads back to the form', async () => {
  // A complete circle is needed here because the page renders it as it stands. Its empty
  // topicFocus is what leads to 'None selected' below.
  const circlePreview: CirclePreview = {
    __typename: 'Circle',
    id: 'preview',
    name: 'Night Walkers',
    type: 'public',
    isMember: true,
    description: 'After ten',
    owner: { __typename: 'User', userId: 'demo', profile: null, fast: null },
    managingGroups: { __typename: 'CircleManagingGroupsConnection', edges: [] },
    topicFocus: [],
    preferredLanguage: 'en',
    geographicalArea: null,
    image: '',
    owningAccount: null,
    forumSettings: null,
    restrictions: null,
    subscription: null,
  };
  passTapGuard();
  const { cloud } = await openScreens([CircleAboutStackMap], circlesAboutRoute({ circlePreview }));
  await screen.findByRole('heading', { name: 'Night Walkers' });
  screen.getByText('None selected');
  // A member of a free public circle could otherwise invite; the preview alone takes the button
  // away.
  expect(screen.queryByText('Copy the link to this Circle')).toBeNull();
  fireEvent.click(screen.getByTestId('back-circle-creation-button'));
  await waitFor(() => expect(currentRouteName()).toBe('app'));
  // The circle came with the route, so the loading component was never mounted and no query went
  // out.
  expect(cloud.requests('AboutCircle')).toEqual([]);
});

describe('the short About page', () => {
  const route = circlesAboutRoute({ circleId: 'circle-sleep', circleName: 'Sleep Better Together' });

  test('shows the name, owner, focus and description, also after a failed load', async () => {
    const cloud = await openCloud();
    // Only the first load fails, so pressing 'Try Again' succeeds.
    cloud.mode('500', { match: 'AboutCircle', times: 1 });
    await openScreens([CircleAboutPreviewRouteMap], route, { cloud });
    fireEvent.click(await screen.findByText('Try Again'));
    await screen.findByRole('heading', { name: 'Sleep Better Together' });
    // OwnerSection renders the name directly before this label, which makes the name its previous
    // sibling.
    expect(screen.getByText('Circle Owner').previousSibling?.textContent).toMatch(/^Mei/);
    screen.getByText('Sleep');
    screen.getByText(/^Lights out at ten/);
  });

  test('does not spin forever for a circle that is gone', async () => {
    const cloud = await openCloud();
    // The query now succeeds without a circle, which has to end in the retry view and not in
    // endless loading.
    cloud.data.circles.remove('circle-sleep');
    await openScreens([CircleAboutPreviewRouteMap], route, { cloud });
    await screen.findByText('Try Again');
  });
});
