import { join } from 'node:path';
import { type Rows, type Seed, tableNames } from '../rows';
import { type Changes, DataFile } from './dataFile';
import { Table, type Tables } from './table';
import { type Uploads, uploadsInMemory, uploadsOnDisk } from './uploads';

export type Store = Tables & {
  uploads: Uploads;
  /** True if there was no data file yet. */
  isNew: boolean;
  /**
   * Saves all changes or, if that fails, takes them back. Call it right after a request's changes, without waiting for
   * anything in between: otherwise they could be mixed with those of another request.
   */
  save(): void;
  /** Takes back the changes since the last save. */
  undo(): void;
};

/** The data file is rewritten when it has doubled, but not before it has grown by this many bytes. */
const minGrowth = 1_000_000;

/** Without a folder the data stays in memory only. */
export function openStore(seed: () => Seed, folder?: string): Store {
  const uploads = folder ? uploadsOnDisk(join(folder, 'uploads')) : uploadsInMemory();
  const file = folder ? new DataFile(folder) : undefined;
  const saved = file?.saved ?? [];
  const isSaved = (name: keyof Rows) => saved.some((changes) => changes[name]);
  // A table that an older file doesn't have starts with its seed.
  const first = tableNames.every(isSaved) ? {} : seed();

  function openTable<Name extends keyof Rows>(name: Name) {
    const table = new Table<Rows[Name]>();
    for (const changes of saved) table.load(changes[name] ?? []);
    if (!isSaved(name)) for (const row of first[name] ?? []) table.put(row);
    return table;
  }
  const tables = Object.fromEntries(tableNames.map((name) => [name, openTable(name)])) as Tables;

  const changesOf = (name: keyof Rows) => {
    const changes = tables[name].changes();
    return changes.length > 0 ? [[name, changes]] : [];
  };
  /** Ends the changes since the last save, and deletes the uploads that have no row then. */
  function endChanges(end: (name: keyof Rows) => boolean) {
    const files = tables.files.changes().map((file) => (typeof file === 'string' ? file : file.id));
    const ended = tableNames.filter(end);
    for (const id of files) if (!tables.files.get(id)) uploads.remove(id);
    return ended.length > 0;
  }
  const settle = () => endChanges((name) => tables[name].settle());
  // A session that isn't saved only means another sign-in after a restart, so signing in works even on a full disk.
  const undo = () => endChanges((name) => tables[name].undo(name === 'sessions'));

  // At the start too, which removes from the earlier lines what users have deleted.
  let rewriteAt = 0;
  function rewrite(file: DataFile) {
    file.rewrite(tables);
    rewriteAt = file.size + Math.max(file.size, minGrowth);
  }
  function rewriteIfLong(file: DataFile) {
    if (file.size < rewriteAt) return;
    try {
      rewrite(file);
    } catch (error) {
      // Everything is saved in the longer file, so this can wait.
      console.error(error instanceof Error ? error.message : error);
      rewriteAt = file.size + minGrowth;
    }
  }

  function save() {
    const changes: Changes = Object.fromEntries(tableNames.flatMap(changesOf));
    if (file && Object.keys(changes).length > 0) {
      try {
        if (file.canAppend) file.append(changes);
        else rewrite(file);
      } catch (error) {
        if (undo()) throw error;
        return;
      }
    }
    settle();
    // The earlier lines still hold the data of a deleted account.
    if (changes.people?.some((change) => typeof change === 'string')) rewriteAt = 0;
    if (file) rewriteIfLong(file);
  }

  return { ...tables, uploads, isNew: saved.length === 0, save, undo };
}
