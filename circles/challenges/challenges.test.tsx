/*
 * Checks challenge dates, reward texts, hooks and screens against a fake cloud. A test changes the
 * server's records through `cloud.data`, or uses `cloud.mode` to make a named request fail, run
 * slowly or lose its response. It then taps through the rendered screen and waits for the outcome,
 * reading and pressing alerts through `shownDialogs`.
 */
import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { openCloud, openComponent, openHook, passTapGuard } from '@/testing';
import { ChallengeParticipants } from './ChallengeParticipants';
import MyChallengesScreen, { ChallengesScreen } from './ChallengesScreen';
import { hasDayBegun, hasDayEnded, shortDateFromIsoLocal } from './challengeDates';
import { buildRewardString, useRewardText } from './rewards';
import { useChallengeParticipants } from './useChallengeParticipants';
import { useChallenges } from './useChallenges';

const HabitsChallenges = () => (
  <ChallengesScreen challenges={useChallenges({ sourceCircleId: 'circle-habits' })} hideHeader />
);

// Months are zero-based in the `Date` constructor, so `2026, 4, 6` is May 6. A day has begun from
// its local midnight and has ended only from the next one. Text with a time is not accepted as a
// day, so it has neither begun nor ended, even in 2027.
test.each([
  ['before its first minute', '2026-05-06', new Date(2026, 4, 5, 23, 59), false, false],
  ['at local midnight', '2026-05-06', new Date(2026, 4, 6), true, false],
  ['in its last minute', '2026-05-06', new Date(2026, 4, 6, 23, 59), true, false],
  ['on the next day', '2026-05-06', new Date(2026, 4, 7), true, true],
  ['when it is no calendar date', '2026-05-06T10:00:00Z', new Date(2027, 0, 1), false, false],
])("a challenge's day, %s", (_, day, now, hasBegun, hasEnded) => {
  expect([hasDayBegun(day, now), hasDayEnded(day, now)]).toEqual([hasBegun, hasEnded]);
});

test('an unreadable date shows as nothing', () => expect(shortDateFromIsoLocal('2026-13-40')).toBe(''));

// Amounts are in cents: 250_000 / 100 reads as $2,500.00. A lone reward gets a label instead of a
// place, and the sixth of six rewards is cut off.
test.each([
  [[5], ['Reward: $0.05']],
  [
    [250_000, 2500, 0, 4, 3, 2],
    ['1st - $2,500.00', '2nd - $25.00', '3rd - $0.00', '4th - $0.04', '5th - $0.03'],
  ],
])('the rewards %j', (cents, lines) => {
  expect(renderHook(() => useRewardText(cents.map(buildRewardString))).result.current).toEqual(lines);
});

test('a challenge is joined, after one refusal, and left', async () => {
  const { cloud } = await openComponent(<HabitsChallenges />);
  const circle = cloud.data.circles.get('circle-challenge-month');
  if (!circle) throw new Error('The demo has no such circle');
  await screen.findByText('2nd - $15.00');

  // A private circle makes the server refuse the join. The untouched `circle` is put back below,
  // so that the second attempt can succeed.
  cloud.data.circles.put({ ...circle, type: 'private' });
  fireEvent.click(screen.getByText('Join Challenge'));
  await waitFor(() => expect(shownDialogs.at(-1)?.title).toBe('Error Joining Circle'));
  shownDialogs.at(-1)?.press('OK');

  cloud.data.circles.put(circle);
  passTapGuard();
  // The button is disabled while the first attempt is still running, so a tap has to wait until it
  // is enabled again.
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Join Challenge' }).getAttribute('aria-disabled')).not.toBe('true'),
  );
  fireEvent.click(screen.getByText('Join Challenge'));
  await screen.findByText(/^You are currently in \d+(st|nd|rd|th) place/);

  // A retry of `waitFor` taps again. That changes no membership, because this tap only opens the
  // confirmation; the dialog's own button does the leaving.
  await waitFor(() => {
    passTapGuard();
    fireEvent.click(screen.getByText('Leave'));
    expect(shownDialogs.at(-1)?.title).toBe('Confirm Leave Challenge');
  });
  cloud.mode('lost', { match: 'RemoveUserFromCircle', times: 1 });
  shownDialogs.at(-1)?.press('Leave');
  await screen.findByText('No active challenges.');
  expect(screen.queryByText('A Month of Good Days')).toBeNull();
});

test('a refresh shows as loading, and does not fail when the user leaves during it', async () => {
  const { cloud, result, unmount } = await openHook(useChallenges);
  await waitFor(() => expect(result.current.data).not.toEqual([]));
  // Slowed only after the first load, so that the delay hits the refresh and leaves time to
  // unmount while it is pending.
  cloud.mode('slow', { match: 'GetChallenges', delay: 300 });
  const refresh = result.current.refetch();
  await waitFor(() => expect(result.current.loading).toBe(true));
  unmount();
  // The promise must resolve although its screen is gone, which is what `retain` in
  // `useChallenges` is for.
  await expect(refresh).resolves.toBeDefined();
});

test.each(['normal', 'lost'] as const)(
  'an accepted invitation (response: %s) becomes an active challenge, beside a finished one',
  async (mode) => {
    const { cloud } = await openComponent(<MyChallengesScreen />);
    cloud.mode(mode, { match: 'AcceptInvitation', times: 1 });
    await screen.findByText(/^You finished in \d(st|nd|rd|th) place/);
    await screen.findByText('2 winners chosen at random');
    fireEvent.click(screen.getByText('Accept'));
    await screen.findByText('No pending invitations.');
    // The list is refetched 2000 ms after the acceptance, longer than the default wait of
    // `findByText`, hence the longer timeout.
    await screen.findByText('A Long Weekend Outdoors', undefined, { timeout: 5000 });
    expect(shownDialogs).toEqual([]);
  },
);

test('an invitation that was declined is gone although the response was lost', async () => {
  const { cloud } = await openComponent(<MyChallengesScreen />);
  // The server has declined, but the app hears nothing. It has to find out by reloading the
  // invitations, where this one is now absent.
  cloud.mode('lost', { match: 'RejectInvitation', times: 1 });
  fireEvent.click(await screen.findByText('Decline'));
  await screen.findByText('No pending invitations.');
});

test('accepting an invitation that was withdrawn says so', async () => {
  const { cloud } = await openComponent(<MyChallengesScreen />);
  const accept = await screen.findByText('Accept');
  // Removed only after its row is on screen, so that the tap sends the id of an invitation that no
  // longer exists.
  cloud.data.circleInvitations.remove('invitation-challenge-weekend');
  fireEvent.click(accept);
  await screen.findByText('No pending invitations.');
  expect(shownDialogs.map(({ message }) => message)).toEqual(['This invitation no longer exists.']);
});

test("the participants load after a failure, with a banner over the user's own row", async () => {
  // The cloud is opened before the component, so that the very first request already fails. With
  // `times: 1`, the retry gets through.
  const cloud = await openCloud();
  cloud.mode('500', { match: 'GetChallenge', times: 1 });
  await openComponent(<ChallengeParticipants circle={{ challenge: { id: 'challenge-race' } }} />, { cloud });
  fireEvent.click(await screen.findByText('Try Again'));
  await screen.findByText('Your Rank');
  expect(screen.getAllByTestId('user-rank-container')).toHaveLength(6);
});

test('the participants page to their end and no further, beside the five that a card shows', async () => {
  const { cloud, result } = await openHook(() => ({
    ...useChallengeParticipants({ challenge: { id: 'challenge-month' } }),
    cards: useChallenges({ sourceCircleId: 'circle-habits' }).data,
  }));
  // The last page is short: 24 participants come as 10, 10 and 4. The third round also calls
  // `fetchNextPage`, when there is no next page.
  for (const length of [10, 20, 24]) {
    await waitFor(() =>
      expect(result.current.list).toMatchObject({ items: { length }, nextPage: length < 24 ? 'available' : 'none' }),
    );
    result.current.list.fetchNextPage();
  }
  await waitFor(() => expect(result.current.cards[0]?.participants).toHaveLength(5));
  // One request for each page, and none for the call at the end. The anchored pattern keeps
  // `GetChallenges` out of the count.
  expect(cloud.requests(/^GetChallenge$/)).toHaveLength(3);
});
