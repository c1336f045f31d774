/*
 * Remembers the latest activities and mindful entries with their durations, in one stored list per
 * key. Stored values pass through a validator before use. Adding a code that is already listed
 * replaces its entry, so the newest duration wins.
 */
import { asNumber, asString, objectOf } from '@/core/validation/untrustedData';
import type { CodeDisplay } from '@/health';
import { recentList } from './recentList';

export const RecentProcedureKeys = {
  activity: 'recent-activity-key',
  mindful: 'recent-mindful-key',
} as const;
export type RecentProcedureKeys = (typeof RecentProcedureKeys)[keyof typeof RecentProcedureKeys];

export type RecentProcedure = {
  procedure: CodeDisplay;
  /** In seconds. */
  duration: number;
};

const readFields = objectOf({ procedure: objectOf({ code: asString, display: asString }), duration: asNumber });

/**
 * Returns undefined unless code, display and duration are all readable. The `{}` fallbacks keep
 * the destructuring from throwing on a missing object.
 */
function readProcedure(value: unknown): RecentProcedure | undefined {
  const { procedure: { code, display } = {}, duration } = readFields(value) ?? {};
  if (code === undefined || display === undefined || duration === undefined) return undefined;
  return { procedure: { code, display }, duration };
}

/**
 * Each call builds a new list object, but they all share the module-wide queue in `recentList`, so
 * simultaneous adds still run in turn.
 */
const procedures = (key: RecentProcedureKeys) => recentList(key, readProcedure, ({ procedure }) => procedure.code);

export const getRecentProcedures = (key: RecentProcedureKeys) => procedures(key).get();

export const addToRecentProcedures = (procedure: CodeDisplay, duration: number, key: RecentProcedureKeys) =>
  procedures(key).add({ procedure, duration });
