import { startOfDay } from 'date-fns/startOfDay';
import { beforeLastMoment, createTaskQueue, holdLogOut, isLastMoment, within } from '@/core/async';
import { entryCreator } from '@/graphql/writes';
import { effectOf, type ValueInput, type Write, writesForValue } from '../model/dayChanges';
import { isToday, toDateKey } from '../model/days';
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

/**
 * Returns the writes that lead from the day's values on the server to the wanted ones. Empty if nothing has to change.
 */
export type Plan = (values: TrackerValueRecord[]) => Write[];

/** Milliseconds for finding out whether the server has stored a failed write after all. */
const confirmationTime = 3000;

const createValue = entryCreator<TrackerValueRecord>();

/** Reads and writes one tracker's values for one day, in the stored unit, and emits an event for each change. */
export function createDayWriter({ service, tracker: shownTracker, valuesContext, day }: DayOfTracker) {
  const tracker = inStoredUnit(shownTracker);
  const metricId = metricKey(tracker);
  const days = service.valuesOf(valuesContext);
  const key = toDateKey(day);
  // Two saves that both started from an empty day would each create a value.
  const inTurn = createTaskQueue();

  /** What this device knows of the day's values. Undefined before the day has loaded. */
  function knownValues() {
    const values = days.getValues()[key];
    return values && (values[metricId] ?? []);
  }

  /** False if another device may have changed the values. */
  const isCurrent = () => days.isCurrent([key]);

  const load = () => days.load([key], { isFresh: true });

  async function loadAgain() {
    days.expire([key]);
    await load();
    return knownValues() ?? [];
  }

  /** Loads the day after a failed write, which the server may have stored all the same. */
  async function checkFailure() {
    const loading = days.load([key]).catch(() => undefined);
    await within(confirmationTime, loading);
  }

  const changeOf = (value: TrackerValueRecord) => ({ valuesContext, metricId, tracker: value });

  async function send(write: Write): Promise<TrackerValuesChange> {
    if ('drop' in write) {
      const isDeleted = await service.deleteTrackerResource(valuesContext, tracker.resourceType, write.drop.id);
      if (!isDeleted) throw new Error('Could not delete the value');
      return { ...changeOf(write.drop), drop: true };
    }
    const { kind, createDate = isToday(day) ? new Date() : startOfDay(day), ...value } = write.save;
    const resource = toFhirResource(
      tracker.resourceType,
      { ...service, ...value, tracker, createDate },
      kind && extractKind([kind]),
    );
    return changeOf(await service.upsertTrackerResource(valuesContext, resource));
  }

  function announce(changes: TrackerValuesChange[], saveToRecent = true) {
    const announced = changes.map((change) => ({ ...change, saveToRecent }));
    if (announced.length > 0) service.notifier.emit('valuesChanged', announced);
    return announced;
  }

  /**
   * Sends the plan's writes until one fails. `missing` is the amount of those without a response. The server may have
   * stored the `doubtful` ones all the same.
   */
  async function sendAll(plan: Plan) {
    const values = knownValues() ?? [];
    const writes = plan(values);
    const changes = new Map<Write, TrackerValuesChange>();
    const failures = new Map<Write, unknown>();
    const attempt = (write: Write) =>
      send(write).then(
        (change) => changes.set(write, change),
        (failure) => failures.set(write, failure),
      );
    // The app may be closed before the first response, so send all writes in parallel.
    if (isLastMoment()) await Promise.all(writes.map(attempt));
    else for (const write of writes) if (failures.size === 0) await attempt(write);

    const amountOf = (some: Write[]) => some.reduce((sum, write) => sum + effectOf(write, values), 0);
    return {
      changes: announce([...changes.values()]),
      failure: [...failures.values()][0],
      missing: amountOf(writes.filter((write) => !changes.has(write))),
      doubtful: [...failures.keys()].map((write) => ({ write, amount: amountOf([write]) })),
    };
  }

  /** Resolves once the server has what the plan wants, also if only a response was lost. */
  async function carryOut(plan: Plan) {
    await beforeLastMoment(load);
    const { changes, failure } = await sendAll(plan);
    if (!failure) return changes;
    await checkFailure();
    if (isCurrent() && plan(knownValues() ?? []).length === 0) return changes;
    throw failure;
  }

  return {
    tracker,
    inTurn,
    knownValues,
    isCurrent,
    load,
    loadAgain,
    checkFailure,
    sendAll,
    subscribe: days.subscribe,

    /** A new value doesn't depend on any other, so it skips the queue. */
    async addValue(value: ValueInput) {
      await beforeLastMoment(load);
      const create = () => send({ save: value });
      if (isLastMoment()) return announce([await create()], false);
      const stored = await createValue({
        draft: [service.datastoreSettings, service.patientId, metricId, key, value],
        known: knownValues(),
        reload: loadAgain,
        isSame: (entry) => entry.value === value.value && isCodeEqual(entry.code.coding[0], value.kind),
        send: async () => (await create()).tracker,
      });
      return announce([changeOf(stored)], false);
    },

    async replaceValue(value: ValueInput) {
      const [change] = await holdLogOut(inTurn(() => carryOut((values) => writesForValue(values, value))));
      return change?.tracker ?? knownValues()?.find(({ id }) => id === value.id);
    },

    async deleteValue({ id }: TrackerValueRecord) {
      // An earlier attempt whose response was lost may have deleted it already.
      const plan: Plan = (values) => values.filter((value) => value.id === id).map((drop) => ({ drop }));
      await holdLogOut(inTurn(() => carryOut(plan)));
    },
  };
}
