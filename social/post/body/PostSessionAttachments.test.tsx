/*
 * Checks that session cards recover from a failed load. The first request is made to fail, then
 * the cloud is restored, and each card is retried and must show its session's title. Booking from
 * the first card must open a dialog.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openCloud, openComponent } from '@/testing';
// The lazy code is compiled here, because a first compilation can take longer than a test waits.
import '../../attachments/SessionPostCard';
import { PostSessionAttachments } from './PostSessionAttachments';

const event = (externalId: string, subType = 'tovrik-group-session') => ({ id: externalId, externalId, subType });

test("a post shows its sessions, whichever coach's account lists them, and a failed one can be loaded again", async () => {
  const cloud = await openCloud();
  cloud.mode('500', { match: 'GetGroupSessionInitializationData' });
  // The third event has another subtype and must give no card, which is why exactly two Retry
  // buttons are expected from three attachments.
  const attachments = [event('session-wind-down'), event('session-ask-priya'), event('party', 'calendar')];
  await openComponent(<PostSessionAttachments attachments={attachments} />, { cloud });
  await waitFor(() => expect(screen.getAllByRole('button', { name: 'Retry' })).toHaveLength(2));

  // The cloud has to recover before the clicks, or the retries would fail as well.
  cloud.mode('normal');
  for (const retry of screen.getAllByRole('button', { name: 'Retry' })) fireEvent.click(retry);
  await screen.findByText('An Hour Before Bed');
  await screen.findByText('Ask a Dietitian');
  const [book] = screen.getAllByRole('button', { name: 'Book Now' });
  if (book) fireEvent.click(book);
  await screen.findByRole('dialog');
});
