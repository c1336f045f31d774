import {
  closeSync,
  existsSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { type Rows, type Seed, tableNames } from './rows';

/** Replace rows instead of mutating them: that is how the store detects changes to save. */
class Table<Row extends { id: string }> {
  private readonly rows: Map<string, Row>;

  constructor(
    rows: readonly Row[],
    private readonly onChange: () => void,
  ) {
    this.rows = new Map(rows.map((row) => [row.id, row]));
  }

  get(id: string | null | undefined): Row | undefined {
    return id ? this.rows.get(id) : undefined;
  }

  all(): Row[] {
    return [...this.rows.values()];
  }

  where(fields: Partial<Row>): Row[] {
    const wanted = Object.entries(fields);
    return this.all().filter((row) => wanted.every(([name, value]) => row[name as keyof Row] === value));
  }

  put(row: Row): Row {
    this.rows.set(row.id, row);
    this.onChange();
    return row;
  }

  remove(id: string): boolean {
    const removed = this.rows.delete(id);
    if (removed) this.onChange();
    return removed;
  }

  toJSON(): Row[] {
    return this.all();
  }
}

export type Tables = { [Name in keyof Rows]: Table<Rows[Name]> };
export type Store = Tables & {
  /** Uploaded files, stored next to the tables. */
  uploads: {
    write(id: string, bytes: Uint8Array): void;
    read(id: string): Uint8Array | undefined;
    remove(id: string): void;
  };
  /** True if there was no data file yet. */
  isNew: boolean;
  /** Writes the data if it has changed. Without a folder it stays in memory only. */
  save(): void;
};

/** Increment the number when a change to the rows makes older files incompatible. The old file is left in place. */
const fileName = 'cloud-4.json';

export function openStore(seed: () => Seed, folder?: string): Store {
  let changed = false;
  const file = folder ? openDataFile(folder) : undefined;
  const saved = file?.saved;
  // A table that an older file doesn't have starts with its seed.
  const first = tableNames.every((name) => saved?.[name]) ? {} : seed();
  const table = <Name extends keyof Rows>(name: Name) =>
    new Table<Rows[Name]>(saved?.[name] ?? first[name] ?? [], () => {
      changed = true;
    });
  const tables = Object.fromEntries(tableNames.map((name) => [name, table(name)])) as Tables;
  const save = () => {
    if (!changed) return;
    file?.write(JSON.stringify(tables));
    changed = false;
  };
  changed = !saved;
  return {
    ...tables,
    uploads: folder ? uploadsOnDisk(join(folder, 'uploads')) : uploadsInMemory(),
    isNew: !saved,
    save,
  };
}

function uploadsInMemory(): Store['uploads'] {
  const files = new Map<string, Uint8Array>();
  return { write: (id, bytes) => files.set(id, bytes), read: (id) => files.get(id), remove: (id) => files.delete(id) };
}

/** The server generates the ids, so they are safe as file names. */
function uploadsOnDisk(folder: string): Store['uploads'] {
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  return {
    write: (id, bytes) => writeToDisk(join(folder, id), bytes),
    read: (id) => readFileSync(join(folder, id)),
    remove: (id) => rmSync(join(folder, id), { force: true }),
  };
}

/** Its message names the file and says what to do. */
export class DataFileError extends Error {}

function openDataFile(folder: string) {
  const file = join(folder, fileName);
  const read = () => (existsSync(file) ? readFileSync(file, 'utf8') : undefined);
  // Compared by content: a backup tool or `touch` changes the file's time and nothing else.
  let known = read();
  return {
    saved: known === undefined ? undefined : parseTables(file, known),
    /** Writes a temporary file and renames it, so that a crash never leaves a partly written data file. */
    write(text: string) {
      if (read() !== known) {
        throw new DataFileError(
          `${file} was changed or removed while the server ran, so nothing is written to it. Restart the server. If two servers run, give each its own data folder (CLOUD_DATA).`,
        );
      }
      mkdirSync(folder, { recursive: true, mode: 0o700 });
      writeToDisk(`${file}.new`, text);
      renameSync(`${file}.new`, file);
      known = text;
    },
  };
}

function parseTables(file: string, text: string): Seed {
  const damaged = () =>
    new DataFileError(`${file} is damaged. Restore it from a backup, or delete it to start again with the demo data.`);
  let tables: Seed | null;
  try {
    tables = JSON.parse(text);
  } catch {
    throw damaged();
  }
  const isTable = (rows: unknown) => Array.isArray(rows) && rows.every((row) => typeof row?.id === 'string');
  if (!tables?.people || !Object.values(tables).every(isTable)) throw damaged();
  return tables;
}

/** Returns only after fsync, so the content survives a power loss. */
function writeToDisk(file: string, content: string | Uint8Array) {
  const descriptor = openSync(file, 'w', 0o600);
  try {
    writeFileSync(descriptor, content);
    fsyncSync(descriptor);
  } finally {
    closeSync(descriptor);
  }
}
