/** @jest-environment node */
import { startCloud } from '@/cloud/testing';
import { animatedEmoji } from '@/core/config/animatedEmoji';

let cloud: Awaited<ReturnType<typeof startCloud>>;
beforeAll(async () => {
  cloud = await startCloud();
});
afterAll(() => cloud.close());

// Both ends of a range are inclusive, so 0-99 is 100 bytes. A start beyond the end of the file
// gives 416 with an empty body. An undefined length means that the size depends on the file.
test.each([
  ['bytes=0-99', 206, 100],
  ['bytes=344000-', 206, undefined],
  ['bytes=99999999-', 416, 0],
])('a video is served for the range %s', async (range, status, length) => {
  const response = await fetch(`${cloud.origin}/videos/walk.mp4`, { headers: { range } });
  expect(response.status).toBe(status);
  const { byteLength } = await response.arrayBuffer();
  // The last position follows from the bytes received: 1000 bytes from 344000 on would end at
  // 344999.
  if (length !== undefined) expect(byteLength).toBe(length);
  else expect(response.headers.get('content-range')).toMatch(new RegExp(`^bytes 344000-${344000 + byteLength - 1}/`));
});

test('every animated emoji has an image for signed-in users', async () => {
  const { accessToken } = await cloud.signIn();
  for (const { dev, prod } of Object.values(animatedEmoji))
    for (const id of [dev, prod]) {
      const url = `${cloud.origin}/v1/ovra/updates/image/${id}`;
      // The same address is first requested without a token, to show that the picture needs a
      // signed-in user.
      expect((await fetch(url)).status).toBe(401);
      const response = await fetch(url, { headers: { Authorization: `Bearer ${accessToken}` } });
      expect(response.headers.get('content-type')).toBe('image/webp');
      // An unread body would also keep its socket, and with it Jest's worker, alive.
      expect(await response.text()).toContain('WEBP');
    }
});
