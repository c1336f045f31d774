import type { TypedDocumentNode } from '@apollo/client';
import { isQueryOperation } from '@apollo/client/utilities';
import type { AxiosInstance } from 'axios';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfDay } from 'date-fns/endOfDay';
import { print } from 'graphql';
import { requestOwner } from '@/core/rest';
import { replaceTrackers, withInstall, withoutInstall } from '../model/catalogue';
import { TRACK_TILE_CAPABILITIES_VERSION, TRACK_TILE_CAPABILITIES_VERSION_HEADER } from '../model/constants';
import { toDateKey } from '../model/days';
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

type AccountSettings = {
  /** Account whose trackers and installs are read and written. */
  account: string;
  /** Project whose catalogue is read. */
  project: string;
  /** True when absent. */
  includePublicTrackers?: boolean;
};

export type TrackTileServiceSettings = {
  accountSettings?: AccountSettings;
  datastoreSettings: DatastoreSettings;
  patientId?: string;
};

export interface TrackTileService extends TrackTileServiceSettings {
  fetchTrackers: () => Promise<TrackerRecord[]>;
  upsertTracker: (
    metricId: string,
    settings: Omit<TrackerInstall, 'metricId'>,
  ) => Promise<TrackerRecord | TrackerInstall>;
  upsertTrackers: (settings: Partial<TrackerInstall>[]) => Promise<void>;
  uninstallTracker: (metricId: string) => Promise<void>;
  fetchTrackerValues: (
    context: TrackerValuesContext,
    interval: DateInterval,
  ) => Promise<Record<string, TrackerDayValues>>;
  deleteTrackerResource: (context: TrackerValuesContext, type: TrackerResourceType, id: string) => Promise<boolean>;
  upsertTrackerResource: (context: TrackerValuesContext, resource: TrackerResource) => Promise<TrackerValueRecord>;
  fetchOntology: (code: string) => Promise<OntologyCoding[]>;
}

/** The days of one family of values that have been read, each whole. */
type ReadDays = {
  days: Map<string, TrackerDayValues>;
  /** Counts what was saved and deleted. */
  revision: number;
};

function without(day: TrackerDayValues, id: string): TrackerDayValues {
  return Object.fromEntries(
    Object.entries(day).map(([metricId, values]) => [metricId, values.filter((value) => value.id !== id)]),
  );
}

/**
 * Reads and writes trackers and their values for one account, datastore and patient, and remembers what it has read.
 * It tells nobody of a change: whoever saves something announces it with `notifier`.
 */
export function createTrackTileService(
  client: AxiosInstance,
  { accountSettings, datastoreSettings, patientId }: TrackTileServiceSettings,
): TrackTileService {
  let trackers: TrackerRecord[] | undefined;
  const families = new Map<string, ReadDays>();
  const ontologies = new Map<string, OntologyCoding[]>();

  // A save may get its turn after signing out; it must not go out in the name of whoever signs in next.
  const owner = requestOwner();
  const requestTo = (account: string) => ({
    owner,
    headers: {
      'Norvale-Account': account,
      [TRACK_TILE_CAPABILITIES_VERSION_HEADER]: TRACK_TILE_CAPABILITIES_VERSION,
    },
  });
  const installRequest = requestTo((accountSettings ?? datastoreSettings).account);

  async function post<Data, Variables>(
    document: TypedDocumentNode<Data, Variables>,
    variables: Variables,
    failure: string,
  ): Promise<Data> {
    const { data: body } = await client.post<{ data?: Data | null; errors?: { message: string }[] }>(
      '/graphql',
      { query: print(document), variables },
      { ...requestTo(datastoreSettings.account), idempotent: isQueryOperation(document) },
    );
    if (!body.data || body.errors?.length) throw new Error(failure, { cause: body.errors?.[0]?.message });
    return body.data;
  }

  function readDaysOf({ system, codeBelow }: TrackerValuesContext) {
    const key = `${system}|${codeBelow}`;
    const family = families.get(key) ?? { days: new Map(), revision: 0 };
    families.set(key, family);
    return family;
  }

  function forget(family: ReadDays, id: string) {
    family.revision++;
    for (const [key, day] of family.days) family.days.set(key, without(day, id));
  }

  function remember(family: ReadDays, record: TrackerValueRecord) {
    forget(family, record.id);
    const key = toDateKey(record.createdDate);
    const day = family.days.get(key);
    const metricId = extractMetricId(record.code.coding);
    // A day that has not been read stays so: its other values are still unknown.
    if (day && metricId) family.days.set(key, { ...day, [metricId]: [...(day[metricId] ?? []), record] });
  }

  /** The tracker with its new install; nothing when the catalogue doesn't hold it. */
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

    async fetchTrackers() {
      if (trackers) return trackers;
      const { project, includePublicTrackers = true } = accountSettings ?? {};
      const params = { project: project || undefined, 'include-public': includePublicTrackers || undefined };
      const { data } = await client.get<TrackerRecord[]>('/track-tiles/trackers', { ...installRequest, params });
      trackers = data;
      return data;
    },

    async upsertTracker(metricId, settings) {
      const { data } = await client.put<TrackerInstall>(
        `/track-tiles/metrics/installs/${encodeURIComponent(metricId)}`,
        settings,
        installRequest,
      );
      return install(data) ?? data;
    },

    async upsertTrackers(settings) {
      await client.patch('/track-tiles/metrics/installs', settings, installRequest);
      settings.forEach(install);
    },

    async uninstallTracker(metricId) {
      await client.delete(`/track-tiles/metrics/installs/${encodeURIComponent(metricId)}`, installRequest);
      trackers = trackers?.map((tracker) => (tracker.metricId === metricId ? withoutInstall(tracker) : tracker));
    },

    async fetchTrackerValues(context, interval) {
      const family = readDaysOf(context);
      const days = eachDayOfInterval(interval);
      const missing = days.filter((day) => !family.days.has(toDateKey(day)));
      const [first, last] = [missing[0], missing.at(-1)];
      if (first && last) {
        const variables = {
          dates: [`ge${first.toISOString()}`, `le${endOfDay(last).toISOString()}`],
          codeBelow: context.codeBelow,
          patientId: patientId ?? null,
        };
        let revision: number;
        let found: Record<string, TrackerDayValues>;
        do {
          revision = family.revision;
          const failure = 'Failed to fetch the tracker values';
          found = extractTrackerValues(await post(FETCH_TRACKER_VALUES_BY_DATES_QUERY, variables, failure));
          // What was saved on the way may be missing in this answer.
        } while (revision !== family.revision);
        // The answer also has values that reach into the days around: those days it doesn't know whole.
        for (const key of eachDayOfInterval({ start: first, end: last }).map(toDateKey)) {
          family.days.set(key, found[key] ?? family.days.get(key) ?? {});
        }
      }
      return Object.fromEntries(days.map(toDateKey).map((key) => [key, family.days.get(key) ?? {}]));
    },

    async deleteTrackerResource(context, type, id) {
      const failure = 'An error occurred while deleting the TrackerResource';
      const { success } = await post(DELETE_RESOURCE(type), { id }, failure);
      if (success) forget(readDaysOf(context), id);
      return success ?? false;
    },

    async upsertTrackerResource(context, resource) {
      const record = await save(resource);
      remember(readDaysOf(context), record);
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
