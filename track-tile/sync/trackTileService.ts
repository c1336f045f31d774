import type { TypedDocumentNode } from '@apollo/client';
import { isQueryOperation } from '@apollo/client/utilities';
import type { AxiosInstance } from 'axios';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfDay } from 'date-fns/endOfDay';
import { max } from 'date-fns/max';
import { min } from 'date-fns/min';
import { print } from 'graphql';
import { createTaskQueue } from '@/core/async';
import { requestOwner } from '@/core/session';
import { keepAlive } from '@/platform/services/keepAlive';
import { replaceTrackers, withInstall, withoutInstall } from '../model/catalogue';
import { TRACK_TILE_CAPABILITIES_VERSION, TRACK_TILE_CAPABILITIES_VERSION_HEADER } from '../model/constants';
import { withoutValue } from '../model/dayChanges';
import { dateKeysOf, toDateKey } from '../model/days';
import {
  type DatastoreSettings,
  extractMetricId,
  extractTrackerValues,
  secondsOfPeriod,
  type TrackerResource,
} from '../model/fhirResources';
import { type OntologyCoding, readOntology } from '../model/ontology';
import {
  type DateInterval,
  extractBulkSettings,
  isInstalledMetric,
  metricKey,
  type TrackerDayValues,
  type TrackerInstall,
  type TrackerRecord,
  type TrackerResourceType,
  type TrackerValueRecord,
  type TrackerValuesContext,
} from '../model/types';
import {
  DELETE_RESOURCE,
  FETCH_TRACKER_VALUES_BY_DATES_QUERY,
  MUTATE_OBSERVATION_RESOURCE,
  MUTATE_PROCEDURE_RESOURCE,
  QUERY_ONTOLOGY,
} from './documents';
import { TrackTileEmitter } from './events';
import { requestCatalogue } from './requestCatalogue';

type AccountSettings = {
  /** Account whose trackers and installs are read and written. */
  account: string;
  /** Project whose catalogue is read. */
  project: string;
  /** Defaults to true. */
  includePublicTrackers?: boolean;
};

export type TrackTileServiceSettings = {
  accountSettings?: AccountSettings;
  datastoreSettings: DatastoreSettings;
  patientId?: string;
};

export interface TrackTileService extends TrackTileServiceSettings {
  /**
   * Emit here after saving a tracker or a value, so that every view that shows it updates without refetching. The same
   * tracker can exist in several projects, so views of other services must not get the event.
   */
  notifier: TrackTileEmitter;
  fetchTrackers: () => Promise<TrackerRecord[]>;
  /** Without `order` the tracker keeps its position, and a new one goes to the end. */
  upsertTracker: (
    metricId: string,
    settings: Omit<TrackerInstall, 'metricId'>,
  ) => Promise<TrackerRecord | TrackerInstall>;
  /** Omitted settings are sent with their values at the time of the request. */
  upsertTrackers: (settings: Partial<TrackerInstall>[]) => Promise<void>;
  uninstallTracker: (metricId: string) => Promise<void>;
  fetchTrackerValues: (
    context: TrackerValuesContext,
    interval: DateInterval,
  ) => Promise<Record<string, TrackerDayValues>>;
  /**
   * Reads the days from the server although they are cached. Once that has worked it forgets all other days, which may
   * have changed as well.
   */
  refreshTrackerValues: (context: TrackerValuesContext, interval: DateInterval) => Promise<void>;
  /** Makes the next `fetchTrackerValues` read the day from the server. */
  forgetTrackerValues: (context: TrackerValuesContext, day: Date) => void;
  deleteTrackerResource: (context: TrackerValuesContext, type: TrackerResourceType, id: string) => Promise<boolean>;
  upsertTrackerResource: (context: TrackerValuesContext, resource: TrackerResource) => Promise<TrackerValueRecord>;
  fetchOntology: (code: string) => Promise<OntologyCoding[]>;
}

/** The cache for one family of values. It contains only fully fetched days. */
type ReadDays = {
  days: Map<string, TrackerDayValues>;
  /** Incremented by every write and refresh, so that a read can detect that its response may be stale. */
  revision: number;
};

const installPath = (metricId: string) => `/track-tiles/metrics/installs/${encodeURIComponent(metricId)}`;

/**
 * Reads and writes trackers and their values for one account, datastore and patient, and caches what it reads. It emits
 * no events: the caller that saves something must emit on its `notifier`.
 */
export function createTrackTileService(
  client: AxiosInstance,
  { accountSettings, datastoreSettings, patientId }: TrackTileServiceSettings,
): TrackTileService {
  let trackers: TrackerRecord[] | undefined;
  const families = new Map<string, ReadDays>();
  const ontologies = new Map<string, OntologyCoding[]>();

  // A queued save may start after sign-out, and must not be sent as the next user.
  const owner = requestOwner();
  const requestTo = (account: string) => ({
    owner,
    headers: {
      'Norvale-Account': account,
      [TRACK_TILE_CAPABILITIES_VERSION_HEADER]: TRACK_TILE_CAPABILITIES_VERSION,
    },
  });
  const installRequest = requestTo((accountSettings ?? datastoreSettings).account);
  const installWrite = { ...installRequest, ...keepAlive };
  // Each write replaces a whole install, so it must start from the previous write's result.
  const inTurn = createTaskQueue();

  async function post<Data, Variables>(
    document: TypedDocumentNode<Data, Variables>,
    variables: Variables,
    failure: string,
  ): Promise<Data> {
    const { data: body } = await client.post<{ data?: Data | null; errors?: { message: string }[] }>(
      '/graphql',
      { query: print(document), variables },
      { ...requestTo(datastoreSettings.account), ...(isQueryOperation(document) ? { idempotent: true } : keepAlive) },
    );
    if (!body.data || body.errors?.length) throw new Error(failure, { cause: body.errors?.[0]?.message });
    return body.data;
  }

  function familyOf({ system, codeBelow }: TrackerValuesContext) {
    const key = `${system}|${codeBelow}`;
    const family = families.get(key) ?? { days: new Map(), revision: 0 };
    families.set(key, family);
    return family;
  }

  /** Resolves with nothing if the response may be stale, because of a write or a refresh during the request. */
  async function readDays(context: TrackerValuesContext, { start, end }: DateInterval) {
    const family = familyOf(context);
    const { revision } = family;
    const variables = {
      dates: [`ge${start.toISOString()}`, `le${end.toISOString()}`],
      codeBelow: context.codeBelow,
      patientId: patientId ?? null,
    };
    const data = await post(FETCH_TRACKER_VALUES_BY_DATES_QUERY, variables, 'Failed to fetch the tracker values');
    return revision === family.revision ? extractTrackerValues(data) : undefined;
  }

  function forget(family: ReadDays, id: string) {
    family.revision++;
    for (const [key, day] of family.days) family.days.set(key, withoutValue(day, id));
  }

  function remember(family: ReadDays, record: TrackerValueRecord) {
    forget(family, record.id);
    const key = toDateKey(record.createdDate);
    const day = family.days.get(key);
    const metricId = extractMetricId(record.code.coding);
    // Don't add an uncached day to the cache: its other values are still unknown.
    if (day && metricId) family.days.set(key, { ...day, [metricId]: [...(day[metricId] ?? []), record] });
  }

  const installedTracker = (metricId: string | undefined) =>
    trackers?.filter(isInstalledMetric).find((tracker) => tracker.metricId === metricId);

  /** Applies the install to the cached catalogue. Returns the tracker, or undefined if it isn't in the catalogue. */
  function install(settings: Partial<TrackerInstall>) {
    const found = trackers?.find((tracker) => metricKey(tracker) === settings.metricId);
    if (!trackers || !found) return undefined;
    const installed = withInstall(found, settings);
    trackers = replaceTrackers(trackers, [installed]);
    return installed;
  }

  const saveFailure = 'Failed to upsert the TrackerResource';

  async function save(resource: TrackerResource): Promise<TrackerValueRecord> {
    const kind = resource.id ? 'Update' : 'Create';
    const code = { coding: resource.code?.coding ?? [] };
    if (resource.resourceType === 'Observation') {
      const { resource: saved } = await post(MUTATE_OBSERVATION_RESOURCE(kind), { resource }, saveFailure);
      const createdDate = saved?.effectiveDateTime ?? resource.effectiveDateTime;
      if (!saved || !createdDate) throw new Error(saveFailure);
      return { id: saved.id, createdDate, value: saved.valueQuantity?.value ?? 0, code };
    }
    const { resource: saved } = await post(MUTATE_PROCEDURE_RESOURCE(kind), { resource }, saveFailure);
    const createdDate = saved?.performedPeriod?.end ?? resource.performedPeriod?.end;
    if (!saved || !createdDate) throw new Error(saveFailure);
    return { id: saved.id, createdDate, value: secondsOfPeriod(resource.performedPeriod), code };
  }

  return {
    accountSettings,
    datastoreSettings,
    patientId,
    notifier: new TrackTileEmitter(),

    async fetchTrackers() {
      if (trackers) return trackers;
      const { project, includePublicTrackers = true } = accountSettings ?? {};
      const params = { project: project || undefined, 'include-public': includePublicTrackers || undefined };
      trackers = await requestCatalogue(client, { ...installRequest, params });
      return trackers;
    },

    upsertTracker: (metricId, settings) =>
      inTurn(async () => {
        const order = settings.order ?? installedTracker(metricId)?.order ?? Number.MAX_SAFE_INTEGER;
        const { data } = await client.put<TrackerInstall>(installPath(metricId), { ...settings, order }, installWrite);
        return install(data) ?? data;
      }),

    upsertTrackers: (changes) =>
      inTurn(async () => {
        const settings = changes.map((change) => {
          const present = installedTracker(change.metricId);
          return present ? extractBulkSettings(withInstall(present, change)) : change;
        });
        await client.patch('/track-tiles/metrics/installs', settings, installWrite);
        settings.forEach(install);
      }),

    uninstallTracker: (metricId) =>
      inTurn(async () => {
        await client.delete(installPath(metricId), installWrite);
        trackers = trackers?.map((tracker) => (tracker.metricId === metricId ? withoutInstall(tracker) : tracker));
      }),

    async fetchTrackerValues(context, interval) {
      const family = familyOf(context);
      const days = eachDayOfInterval(interval);
      const missingDays = () => days.filter((day) => !family.days.has(toDateKey(day)));
      for (let missing = missingDays(); missing.length > 0; missing = missingDays()) {
        const range = { start: min(missing), end: endOfDay(max(missing)) };
        const found = await readDays(context, range);
        if (!found) continue;
        // Cache only the requested days: the response has some values of neighbouring days, but not all of them.
        for (const key of dateKeysOf(range)) family.days.set(key, found[key] ?? family.days.get(key) ?? {});
      }
      return Object.fromEntries(days.map(toDateKey).map((key) => [key, family.days.get(key) ?? {}]));
    },

    async refreshTrackerValues(context, interval) {
      const family = familyOf(context);
      family.revision++;
      const found = await readDays(context, interval);
      if (found) family.days = new Map(dateKeysOf(interval).map((key) => [key, found[key] ?? {}]));
    },

    forgetTrackerValues(context, day) {
      const family = familyOf(context);
      family.revision++;
      family.days.delete(toDateKey(day));
    },

    async deleteTrackerResource(context, type, id) {
      const failure = 'An error occurred while deleting the TrackerResource';
      const { success } = await post(DELETE_RESOURCE(type), { id }, failure);
      if (success) forget(familyOf(context), id);
      return success ?? false;
    },

    async upsertTrackerResource(context, resource) {
      const record = await save(resource);
      remember(familyOf(context), record);
      return record;
    },

    async fetchOntology(code) {
      const known = ontologies.get(code);
      if (known) return known;
      const variables = { project: datastoreSettings.project, code };
      const { searchCodings } = await post(QUERY_ONTOLOGY, variables, 'Failed to fetch the Ontology');
      const ontology = readOntology(searchCodings);
      ontologies.set(code, ontology);
      return ontology;
    },
  };
}
