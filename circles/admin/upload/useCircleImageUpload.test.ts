/*
 * Checks that a failed photo upload stays silent once another user's session has replaced the one
 * that started it.
 */
import { waitFor } from '@testing-library/react';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { openHook } from '@/testing';
import { useCircleImageUpload } from './useCircleImageUpload';

test('a photo that fails to upload after its user has left alerts nobody', async () => {
  const { cloud, result } = await openHook(useCircleImageUpload, { seed: 'managedCircles' });
  // The delay keeps the failing response pending while the sessions are switched.
  cloud.mode('500', { match: 'PUT /files/upload', times: 1, delay: 300 });
  const uploaded = result.current.upload('circle-gardeners', 'file:///moon.jpg');
  // Without this wait, the session could close before the upload request was sent.
  await waitFor(() => expect(cloud.requests('PUT /files/upload')).toHaveLength(1));
  cloud.closeSession();
  cloud.openSession('jonas');
  await uploaded;
  await waitFor(() => expect(cloud.requests('PUT /files/upload')).toMatchObject([{ status: 500 }]));
  expect(shownDialogs).toEqual([]);
});
