import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { createFile, onDisk } from './disk';

/** Uploaded files, by the id of their row in the table `files`. */
export type Uploads = {
  write(id: string, bytes: Uint8Array): void;
  read(id: string): Uint8Array | undefined;
  remove(id: string): void;
};

export function uploadsInMemory(): Uploads {
  const files = new Map<string, Uint8Array>();
  return { write: (id, bytes) => files.set(id, bytes), read: (id) => files.get(id), remove: (id) => files.delete(id) };
}

/** The server generates the ids, so they are safe as file names. */
export function uploadsOnDisk(folder: string): Uploads {
  onDisk(folder, () => mkdirSync(folder, { recursive: true, mode: 0o700 }));
  return {
    write: (id, bytes) => onDisk(folder, () => createFile(join(folder, id), bytes)),
    read: (id) => readFileSync(join(folder, id)),
    remove: (id) => rmSync(join(folder, id), { force: true }),
  };
}
