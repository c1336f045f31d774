import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, realpathSync } from 'node:fs';
import { createServer } from 'node:net';
import { onDisk, StorageError } from './disk';

/** Below the ports that systems give to outgoing connections. */
const firstPort = 20_000;
const portCount = 12_000;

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
  const port = firstPort + (createHash('sha256').update(path).digest().readUInt32BE() % portCount);
  const lock = createServer((socket) => socket.destroy()).unref();
  try {
    await once(lock.listen(port, '127.0.0.1'), 'listening');
  } catch (error) {
    if (Object(error).code !== 'EADDRINUSE') throw error;
    throw new StorageError(
      `Another server uses the data folder ${path} (and holds port ${port} meanwhile). Stop it, or give this one a folder and a port of its own: CLOUD_DATA=data/second PORT=4001`,
    );
  }
  return () => new Promise((resolve) => lock.close(resolve));
}
