import { useEffect, useState } from 'react';
import { createTaskQueue } from '@/core/async';
import { setItemAsyncStorage } from '@/core/storage';
import { getAuthUserId } from '@/core/store';
import { storage } from '@/platform/device/storage';
import { extractKind, isCodeEqual } from '../model/fhirResources';
import type { Coding } from '../model/types';
import type { TrackerValuesChange } from '../sync/events';
import { useTrackTileService } from '../sync/serviceContext';

type RecentValue = {
  /** In the stored unit. */
  value: number;
  code: Coding;
  /** The list is stored per device, so it is filtered by user. */
  userId?: string;
};

const limit = 5;

/** Each change reads the stored list, and must find the one before it there. */
const inTurn = createTaskQueue();

function isRecentValue(entry: unknown): entry is RecentValue {
  const { value, code } = Object(entry);
  return Number.isFinite(value) && typeof code === 'object' && code !== null;
}

async function readRecent(key: string): Promise<RecentValue[]> {
  try {
    const stored: unknown = JSON.parse((await storage.getItem(key)) ?? '[]');
    return Array.isArray(stored) ? stored.filter(isRecentValue) : [];
  } catch {
    // Recent values are only a convenience, and the next value starts a new list.
    return [];
  }
}

const isSame = (a: RecentValue, b: RecentValue) => isCodeEqual(a.code, b.code) && a.userId === b.userId;

/** Newest first, each kind once with its latest amount. */
function addRecent(recent: RecentValue[], changes: TrackerValuesChange[], userId?: string) {
  const added = changes.flatMap(({ tracker, drop, saveToRecent = true }): RecentValue[] => {
    const kind = extractKind(tracker.code.coding);
    if (drop || !saveToRecent || !kind || !tracker.value) return [];
    const { code, system, display } = kind;
    return [{ value: tracker.value, code: { code, system, display }, userId }];
  });
  const all = [...added, ...recent];
  return all.filter((entry, index) => all.findIndex((other) => isSame(other, entry)) === index).slice(0, limit);
}

/** The kinds that the user most recently recorded for a metric, for adding them again. */
export function useRecentCodedValues(metricId: string) {
  const { notifier } = useTrackTileService();
  const [recent, setRecent] = useState<RecentValue[]>([]);
  useEffect(() => {
    const key = `@norvale/track-tile/recent-values/${metricId}`;
    const userId = getAuthUserId() || undefined;
    const show = (values: RecentValue[]) => setRecent(values.filter((value) => value.userId === userId));
    void readRecent(key).then(show);
    return notifier.addListener('valuesChanged', (changes) =>
      inTurn(async () => {
        const next = addRecent(
          await readRecent(key),
          changes.filter((change) => change.metricId === metricId),
          userId,
        );
        show(next);
        await setItemAsyncStorage(key, JSON.stringify(next));
      }),
    );
  }, [notifier, metricId]);
  return recent;
}
