import { useCallback, useEffect, useRef } from 'react';
import { showSnackbar } from '@/common/toast';
import { t } from '@/core/i18n';
import { requestOwner } from '@/core/session';
import { currentAppState } from '@/platform/device/appState';
import { storage } from '@/platform/device/storage';
import { report } from '../logger';
import { backfillStart } from '../periods';
import { backfillAnchors } from './anchors';
import { type SyncTarget, syncHealthKitChanges } from './syncHealthKitChanges';

/** Posts Apple Health's history. Resolves with whether there was any, and never rejects. */
export type BackfillHealthData = (start?: Date) => Promise<boolean>;

/** Holds the start of a patient's backfill until it has finished, so that it survives a failure or a restart. */
const startKey = (patientId: string) => `${patientId}:backfill-start-date`;

const reportFailure = report('Backfill failed');

type Options = {
  target?: SyncTarget;
  patientId?: string;
  /** The user has disconnected Apple Health. That ends an unfinished backfill for good. */
  isTurnedOff: boolean;
  isActive: boolean;
};

export function useBackfill({ target, patientId, isTurnedOff, isActive }: Options): BackfillHealthData {
  const isRunning = useRef(false);

  useEffect(() => {
    if (isTurnedOff && patientId) storage.removeItem(startKey(patientId)).catch(reportFailure);
  }, [isTurnedOff, patientId]);

  const backfill = useCallback(
    async (start = backfillStart(), user = requestOwner()) => {
      if (!target || isRunning.current) return false;
      isRunning.current = true;
      const isInForeground = currentAppState() === 'active';
      const key = startKey(target.patientId);
      let hasChanged = false;
      try {
        await storage.setItem(key, start.toISOString());
        hasChanged = await syncHealthKitChanges(target, backfillAnchors, start.toISOString(), user);
        await storage.removeItem(key);
        if (hasChanged && isInForeground) showSnackbar(t('Historical Apple Health data synced successfully'));
      } catch (failure) {
        reportFailure(failure);
      }
      isRunning.current = false;
      return hasChanged;
    },
    [target],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: leaving or entering the foreground tries again
  useEffect(() => {
    if (!target || isRunning.current) return;
    const user = requestOwner();
    storage
      .getItem(startKey(target.patientId))
      .then((stored) => (stored ? backfill(readStart(stored), user) : false))
      .catch(reportFailure);
  }, [target, backfill, isActive]);

  return backfill;
}

/** An unreadable start would fail at every attempt, so it is replaced by the default. */
const readStart = (stored: string) => (Number.isNaN(Date.parse(stored)) ? backfillStart() : new Date(stored));
