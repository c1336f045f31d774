import { createServer } from 'node:http';

/**
 * Reserves one port for a whole test file, so that the API's origin is known before any local server runs and no other
 * process can take it between two tests. The running test's server attaches itself as a second listener.
 */
export const apiServer = createServer((_, response) => {
  // The end of one test would close a keep-alive connection just as the next test reuses it.
  response.setHeader('Connection', 'close');
  if (apiServer.listenerCount('request') === 1) response.destroy();
});
