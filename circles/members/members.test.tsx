/*
 * Tests of the circle's member list, mostly through `CircleDetailsMembers` on top of a fake cloud
 * whose data, failures and recorded requests each test controls. The helpers read rows, points and
 * dialogs from the screen, and the tests compare those with what the cloud received or stores. The
 * last tests call the rules for addresses and progress bars directly.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { addDays } from 'date-fns/addDays';
import { startOfWeek } from 'date-fns/startOfWeek';
import { useState } from 'react';
import { Text } from 'react-native';
import { getDayISOString, localISOString } from '@/core/format';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, openCloud, openComponent, passTapGuard, settled, stopClock } from '@/testing';
import { CircleDetailsMembers } from './CircleDetailsMembers';
import { getMemberAddress, ovraPointsPercentage, residenceText } from './memberRules';

const rows = () => screen.queryAllByTestId('ZQCard');
const avatarOf = (userId: string) => `circle-details.member-avatar.${userId}`;
/**
 * Drops the thousands separators first, because `Number('128,400')` would be NaN.
 */
const shownPoints = () =>
  screen.getAllByTestId(/-ovrapoints-/).map(({ textContent }) => Number(textContent.replace(/,/g, '')));
/**
 * The whole request body as text, so a test can look for a date without knowing which variable
 * holds it. Before the first request this is undefined, which fails `toContain` and makes
 * `waitFor` try again.
 */
const lastRequest = (cloud: AppCloud) => JSON.stringify(cloud.requests('OvraPointsCircleQuery').at(-1)?.body);

test('each order lists the first ten members, highest first, with three medals', async () => {
  await openComponent(<CircleDetailsMembers circleId="circle-habits" isMember />);
  await screen.findByText("Today's Leaderboard");
  for (const [tab, period] of [
    ['Weekly', 'weekly'],
    ['All Time', 'total'],
    ['30 Day Avg', 'avg'],
  ] as const) {
    fireEvent.click(screen.getByText(tab));
    expect(await screen.findAllByTestId(new RegExp(`^member-${period}-`))).toHaveLength(10);
    // `sort` works in place, so the points are read twice; sorting the compared array itself would
    // let any order pass.
    expect(shownPoints()).toEqual(shownPoints().sort((a, b) => b - a));
  }
  // Ten rows but three badges: members below third place get none.
  expect(screen.getAllByTestId('user-rank-container').map(({ textContent }) => textContent)).toEqual([
    '1st',
    '2nd',
    '3rd',
  ]);
  expect(screen.queryByTestId(/^RemoveMember/)).toBeNull();
});

test('after the day was moved, the weekly leaderboard is that of its week', async () => {
  const { cloud } = await openComponent(<CircleDetailsMembers circleId="circle-habits" isMember />);
  // Eight steps back always land in an earlier week, whichever weekday the test runs on; a few
  // steps could stay within the current one.
  for (let days = 0; days < 8; days += 1) {
    passTapGuard();
    fireEvent.click(await screen.findByTestId('DailyItemsHeaderPrev'));
  }
  const day = addDays(new Date(), -8);
  await waitFor(() => expect(lastRequest(cloud)).toContain(getDayISOString(day)));
  fireEvent.click(screen.getByText('Weekly'));
  // The week is asked for by its first day. With 19 March 2026 as today, the chosen day is
  // Wednesday 11 March and the request has to contain Sunday 8 March.
  await waitFor(() => expect(lastRequest(cloud)).toContain(localISOString(startOfWeek(day))));
  expect(screen.getByTestId('title-date-header').textContent).toContain(String(startOfWeek(day).getDate()));
});

test.each([
  ['circle-runners', { hasRestrictions: true }, 'This is a restricted Circle'],
  ['circle-kitchen', { isSubscriptionCircle: true }, 'This is a subscription Circle'],
])('a stranger sees no members of %s', async (circleId, access, text) => {
  const { cloud } = await openComponent(<CircleDetailsMembers circleId={circleId} isMember={false} {...access} />);
  await screen.findByText(text);
  // An empty list proves nothing while the request is still running, so the answer has to arrive
  // before the rows are checked.
  await waitFor(() => expect(cloud.requests('OvraPointsCircleQuery')[0]?.status).toBe(200));
  expect(rows()).toEqual([]);
  expect(screen.queryByText('Weekly')).toBeNull();
});

test('a failed first load can be tried again', async () => {
  const cloud = await openCloud();
  // Only the first matching request fails, so the one sent by the retry button gets a normal
  // answer.
  cloud.mode('500', { match: 'OvraPointsCircleQuery', times: 1 });
  await openComponent(<CircleDetailsMembers circleId="circle-habits" isMember />, { cloud });
  fireEvent.click(await screen.findByText('Try Again'));
  await waitFor(() => expect(rows()).toHaveLength(10));
});

/**
 * Goes through the confirmation as well. The dialog is looked up right after the tap, so it has to
 * open without a delay; if none were open, the optional call would do nothing and the removal
 * would never start.
 */
async function remove(name: string) {
  fireEvent.click(await screen.findByLabelText(new RegExp(`^Remove ${name}`)));
  shownDialogs.at(-1)?.press('Remove');
}

test('an admin removes a member, who is back if the server refuses', async () => {
  const { cloud } = await openComponent(<CircleDetailsMembers circleId="circle-early" isMember />);
  await remove('Noah');
  await waitFor(() => expect(cloud.data.circleMembers.get('circle-early noah')).toBeUndefined());
  expect(screen.queryByTestId(avatarOf('noah'))).toBeNull();
  expect(screen.queryByLabelText(/^Remove Maya/)).toBeNull();

  // Mei becomes an admin on the server after the list was loaded. Her row therefore still offers
  // the removal, which the server then refuses.
  cloud.data.circleMembers.put({
    id: 'circle-early mei',
    circleId: 'circle-early',
    userId: 'mei',
    joinedAt: '',
    isAdmin: true,
  });
  await remove('Mei');
  await waitFor(() => expect(shownDialogs.at(-1)?.title).toBe('Error Removing User'));
  // The row is the parent of the avatar, and an opacity of 0.3 marks a removal. After the refusal
  // it has to be back to normal.
  const row = (await screen.findByTestId(avatarOf('mei'))).parentElement;
  expect(row && getComputedStyle(row).opacity).not.toBe('0.3');
});

/**
 * A new `key` makes React unmount the leaderboard and mount a fresh one, while the Apollo cache
 * around it survives, as when a user leaves the screen and returns.
 */
function Reopenable() {
  const [visit, setVisit] = useState(0);
  return (
    <>
      <Text onPress={() => setVisit(visit + 1)}>Reopen</Text>
      <CircleDetailsMembers key={visit} circleId="circle-early" isMember />
    </>
  );
}

test('a leaderboard that opens again shows its members at once, and then those of today', async () => {
  const { cloud } = await openComponent(<Reopenable />);
  await screen.findByTestId(avatarOf('noah'));
  cloud.data.circleMembers.remove('circle-early noah');
  // Holds back the answer. Noah is already gone from the server, so until `respond` runs his row
  // can come only from the cache.
  const respond = cloud.hold('OvraPointsCircleQuery');
  fireEvent.click(screen.getByText('Reopen'));
  await screen.findByTestId(avatarOf('noah'));
  respond();
  await waitFor(() => expect(screen.queryByTestId(avatarOf('noah'))).toBeNull());
});

test('a member who is removed again, on the leaderboard of an earlier day, is counted once', async () => {
  const { cloud, client } = await openComponent(<Reopenable />);
  const goTo = async (day: 'Prev' | 'Next') => {
    passTapGuard();
    fireEvent.click(await screen.findByTestId(`DailyItemsHeader${day}`));
    await settled();
  };
  // Visiting yesterday and coming back puts yesterday's leaderboard in the cache while Noah is
  // still a member.
  await goTo('Prev');
  await goTo('Next');
  await remove('Noah');
  await settled();
  // Mounting again empties the list of greyed-out members, without which the second attempt on
  // Noah would be ignored.
  fireEvent.click(screen.getByText('Reopen'));
  await settled();
  // The cached leaderboard of yesterday still lists him.
  cloud.mode('offline', { match: 'OvraPointsCircleQuery', times: 1 });
  await goTo('Prev');
  await remove('Noah');
  await settled();
  expect(cloud.requests('RemoveUserFromCircle')).toHaveLength(2);
  // Both requests were sent, but the count went down once; subtracting for the second as well
  // would leave 5.
  expect(client.cache.extract()).toMatchObject({ 'Circle:circle-early': { circleStats: { memberCount: 6 } } });
});

// With `lost` the server carries out the removal and only its answer goes missing, so Noah stays
// away and no error appears. With `offline` nothing reaches the server, so he returns along with
// an error.
test.each([
  ['lost', 'Remove Member Confirmation', 0],
  ['offline', 'Error Removing User', 1],
] as const)(
  'after a removal whose response was missing (%s), a large circle has the members that the server has',
  async (mode, lastDialog, count) => {
    // Just after midnight Noah has no more points than the others, who would fill the first page.
    stopClock(new Date(2026, 2, 11, 12));
    const cloud = await openCloud();
    const { people, circleMembers } = cloud.data;
    // Adds 100 copies of Noah under ids of their own, `extra-0` to `extra-99`. The different given
    // name keeps them from matching the `Remove Noah` label.
    for (const noah of people.where({ id: 'noah' })) {
      for (let index = 0; index < 100; index++) {
        const { id: userId } = people.put({ ...noah, id: `extra-${index}`, givenName: 'Extra' });
        circleMembers.put({ id: `circle-early ${userId}`, circleId: 'circle-early', userId, joinedAt: '' });
      }
    }
    await openComponent(<CircleDetailsMembers circleId="circle-early" isMember />, { cloud });
    cloud.mode(mode, { match: 'RemoveUserFromCircle' });
    await remove('Noah');
    // Noah has to vanish first. Without this step the `offline` case would pass at once, since his
    // one button is there before the removal too.
    await waitFor(() => expect(screen.queryAllByLabelText(/^Remove Noah/)).toHaveLength(0));
    await waitFor(() => expect(screen.queryAllByLabelText(/^Remove Noah/)).toHaveLength(count));
    await waitFor(() => expect(shownDialogs.at(-1)?.title).toBe(lastDialog));
  },
);

// City and state appear only for the USA. A state without a known abbreviation keeps its name, and
// a missing country leaves a single space even if the city is known.
test.each([
  [{ country: 'USA', state: 'Texas', city: 'Austin' }, '🇺🇸  Austin, TX, USA'],
  [{ country: 'USA', state: 'Atlantis' }, '🇺🇸  Atlantis, USA'],
  [{ country: 'DEU', state: 'Bavaria', city: 'Munich' }, '🇩🇪  DEU'],
  [{ city: 'Austin' }, ' '],
])('the residence %j', (address, text) => expect(residenceText(address)).toBe(text));

// The address arrives complete here, so it is `getMemberAddress` that blanks the state and city
// and keeps the country.
test("the user's own row hides what their private demographics hide from others", () => {
  const patient = {
    __typename: 'Patient',
    id: '1',
    privacyPreferences: { __typename: 'PatientPrivacyPreferences', DEMOGRAPHIC: 'PRIVATE' },
  } as const;
  const address = [{ __typename: 'Address' as const, country: 'USA', state: 'Texas', city: 'Austin' }];
  const member = { userId: 'maya', patient: { ...patient, address } };
  expect(getMemberAddress(member, 'maya')).toEqual({ country: 'USA', state: null, city: null });
});

// 1 of 1000 is 0.1% and is raised to the 1% minimum, as is a negative value; 20 of 10 is capped at
// 100%. A target of 0 is handled before the division.
test.each([
  [0, 10, '0%'],
  [5, 0, '0%'],
  [1, 1000, '1%'],
  [-3, 10, '1%'],
  [1, 8, '12.5%'],
  [20, 10, '100%'],
])('%d of %d points fill %s', (value, target, width) => expect(ovraPointsPercentage(value, target)).toBe(width));
