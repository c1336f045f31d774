/*
 * Keeps a short list of recently used procedures on the device for each key. Adding one reads the
 * list, puts the procedure at the front and writes the whole list back. What comes from storage is
 * checked field by field before use, and a failed read is reported and counts as an empty list.
 */
import { errorClient } from '@/core/monitoring';
import { asNumber, asString, listOf, objectOf } from '@/core/shared/readers';
import { setItemAsyncStorage } from '@/core/storage';
import type { CodeDisplay } from '@/health';
import { storage } from '@/platform/device/storage';

/**
 * The strings are the keys in storage, so changing one would leave the lists that users have saved
 * unread.
 */
export const RecentProcedureKeys = {
  activity: 'recent-activity-key',
  mindful: 'recent-mindful-key',
} as const;
/**
 * A type may share a constant's name. This one is the union of the two strings, which needs the
 * `as const` above.
 */
export type RecentProcedureKeys = (typeof RecentProcedureKeys)[keyof typeof RecentProcedureKeys];

export type RecentProcedure = {
  procedure: CodeDisplay;
  /** In seconds. */
  duration: number;
};

const limit = 10;

const readFields = objectOf({ procedure: objectOf({ code: asString, display: asString }), duration: asNumber });

const readProcedures = listOf((value): RecentProcedure | undefined => {
  // The two defaults keep the destructuring from throwing when the value or its procedure is
  // missing.
  const { procedure: { code, display } = {}, duration } = readFields(value) ?? {};
  // Only `undefined` rejects an entry, so a duration of 0 passes this check.
  if (code === undefined || display === undefined || duration === undefined) return undefined;
  return { procedure: { code, display }, duration };
});

/** The user's recent types with their durations, newest first. Unreadable ones are lost, since they only save taps. */
export async function getRecentProcedures(key: RecentProcedureKeys): Promise<RecentProcedure[]> {
  try {
    return readProcedures(JSON.parse((await storage.getItem(key)) ?? '[]')) ?? [];
  } catch (failure) {
    errorClient.notify(failure);
    return [];
  }
}

/**
 * An entry with the same code is replaced along with its old duration. With ten saved, a known
 * code leaves nine others and makes ten again; a new one makes eleven, and the oldest drops out.
 * Returns the list as written, so the caller needn't read it again.
 */
export async function addToRecentProcedures(procedure: CodeDisplay, duration: number, key: RecentProcedureKeys) {
  const others = (await getRecentProcedures(key)).filter((recent) => recent.procedure.code !== procedure.code);
  const recents = [{ procedure, duration }, ...others].slice(0, limit);
  await setItemAsyncStorage(key, JSON.stringify(recents));
  return recents;
}
