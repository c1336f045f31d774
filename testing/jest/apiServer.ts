import { createServer } from 'node:http';

/**
 * Holds one port for a whole test file, so that the API's origin is known before any stand-in runs and no other process
 * can take it between two tests. The stand-in of the running test adds itself as a second listener.
 */
export const apiServer = createServer((_, response) => {
  // A connection that is kept alive would be cut by the end of one test just when the next one reuses it.
  response.setHeader('Connection', 'close');
  if (apiServer.listenerCount('request') === 1) response.destroy();
});
