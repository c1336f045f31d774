/** @jest-environment node */
import { once } from 'node:events';
import { createServer, request } from 'node:http';
import { startCloud } from './testing';

test('Metro serves the app on the origin of the API and its pages, and may start later', async () => {
  // Echoes the path, which shows both that Metro answered and that the path arrived unchanged.
  const metro = createServer((request, response) => response.end(`Metro: ${request.url}`));
  // Port 0 lets the system choose a free port, which is known only once the server listens.
  await once(metro.listen(0, 'localhost'), 'listening');
  const cloud = await startCloud({ metroPort: Object(metro.address()).port });
  const get = (path: string) => fetch(cloud.origin + path);
  try {
    for (const path of ['/screens', '/auth/screens/ChatbotScreen.bundle?platform=web'])
      expect(await (await get(path)).text()).toBe(`Metro: ${path}`);
    expect(await (await get('/surveys')).text()).toContain('<title>Survey');
    expect((await get('/v1/accounts')).status).toBe(401);

    // Closing alone would let kept-alive connections go on; cutting them makes Metro unreachable,
    // and the proxy answers with a page that reloads itself.
    metro.close().closeAllConnections();
    expect((await get('/')).headers.get('Refresh')).toBe('1');
  } finally {
    metro.close();
    await cloud.close();
  }
});

test.each([
  [{}, 101],
  [{ Origin: 'http://localhost:8081' }, 101],
  [{ Origin: 'http://evil.example' }, 403],
  [{ Host: 'evil.example' }, 403],
])('a WebSocket of live reload with %j gets %i', async (headers, status) => {
  // Stands in for Metro and accepts any upgrade, so a 403 must come from the proxy.
  const metro = createServer().on('upgrade', (_, socket) =>
    socket.end('HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\n\r\n'),
  );
  await once(metro.listen(0, 'localhost'), 'listening');
  const cloud = await startCloud({ metroPort: Object(metro.address()).port, appOrigins: ['http://localhost:8081'] });
  try {
    const sent = request(`${cloud.origin}/hot`, {
      headers: { Connection: 'Upgrade', Upgrade: 'websocket', ...headers },
    }).end();
    // Node emits `upgrade` for 101 and `response` for a refusal; both pass the response first.
    const [response] = await Promise.race([once(sent, 'upgrade'), once(sent, 'response')]);
    expect(response.statusCode).toBe(status);
  } finally {
    metro.close();
    await cloud.close();
  }
});
