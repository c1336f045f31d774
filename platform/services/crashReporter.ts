/*
 * Builds a report from a failure, lets the caller add to it, and hands it to `recordCall` with the
 * other calls.
 */
import { recordCall } from './serviceCalls';

type Metadata = Record<string, Record<string, unknown>>;

export class CrashReport {
  context?: string;
  /** Reports with the same hash are grouped together. */
  groupingHash?: string;
  metadata: Metadata = {};

  constructor(readonly failure: { name: string; message: string; stack?: string }) {}

  addMetadata(section: string, values: Record<string, unknown>): void;
  addMetadata(section: string, key: string, value: unknown): void;
  /**
   * Merges into the section instead of replacing it: adding `{ a: 1 }` and then `'b', 2` gives `{
   * a: 1, b: 2 }`. For a repeated key the later value wins.
   */
  addMetadata(section: string, values: Record<string, unknown> | string, value?: unknown) {
    const added = typeof values === 'string' ? { [values]: value } : values;
    this.metadata[section] = { ...this.metadata[section], ...added };
  }
}

export const crashReporter = {
  start: (metadata: Metadata) => recordCall('crashReporter', 'start', metadata),
  setUser: (userId: string) => recordCall('crashReporter', 'setUser', userId),
  leaveBreadcrumb: (message: string, metadata: Record<string, unknown> = {}, type?: string) =>
    recordCall('crashReporter', 'leaveBreadcrumb', message, metadata, type),
  /** The callback can add to the report before it is sent. */
  notify(failure: CrashReport['failure'], onReport?: (report: CrashReport) => void) {
    const report = new CrashReport(failure);
    // Runs synchronously, so what an async callback adds after its first `await` comes after the
    // report has been recorded.
    onReport?.(report);
    recordCall('crashReporter', 'notify', report);
  },
};
