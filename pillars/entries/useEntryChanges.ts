import { useApolloClient } from '@apollo/client/react';
import { isToday } from 'date-fns/isToday';
import { Analytics, Events } from '@/core/analytics';
import { type KWError, presentKWError } from '@/core/errors';
import { localISOString } from '@/core/format';
import type { PillarTypes } from '@/graphql/coding';
import { incrementOvraPoints } from '@/health';
import { notifyEntriesChanged } from '@/track-tile';
import { celebrateDailyTarget } from '../daily-target/celebrateDailyTarget';
import { useValidationMethods } from '../limits/validation';

/** A pillar's daily target and maximum. Amounts are in the pillar's own unit: minutes or servings. */
export type DayRules = {
  pillar: PillarTypes;
  target: number;
  maximum: number;
  /** The maximum in words, such as "8 hours". */
  maxWarning: () => string;
  toastKey: string;
  creationError: (failure: unknown) => KWError;
  updateError: (failure: unknown) => KWError;
  /** The properties of analytics events. */
  tracking: { 'Pillar Name': string };
};

type Change = {
  /** By how much the day's total changes. */
  amount: number;
  /** When the entry counts. */
  date: Date;
  /** The day's total after the change. */
  total: number;
};

/** Adds, changes and deletes entries together with their points, and alerts the user to failures. */
export function useEntryChanges(rules: DayRules) {
  const { pillar, target, maximum, maxWarning, toastKey, creationError, updateError, tracking } = rules;
  const client = useApolloClient();
  const { notGreaterThan } = useValidationMethods();
  const addPoints = (amount: number, date: Date) => incrementOvraPoints(amount, pillar, client, localISOString(date));

  /** Resolves with the saved entry, or with undefined if it couldn't be saved. */
  async function add<Entry>({ amount, date, total }: Change, create: () => Promise<Entry>) {
    if (isToday(date) && total >= target) void celebrateDailyTarget(toastKey);
    if (!notGreaterThan(total, maximum, maxWarning())) return undefined;
    const undoPoints = addPoints(amount, date);
    try {
      const created = await create();
      void Analytics.track(Events.pillar.itemAdded, tracking);
      return created;
    } catch (failure) {
      undoPoints();
      void presentKWError(creationError(failure));
      return undefined;
    }
  }

  /** Resolves with whether the entry was changed. After a failure it waits until the user has closed the alert. */
  async function change({ amount, date, total }: Change, save: () => Promise<unknown>) {
    if (!notGreaterThan(total, maximum, maxWarning())) return false;
    try {
      await save();
    } catch (failure) {
      await presentKWError(updateError(failure));
      return false;
    }
    addPoints(amount, date);
    notifyEntriesChanged();
    void Analytics.track(Events.pillar.itemEdited, tracking);
    return true;
  }

  /** `deleteEntry` resolves with whether it worked. */
  async function remove(amount: number, date: Date, deleteEntry: () => Promise<boolean>) {
    const undoPoints = addPoints(-amount, date);
    if (await deleteEntry()) notifyEntriesChanged();
    else undoPoints();
  }

  return { add, change, remove };
}
