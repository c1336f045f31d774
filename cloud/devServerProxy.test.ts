/** @jest-environment node */
import { once } from 'node:events';
import { createServer } from 'node:http';
import { startCloud } from './testing';

test('Metro serves the app on the origin of the API and its pages, and may start later', async () => {
  const metro = createServer((request, response) => response.end(`Metro: ${request.url}`));
  await once(metro.listen(0, 'localhost'), 'listening');
  const cloud = await startCloud({ metroPort: Object(metro.address()).port });
  const get = (path: string) => fetch(cloud.origin + path);
  try {
    for (const path of ['/screens', '/auth/screens/ChatbotScreen.bundle?platform=web'])
      expect(await (await get(path)).text()).toBe(`Metro: ${path}`);
    expect(await (await get('/surveys')).text()).toContain('<title>Survey');
    expect((await get('/v1/accounts')).status).toBe(401);

    metro.close().closeAllConnections();
    expect((await get('/')).headers.get('Refresh')).toBe('1');
  } finally {
    metro.close();
    await cloud.close();
  }
});
