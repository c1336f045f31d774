import { setImmediate, setTimeout } from 'node:timers/promises';
import { apiServer } from './jest/apiServer';

const openConnections = () => new Promise<number>((resolve) => apiServer.getConnections((_, count) => resolve(count)));

/**
 * Resolves once no request is open and the app has reacted to the last response, so that a test can tell that nothing
 * else happened. It counts turns of the event loop, not time, because a busy machine needs more time for each.
 *
 * Each request has a connection of its own, and so has the preflight that it may still be waiting for.
 */
export async function settled({ ignoreOpen = false } = {}) {
  let quietTurns = 0;
  const restart = () => {
    quietTurns = 0;
  };
  apiServer.on('connection', restart);
  while (quietTurns < 20) {
    await setTimeout(1);
    // After a long render, the timer fires before Node has accepted the connections that arrived during it.
    await setImmediate();
    quietTurns += 1;
    if (!ignoreOpen && (await openConnections())) restart();
  }
  apiServer.off('connection', restart);
}
