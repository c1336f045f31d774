/*
 * Runs the service, the day editor and the unit conversions against a simulated cloud that keeps
 * records, logs requests and can delay or fail them. Each test gets a fresh cloud; trackers are
 * looked up in its catalogue, values go in through a service or straight into the cloud, and what
 * a day holds is read back. Reading through the same service checks its own copy, while a newly
 * opened one has to ask the cloud, so several tests do both.
 */
import { waitFor } from '@testing-library/react';
import { format } from 'date-fns/format';
import { codeSystems } from '@/core/config';
import { restApiClient } from '@/core/rest';
import { type AppCloud, openCloud } from '@/testing/openCloud';
import type { AmountChange } from '../model/dayChanges';
import { dayInterval, toDateKey } from '../model/days';
import { toFhirResource } from '../model/fhirResources';
import { metricKey, type TrackerRecord } from '../model/types';
import { convertToStoreUnit, dayTotal, inStoredUnit } from '../model/units';
import { valuesContext } from '../testing/trackers';
import { type DayOfTracker, dayEditorOf } from './dayEditor';
import type { TrackerValuesChange } from './events';
import { createTrackTileService, type TrackTileService } from './trackTileService';

/**
 * The project code ends up as a tag on stored records, by which the first test finds its own.
 */
const datastoreSettings = { account: 'norvaleovra', project: 'dataset-of-everybody' };
/**
 * Months count from zero, so these are 9 to 11 March 2026, at local midnight.
 */
const monday = new Date(2026, 2, 9);
const tuesday = new Date(2026, 2, 10);
const wednesday = new Date(2026, 2, 11);

let cloud: AppCloud;
let openService: () => TrackTileService;
beforeEach(async () => {
  cloud = await openCloud();
  const project = cloud.data.projects.all()[0];
  const accountSettings = {
    account: project?.accountId ?? '',
    project: project?.id ?? '',
    includePublicTrackers: false,
  };
  // Without a third argument each service makes its own parts, so a new one knows nothing that
  // another has loaded. Tests use this as a restart or a second device.
  openService = () => createTrackTileService(restApiClient.client, { accountSettings, datastoreSettings });
});

async function trackerCalled(name: string, unit?: string): Promise<TrackerRecord> {
  const tracker = (await openService().fetchTrackers()).find((candidate) => candidate.name === name);
  if (!tracker) throw new Error(`There is no tracker ${name}`);
  return { ...tracker, unit: unit ?? tracker.unit };
}

/**
 * The default service is new and reads from the cloud. Pass the service under test to see what it
 * holds itself.
 */
async function totalOf(tracker: TrackerRecord, day: Date, service = openService()) {
  const days = await service.fetchTrackerValues(valuesContext, dayInterval(day));
  return dayTotal(days[toDateKey(day)]?.[metricKey(tracker)], tracker);
}

/**
 * Stores a further value, in the tracker's unit, next to those the day already has, whereas
 * saveDayAmount changes the day's sum.
 */
const add = (service: TrackTileService, tracker: TrackerRecord, value: number, createDate: Date) =>
  service.upsertTrackerResource(
    valuesContext,
    toFhirResource(tracker.resourceType, { ...service, tracker, value, createDate }),
  );

/** Changes the day's amount, given in the preferred unit, and waits until nothing is left to save. */
function saveDayAmount(day: DayOfTracker, amount: number, kind: AmountChange['kind'] = 'total') {
  const editor = dayEditorOf(day);
  return new Promise<void>((resolve, reject) => {
    // Subscribed before the change, so that the saved state can't be missed.
    editor.subscribe(() => editor.getState().kind === 'saved' && resolve());
    editor.changeAmount({ kind, amount: convertToStoreUnit(amount, day.tracker) }, reject);
    editor.flush();
  });
}

const TIME_FORMAT = "yyyy-MM-dd'T'HH:mm:ss.SSSxxx";
/**
 * A time on the tested Tuesday with the local offset, the form in which a period is stored:
 * local(0, 3) is three minutes past midnight.
 */
const local = (...time: [hours: number, minutes: number]) => format(new Date(2026, 2, 10, ...time), TIME_FORMAT);

// A count is stored as a quantity, a duration as a period from the start of the day: 3 minutes end
// at 00:03, 3 hours at 03:00.
test.each([
  ['Water', 'glasses', { valueQuantity: { value: 3, unit: 'glasses', code: '{glass}', system: codeSystems.ucum } }],
  ['Reading', 'minutes', { performedPeriod: { start: local(0, 0), end: local(0, 3) } }],
  ['Reading', 'hours', { performedPeriod: { start: local(0, 0), end: local(3, 0) } }],
])('3 of %s in %s: entered, stored as a health record, read back', async (name, unit, stored) => {
  const tracker = await trackerCalled(name, unit);
  const service = openService();
  await saveDayAmount({ service, tracker, valuesContext, day: tuesday }, 3);

  const records = [...cloud.data.observations.all(), ...cloud.data.procedures.all()];
  expect(records.find(({ meta }) => meta?.tag?.[0]?.code === datastoreSettings.project)).toMatchObject({
    ...stored,
    code: { coding: [{ system: tracker.system, code: metricKey(tracker), display: name }] },
  });
  // Empties the request log but not the records: the service then answers from what it saved,
  // without a request, and a new service still finds the 3.
  cloud.clear();
  expect(await totalOf(tracker, tuesday, service)).toBe(3);
  expect(cloud.requests()).toHaveLength(0);
  expect(await totalOf(tracker, tuesday)).toBe(3);
});

describe('a day with values of 3 and 4', () => {
  // From 7 to 10 the first value takes the 3 that are missing, 3 + 3 = 6. Down to 2, deleting the
  // 3 leaves 4, still too much, so the 4 is updated to 2.
  test.each([
    ['raised: the first grows', 10, [6, 4], ['UpdateObservation']],
    ['lowered: deleted until one can hold the rest', 2, [2], ['deleteObservation', 'UpdateObservation']],
    ['nothing', 0, [], ['deleteObservation', 'deleteObservation']],
    ['unchanged', 7, [3, 4], []],
  ])('%s', async (_, amount, left, operations) => {
    const tracker = await trackerCalled('Water');
    const service = openService();
    await add(service, tracker, 3, tuesday);
    await add(service, tracker, 4, tuesday);
    const announced: TrackerValuesChange[] = [];
    // Listens after both values are added, so that just the changes of the save are collected.
    const stop = service.notifier.addListener('valuesChanged', (changes) => announced.push(...changes));
    // Loads the day before the log is cleared, which keeps this read out of the expected
    // operations.
    await totalOf(tracker, tuesday, service);
    cloud.clear();

    await saveDayAmount({ service, tracker, valuesContext, day: tuesday }, amount);
    stop();
    expect(cloud.requests().flatMap((request) => request.operations)).toEqual(operations);
    expect(announced).toHaveLength(operations.length);
    for (const view of [service, openService()]) {
      const { [toDateKey(tuesday)]: day } = await view.fetchTrackerValues(valuesContext, dayInterval(tuesday));
      expect(day?.[metricKey(tracker)]?.map(({ value }) => value) ?? []).toEqual(left);
    }
  });
});

test('a save that fails halfway still emits the deletions before the failure', async () => {
  const tracker = await trackerCalled('Water');
  const service = openService();
  await add(service, tracker, 3, tuesday);
  await add(service, tracker, 4, tuesday);
  await totalOf(tracker, tuesday, service);
  const announced = jest.fn();
  const stop = service.notifier.addListener('valuesChanged', announced);
  // Going from 7 to 2 deletes the 3 and then lowers the 4. The deletion gets through, the update
  // fails, and so 4 is left, not 7 or 2.
  cloud.mode('500', { match: 'UpdateObservation' });
  await expect(saveDayAmount({ service, tracker, valuesContext, day: tuesday }, 2)).rejects.toThrow();
  stop();
  expect(announced).toHaveBeenCalledWith([expect.objectContaining({ drop: true })]);
  expect(await totalOf(tracker, tuesday, service)).toBe(4);
});

test('a duration keeps its kind and its seconds when the day grows by minutes', async () => {
  const tracker = await trackerCalled('Reading', 'minutes');
  const service = openService();
  const kind = { system: codeSystems.activity, code: '004', display: 'Novel' };
  // inStoredUnit makes the 90 count as seconds. At 5 minutes the same value must hold 300, having
  // grown by 210, and still carry the kind, which the save itself doesn't pass.
  await service.upsertTrackerResource(
    valuesContext,
    toFhirResource('Procedure', { ...service, tracker: inStoredUnit(tracker), value: 90, createDate: tuesday }, kind),
  );
  await totalOf(tracker, tuesday, service);
  await saveDayAmount({ service, tracker, valuesContext, day: tuesday }, 5);
  const [value] =
    (await openService().fetchTrackerValues(valuesContext, dayInterval(tuesday)))[toDateKey(tuesday)]?.[
      metricKey(tracker)
    ] ?? [];
  expect(value).toMatchObject({ value: 300, code: { coding: [kind, { code: metricKey(tracker) }] } });
});

test('two saves of an empty day, the second begun before the first has ended, leave the second amount', async () => {
  const tracker = await trackerCalled('Water');
  const day = { service: openService(), tracker, valuesContext, day: tuesday };
  // Both saves begin on an empty day. If each created a value of its own, the total would be 8.
  await Promise.all([saveDayAmount(day, 5), saveDayAmount(day, 3)]);
  expect(await totalOf(tracker, tuesday)).toBe(3);
});

test("a pillar's steps accumulate in one value; a value with a kind is kept, including its hidden minutes", async () => {
  const tracker = await trackerCalled('Reading', 'hours');
  const service = openService();
  const novel = { system: codeSystems.activity, code: '004', display: 'Novel' };
  const day = { service, tracker, valuesContext, day: tuesday };
  // 1200 seconds are 20 minutes, a part of an hour that must survive the steps. The two steps of
  // one hour go into a separate value: 2 × 3600 = 7200.
  await dayEditorOf(day).addValue({ value: 1200, kind: novel });
  await saveDayAmount(day, 1, 'difference');
  await saveDayAmount(day, 1, 'difference');
  const days = await openService().fetchTrackerValues(valuesContext, dayInterval(tuesday));
  expect(days[toDateKey(tuesday)]?.[metricKey(tracker)]?.map(({ value }) => value).toSorted()).toEqual([1200, 7200]);
});

describe('fetching days', () => {
  const week = { start: monday, end: dayInterval(wednesday).end };

  test('only missing days are fetched, and only once', async () => {
    const service = openService();
    await service.fetchTrackerValues(valuesContext, dayInterval(tuesday));
    cloud.clear();
    // Tuesday is known, Monday and Wednesday are missing: one request spans from the first to the
    // last missing day, so Tuesday is in its range again. Wednesday then needs none.
    await service.fetchTrackerValues(valuesContext, week);
    await service.fetchTrackerValues(valuesContext, dayInterval(wednesday));
    expect(cloud.requests('GetObservations').map(({ body }) => body)).toEqual([
      expect.objectContaining({
        variables: expect.objectContaining({
          dates: [`ge${monday.toISOString()}`, `le${week.end.toISOString()}`],
          patientId: null,
        }),
      }),
    ]);
  });

  test('a value that reaches in from the next day leaves that day as it is', async () => {
    const tracker = await trackerCalled('Reading', 'minutes');
    const service = openService();
    const { id } = await add(service, tracker, 20, wednesday);
    const stored = cloud.data.procedures.get(id);
    if (!stored) throw new Error('Nothing was stored');
    const performedPeriod = {
      start: new Date(2026, 2, 10, 23, 30).toISOString(),
      end: new Date(2026, 2, 11, 0, 10).toISOString(),
    };
    // Lasts 40 minutes, 23:30 to 00:10, and counts for Wednesday, where it ends: 20 + 40 = 60.
    // Reading Tuesday may return it too, but must neither count it there nor reduce Wednesday to
    // it.
    cloud.data.procedures.put({ ...stored, id: 'late evening', performedPeriod });
    expect(await totalOf(tracker, wednesday, service)).toBe(60);
    expect(await totalOf(tracker, tuesday, service)).toBe(0);
    expect(await totalOf(tracker, wednesday, service)).toBe(60);
  });

  test.each(['slow', 'lost'] as const)('an amount saved while its day is being read again stays: %s', async (mode) => {
    const tracker = await trackerCalled('Water');
    const service = openService();
    await add(service, tracker, 1, tuesday);
    await totalOf(tracker, tuesday, service);
    service.valuesOf(valuesContext).expire();
    // Holds back the answer to the read until respond is called, so the save ends first. The late
    // answer must not bring back the 1.
    const respond = cloud.hold('GetObservations');
    const reading = totalOf(tracker, tuesday, service);
    cloud.mode(mode, { match: 'UpdateObservation' });
    await saveDayAmount({ service, tracker, valuesContext, day: tuesday }, 2);
    respond();
    expect(await reading).toBe(2);
  });

  test('a refresh shows what another device has changed, and one that responds later than a newer one is ignored', async () => {
    const tracker = await trackerCalled('Water');
    const service = openService();
    await totalOf(tracker, tuesday, service);
    cloud.clear();
    const refresh = () => {
      service.valuesOf(valuesContext).expire();
      return totalOf(tracker, tuesday, service);
    };
    const respond = cloud.hold('GetObservations');
    const older = refresh();
    // The older request must be under way before the other device adds its value; otherwise it
    // would not be the outdated one.
    await waitFor(() => expect(cloud.requests('GetObservations')).toHaveLength(1));
    await add(openService(), tracker, 2, tuesday);
    await refresh();
    respond();
    await older;
    expect(await totalOf(tracker, tuesday, service)).toBe(2);
  });

  test('a day has all its values, however many the server sends at a time', async () => {
    const tracker = await trackerCalled('Reading', 'minutes');
    const { id } = await add(openService(), tracker, 1, tuesday);
    const stored = cloud.data.procedures.get(id);
    if (!stored) throw new Error('Nothing was stored');
    // The copies differ only in id: 249 of them and the original, one minute each, make 250. A
    // read that stopped at a first page would give less.
    for (let number = 0; number < 249; number++) cloud.data.procedures.put({ ...stored, id: `value ${number}` });
    expect(await totalOf(tracker, tuesday)).toBe(250);
  });

  test('two views that load different days at once send one request each', async () => {
    const service = openService();
    await Promise.all([
      service.fetchTrackerValues(valuesContext, dayInterval(monday)),
      service.fetchTrackerValues(valuesContext, dayInterval(tuesday)),
    ]);
    expect(cloud.requests('GetObservations').length).toBe(2);
  });

  test('a failed read is repeated the next time', async () => {
    const tracker = await trackerCalled('Water');
    const service = openService();
    await add(service, tracker, 2, tuesday);
    // Fails one read. Had the failure left the day marked as loaded and empty, the second read
    // would give 0.
    cloud.mode('500', { match: 'GetObservations', times: 1 });
    await expect(totalOf(tracker, tuesday, service)).rejects.toThrow();
    expect(await totalOf(tracker, tuesday, service)).toBe(2);
  });
});

test('errors in a response with status 200 are a failure', async () => {
  const service = openService();
  const water = await trackerCalled('Water');
  // No record has the id 'gone', so the cloud can't update or delete it. The upsert rejects, while
  // the delete reports the failure as false.
  const resource = toFhirResource('Observation', {
    ...service,
    tracker: water,
    value: 1,
    createDate: tuesday,
    id: 'gone',
  });
  await expect(service.upsertTrackerResource(valuesContext, resource)).rejects.toThrow('Failed to upsert');
  expect(await service.deleteTrackerResource(valuesContext, 'Observation', 'gone')).toBe(false);
});

test('an installed tracker appears once in the catalogue, also after a restart', async () => {
  const service = openService();
  const music = (await service.fetchTrackers()).find(({ name }) => name === 'Music');
  if (!music) throw new Error('There is no music');
  const install = { unit: 'minutes', target: 25, order: 7 };
  expect(await service.upsertTracker(music.id, install)).toMatchObject({
    name: 'Music',
    metricId: music.id,
    ...install,
  });
  // The functions are taken out of the service and called on their own, so they must not depend on
  // `this`.
  for (const { fetchTrackers } of [service, openService()]) {
    const found = (await fetchTrackers()).filter(({ name }) => name === 'Music');
    expect(found).toEqual([expect.objectContaining({ metricId: music.id, ...install })]);
  }
  // Uninstalling takes away metricId, but the tracker stays in the catalogue.
  await service.uninstallTracker(music.id);
  expect((await service.fetchTrackers()).find(({ name }) => name === 'Music')).not.toHaveProperty('metricId');
});
