import type { Rows } from '../rows';

/** Replace rows instead of mutating them: that is how the store detects changes to save. */
export class Table<Row extends { id: string }> {
  /** A removed row keeps its place until that is saved, so that it can be restored there. */
  private readonly rows = new Map<string, Row | undefined>();
  /** The rows that have changed since the last save, as they were before. */
  private readonly saved = new Map<string, Row | undefined>();

  get(id: string | null | undefined): Row | undefined {
    return id ? this.rows.get(id) : undefined;
  }

  all(): Row[] {
    return [...this.rows.values()].filter((row) => row !== undefined);
  }

  where(fields: Partial<Row>): Row[] {
    const wanted = Object.entries(fields);
    return this.all().filter((row) => wanted.every(([name, value]) => row[name as keyof Row] === value));
  }

  put(row: Row): Row {
    this.change(row.id, row);
    return row;
  }

  remove(id: string): boolean {
    const exists = this.rows.get(id) !== undefined;
    if (exists) this.change(id, undefined);
    return exists;
  }

  private change(id: string, row: Row | undefined) {
    if (!this.saved.has(id)) this.saved.set(id, this.rows.get(id));
    this.rows.set(id, row);
  }

  /** Changed rows, and the ids of removed ones. */
  changes(): (Row | string)[] {
    return [...this.saved.keys()].map((id) => this.rows.get(id) ?? id);
  }

  /** Applies saved changes. */
  load(changes: readonly (Row | string)[]) {
    for (const change of changes) {
      if (typeof change === 'string') this.rows.delete(change);
      else this.rows.set(change.id, change);
    }
  }

  /** Call it when the changes are saved. Returns whether there were any. */
  settle(): boolean {
    const changes = this.changes();
    this.load(changes);
    this.saved.clear();
    return changes.length > 0;
  }

  /** Takes back the changes since the last save, except for new rows if `keepsNew`. Returns whether there were any. */
  undo(keepsNew = false): boolean {
    const undone = [...this.saved].filter(([, row]) => row !== undefined || !keepsNew);
    for (const [id, row] of undone) {
      if (row) this.rows.set(id, row);
      else this.rows.delete(id);
      this.saved.delete(id);
    }
    return undone.length > 0;
  }

  toJSON(): Row[] {
    return this.all();
  }
}

export type Tables = { [Name in keyof Rows]: Table<Rows[Name]> };
