import { closeSync, fsyncSync, openSync, rmSync, writeFileSync } from 'node:fs';

/** Its message names the file or folder and says what to do. */
export class StorageError extends Error {}

const noAccess = 'Give your user the right to read and write it';
const advice: Record<string, string> = {
  EACCES: noAccess,
  EPERM: noAccess,
  EROFS: noAccess,
  EISDIR: 'It is a folder where a file belongs: move it away',
  EEXIST: 'It is a file where a folder belongs: move it away',
  ENOTDIR: 'Part of its path is a file: move that away',
  ENOSPC: 'The disk is full: free some space',
  EDQUOT: 'Your share of the disk is full: free some space',
};

/** Runs a file operation whose failure tells the user what to do about the path. */
export function onDisk<Result>(path: string, run: () => Result): Result {
  try {
    return run();
  } catch (error) {
    const { code } = Object(error);
    if (!code) throw error;
    const { [code]: todo = 'Check the disk' } = advice;
    throw new StorageError(`${path} can't be used (${code}). ${todo}, or set CLOUD_DATA to another folder.`);
  }
}

/** Returns only after fsync, so the content survives a power loss. */
export function writeDurably(file: string, content: Uint8Array, flag: 'w' | 'a' = 'w') {
  const descriptor = openSync(file, flag, 0o600);
  try {
    writeFileSync(descriptor, content);
    fsyncSync(descriptor);
  } finally {
    closeSync(descriptor);
  }
}

/** Leaves no part of the file when it fails, which would keep a full disk full. */
export function createFile(file: string, content: Uint8Array) {
  try {
    writeDurably(file, content);
  } catch (error) {
    rmSync(file, { force: true });
    throw error;
  }
}
