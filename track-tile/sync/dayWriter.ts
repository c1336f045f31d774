import { parseISO } from 'date-fns/parseISO';
import { beforeLastMoment, createTaskQueue, holdLogOut, isLastMoment, within } from '@/core/async';
import { getDayISOString } from '@/core/format';
import { entryCreator } from '@/graphql/writes';
import { type ValueInput, type Write, writeForValue } from '../model/dayChanges';
import type { DaysOfValues } from '../model/dayValues';
import { extractKind, isCodeEqual, toFhirResource } from '../model/fhirResources';
import { metricKey, type TrackerRecord, type TrackerValueRecord, type TrackerValuesContext } from '../model/types';
import { inStoredUnit } from '../model/units';
import type { TrackerValuesChange } from './events';
import type { TrackTileService } from './trackTileService';

export type DayOfTracker = {
  service: TrackTileService;
  tracker: TrackerRecord;
  valuesContext: TrackerValuesContext;
  day: Date;
};

/** Milliseconds for finding out whether the server has stored a failed write after all. */
const confirmationTime = 3000;

const createValue = entryCreator<TrackerValueRecord>();

/** Reads and writes one tracker's values for one day, in the stored unit, and emits an event for each change. */
export function createDayWriter({ service, tracker: shownTracker, valuesContext, day }: DayOfTracker) {
  const tracker = inStoredUnit(shownTracker);
  const metricId = metricKey(tracker);
  const days = service.valuesOf(valuesContext);
  const date = getDayISOString(day);
  // Two saves that both started from an empty day would each create a value.
  const inTurn = createTaskQueue();

  const valuesIn = (known: DaysOfValues) => known[date] && (known[date][metricId] ?? []);

  /** What this device knows of the day's values. Undefined before the day has loaded. */
  const knownValues = () => valuesIn(days.getValues());

  /** False if another device may have changed the values. */
  const isCurrent = () => days.isCurrent([date]);

  const load = () => days.load([date], { isFresh: true });

  async function loadAgain() {
    days.expire([date]);
    await load();
    return knownValues() ?? [];
  }

  /** Loads the day after a failed write, which the server may have stored all the same. */
  async function checkFailure() {
    const loading = days.load([date]).catch(() => undefined);
    await within(confirmationTime, loading);
  }

  /** Returns the value that was saved or deleted. */
  async function send(write: Write): Promise<TrackerValueRecord> {
    if ('drop' in write) {
      const isDeleted = await service.deleteTrackerResource(valuesContext, tracker.resourceType, write.drop.id);
      if (!isDeleted) throw new Error('Could not delete the value');
      return write.drop;
    }
    const { kind, createDate = date === getDayISOString() ? new Date() : parseISO(date), ...value } = write.save;
    const resource = toFhirResource(
      tracker.resourceType,
      { ...service, ...value, tracker, createDate },
      kind && extractKind([kind]),
    );
    return service.upsertTrackerResource(valuesContext, resource);
  }

  /** Informs the hosts of stored writes, each with the value that it saved or deleted. */
  function announce(stored: Map<Write, TrackerValueRecord>, saveToRecent = true) {
    const changes = [...stored].map(([write, value]): TrackerValuesChange => {
      return { valuesContext, metricId, tracker: value, saveToRecent, ...('drop' in write && { drop: true }) };
    });
    if (changes.length > 0) service.notifier.emit('valuesChanged', changes);
    return changes;
  }

  /** Sends the planned write. Resolves once the server has what the plan wants, also if only the response was lost. */
  async function carryOut(plan: (values: TrackerValueRecord[]) => Write | undefined) {
    await beforeLastMoment(load);
    const write = plan(knownValues() ?? []);
    if (!write) return [];
    const stored = await send(write).catch(async (failure) => {
      await checkFailure();
      const value = 'drop' in write ? write.drop : knownValues()?.find(({ id }) => id === write.save.id);
      if (!value || !isCurrent() || plan(knownValues() ?? [])) throw failure;
      return value;
    });
    return announce(new Map([[write, stored]]));
  }

  return {
    tracker,
    inTurn,
    knownValues,
    isCurrent,
    load,
    loadAgain,
    checkFailure,
    send,
    announce,

    /** Calls back with the day's values before each load. Undefined if it's the first one. */
    onLoad: (listener: (before: TrackerValueRecord[] | undefined) => void) =>
      days.onLoad((before) => listener(valuesIn(before))),

    /** A new value doesn't depend on any other, so it skips the queue. */
    async addValue(value: ValueInput) {
      await beforeLastMoment(load);
      const write = { save: value };
      const create = () => send(write);
      const stored = isLastMoment()
        ? await create()
        : await createValue({
            draft: [service.datastoreSettings, service.patientId, metricId, date, value],
            known: knownValues(),
            reload: loadAgain,
            isSame: (entry) => entry.value === value.value && isCodeEqual(entry.code.coding[0], value.kind),
            send: create,
          });
      return announce(new Map([[write, stored]]), false);
    },

    async replaceValue(value: ValueInput) {
      const [change] = await holdLogOut(inTurn(() => carryOut((values) => writeForValue(values, value))));
      return change?.tracker ?? knownValues()?.find(({ id }) => id === value.id);
    },

    async deleteValue({ id }: TrackerValueRecord) {
      // An earlier attempt whose response was lost may have deleted it already.
      const deletion = (values: TrackerValueRecord[]) => {
        const drop = values.find((value) => value.id === id);
        return drop && { drop };
      };
      await holdLogOut(inTurn(() => carryOut(deletion)));
    },
  };
}
