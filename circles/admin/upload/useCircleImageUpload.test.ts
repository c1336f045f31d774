import { waitFor } from '@testing-library/react';
import { sentFiles } from '@/platform/media/upload.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { openHook } from '@/testing';
import { useCircleImageUpload } from './useCircleImageUpload';

test('a photo that is refused after its user has left alerts nobody', async () => {
  const { cloud, result } = await openHook(useCircleImageUpload, { seed: 'managedCircles' });
  cloud.mode('slow', { match: 'PUT /files/upload', times: 1, delay: 300 });
  const uploaded = result.current.upload('circle-gardeners', 'file:///moon.jpg');
  await waitFor(() => expect(cloud.requests('PUT /files/upload')).toHaveLength(1));
  // The URL takes one file, so the photo comes too late.
  await fetch(sentFiles[0]?.url ?? '', { method: 'PUT', body: 'another photo' });
  cloud.closeSession();
  cloud.openSession('jonas');
  await uploaded;
  await waitFor(() => expect(cloud.requests('PUT /files/upload')).toMatchObject([{ status: 403 }, { status: 200 }]));
  expect(shownDialogs).toEqual([]);
});
