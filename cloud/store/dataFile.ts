import { existsSync, readFileSync, renameSync, statSync, truncateSync } from 'node:fs';
import { join } from 'node:path';
import type { Rows } from '../rows';
import { createFile, onDisk, StorageError, writeDurably } from './disk';
import type { Tables } from './table';

/** Changed rows and the ids of removed ones, by table. */
export type Changes = { [Name in keyof Rows]?: (Rows[Name] | string)[] };

/** Increment the number when a change to the rows makes older files incompatible. The old file is left in place. */
const fileName = 'cloud-4.json';

/**
 * The first line holds all tables as JSON, and each further line the changes of one request, so that a write costs only
 * what it changes.
 */
export class DataFile {
  /** The lines that were in the file when it was opened. */
  readonly saved: Changes[] = [];
  /** In bytes. */
  size = 0;
  /** False if there is no file yet, or one of an earlier version, which lacks the line break. */
  canAppend = false;
  private readonly path: string;

  constructor(folder: string) {
    this.path = join(folder, fileName);
    if (!existsSync(this.path)) return;
    const content = onDisk(this.path, () => readFileSync(this.path));
    const end = content.lastIndexOf('\n') + 1;
    this.canAppend = end > 0;
    this.size = end || content.length;
    this.saved = parseLines(this.path, content.toString('utf8', 0, this.size));
    // A crash has cut off what follows the last line break, so that write was never confirmed.
    if (this.size < content.length) onDisk(this.path, () => truncateSync(this.path, this.size));
  }

  append(changes: Changes) {
    this.checkUnchanged();
    const line = Buffer.from(`${JSON.stringify(changes)}\n`);
    try {
      onDisk(this.path, () => writeDurably(this.path, line, 'a'));
    } catch (error) {
      onDisk(this.path, () => truncateSync(this.path, this.size));
      throw error;
    }
    this.size += line.length;
  }

  /** Replaces the file with a single line. A crash leaves either the old file or the new one. */
  rewrite(tables: Tables) {
    this.checkUnchanged();
    const line = Buffer.from(`${JSON.stringify(tables)}\n`);
    onDisk(this.path, () => {
      createFile(`${this.path}.new`, line);
      renameSync(`${this.path}.new`, this.path);
    });
    this.size = line.length;
    this.canAppend = true;
  }

  private checkUnchanged() {
    if ((statSync(this.path, { throwIfNoEntry: false })?.size ?? 0) === this.size) return;
    throw new StorageError(
      `${this.path} was changed or removed while the server ran, so nothing is written to it. Restart the server.`,
    );
  }
}

function parseLines(path: string, text: string): Changes[] {
  return text
    .replace(/\n$/, '')
    .split('\n')
    .map((line, index) => {
      const changes = parse(line);
      if (changes && (index > 0 || changes.people)) return changes;
      throw new StorageError(
        `${path} is damaged in line ${index + 1}. Restore it from a backup, or delete it to start again with the demo data.`,
      );
    });
}

function parse(line: string): Changes | undefined {
  try {
    const changes = JSON.parse(line);
    const isTable = (rows: unknown) => Array.isArray(rows) && rows.every((row) => typeof (row?.id ?? row) === 'string');
    return Object.values(changes).every(isTable) ? changes : undefined;
  } catch {
    return undefined;
  }
}
