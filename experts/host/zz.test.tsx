/*
 * Presses the card of the session with the id "cancelled" and logs the first 300 characters of the
 * page 14 times, 150 ms apart, which shows how the text changes over about 2.1 seconds.
 */
import { fireEvent, screen } from '@testing-library/react';
import { openComponent } from '@/testing';
import { SessionCard } from '../session-cards/SessionCard';
import { sampleSession } from '../session-cards/sampleSession';
test('x', async () => {
  await openComponent(<SessionCard {...sampleSession} id="cancelled" />);
  fireEvent.click(screen.getByTestId(SessionCard.testIds.startDate));
  for (let i = 0; i < 14; i++) {
    await new Promise((r) => setTimeout(r, 150));
    console.log(i, document.body.textContent?.slice(0, 300));
  }
});
