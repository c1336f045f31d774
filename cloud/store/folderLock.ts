import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, realpathSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { onDisk, StorageError } from './disk';

/** Below the ports that systems give to outgoing connections. */
const firstPort = 20_000;
const portCount = 12_000;

export const lockPort = (path: string) =>
  firstPort + (createHash('sha256').update(path).digest().readUInt32BE() % portCount);

/**
 * Keeps a data folder to one server, and resolves with a function that releases it. The lock is a port that follows
 * from the folder's path, because every system frees a port when its process dies. A lock file would remain after a
 * crash, and the process id in it may by then belong to another program.
 */
export async function lockFolder(folder: string) {
  const path = onDisk(folder, () => {
    mkdirSync(folder, { recursive: true, mode: 0o700 });
    return realpathSync.native(folder);
  });
  const port = lockPort(path);
  const lock = createServer((socket) => socket.on('error', () => {}).end(`${process.pid} ${path}`)).unref();
  try {
    await once(lock.listen(port, '127.0.0.1'), 'listening');
  } catch {
    const [pid, usedPath] = (await greetingOf(port)).split(/ (.*)/s);
    if (usedPath === path)
      throw new StorageError(
        `Another server (process ${pid}) uses the data folder ${path}. Stop it, or give this one a folder and a port of its own: CLOUD_DATA=data/second PORT=4001`,
      );
    // An unrelated program uses the port, or the system reserves it. That must not prevent the start. Without the lock,
    // a server still stops writing when it finds that another one has changed the file.
  }
  return () => new Promise((resolve) => lock.close(resolve));
}

/** What the program on this port sends first. Most wait for a request instead. */
async function greetingOf(port: number) {
  const socket = connect(port, '127.0.0.1');
  try {
    const [greeting] = await once(socket, 'data', { signal: AbortSignal.timeout(3000) });
    return String(greeting);
  } catch {
    return '';
  } finally {
    socket.destroy();
  }
}
