/*
 * Tests the two session cards and the loading card, mostly through the text that a user sees. The
 * rendered tests go through openComponent, whose cloud object counts requests and can be switched
 * to fail. The session id "cancelled" stands for one that the service no longer returns.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openComponent } from '@/testing';
import { ConnectedTovrikSessionPostCard } from './ConnectedTovrikSessionPostCard';
import { SessionCard } from './SessionCard';
import { sampleSeries, sampleSession } from './sampleSession';
import { bookingStateOf } from './session';
import { TovrikSessionPostCard } from './TovrikSessionPostCard';

// The clock is fixed at 10:00:00, and the starts lie a second to either side of it. The ended case
// has three free places, so only its start can have closed it.
test.each([
  ['open', '10:00:01', 1],
  ['full', '10:00:01', 0],
  ['ended', '09:59:59', 3],
])('a session is %s', (state, time, openSpots) => {
  const now = new Date('2026-05-04T10:00:00Z');
  expect(bookingStateOf({ startTime: `2026-05-04T${time}+00:00`, openSpots }, now)).toBe(state);
});

/**
 * Gives undefined for a missing element, so the comparison fails with a readable difference. It
 * throws if several elements match, which is why the tags are read separately.
 */
const textOf = (testId: string) => screen.queryByTestId(testId)?.textContent;

test('a card shows a series from its first to its last day, its price, its skills and its last free place', async () => {
  const { cloud } = await openComponent(
    <>
      <SessionCard {...sampleSeries} />
      <TovrikSessionPostCard session={sampleSeries} onPress={() => undefined} />
    </>,
  );
  const { testIds } = SessionCard;
  expect(textOf(testIds.startDate)).toBe('Mon, May 4 through Mon, May 18');
  expect(textOf(TovrikSessionPostCard.testIds.startDate)).toBe('Mon, May 4 through Mon, May 18');
  expect(textOf(TovrikSessionPostCard.testIds.initialsAvatar)).toBe('PR');
  // The amounts come from 3000 and 4500 cents, and the 3 from the number of series parts.
  expect(textOf(testIds.cost)).toBe('$30 for all 3 sessionsReg: $45Details');
  expect(textOf(testIds.spotsRemaining)).toBe('1 spot left!');
  expect(screen.getAllByTestId(testIds.tag).map(({ textContent }) => textContent)).toEqual(['Nutrition']);
  // This is a check too: getByTestId throws if the flag isn't there.
  screen.getByTestId(testIds.flag);
  // Lists have many cards, so each loads its session only when it is pressed.
  expect(cloud.requests(/GroupSession/)).toHaveLength(0);
  fireEvent.click(screen.getByTestId(testIds.startDate));
  await waitFor(() => expect(cloud.requests('GetGroupSessionInitializationData')).toHaveLength(1));
});

test('a session that was cancelled after the list had loaded shows an error, and its card stays', async () => {
  await openComponent(<SessionCard {...sampleSession} id="cancelled" />);
  fireEvent.click(screen.getByTestId(SessionCard.testIds.startDate));
  await screen.findByRole('button', { name: 'Retry' });
  // The error appears in addition to the card, which draws from its props and not from the failed
  // load.
  screen.getByTestId(SessionCard.testIds.startDate);
});

test('the card of a cancelled session stays in its post and says so, unlike one that has failed to load', async () => {
  const { cloud } = await openComponent(<ConnectedTovrikSessionPostCard sessionId="cancelled" sourceScreen="Post" />);
  await screen.findByText('This session is no longer available.');
  // The failure must be set up before the press, because the press is what sends the next request.
  cloud.mode('500');
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  await screen.findByText('There was an error loading the session.');
});

test('a full session cannot be booked from a post', async () => {
  const onPress = jest.fn();
  await openComponent(<TovrikSessionPostCard session={{ ...sampleSession, openSpots: 0 }} onPress={onPress} />);
  const button = screen.getByRole('button', { name: 'Session Full' });
  fireEvent.click(button);
  // The title lies outside the button, so this press tests that the card itself is disabled as
  // well.
  fireEvent.click(screen.getByText(sampleSession.title ?? ''));
  expect(onPress).not.toHaveBeenCalled();
});
