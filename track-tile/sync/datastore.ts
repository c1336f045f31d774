/*
 * Reads, saves and deletes a patient's tracker values through GraphQL and keeps them by day in one
 * server copy for each family of values. Reads load the requested days into that copy and then
 * take them from it; saves and deletions go through its `write`, together with a function that
 * applies the server's answer to the day. Every request passes through `post`, which adds the
 * headers and the owner. Ontologies are kept separately, by code.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { isQueryOperation } from '@apollo/client/utilities';
import type { AxiosInstance } from 'axios';
import { endOfDay } from 'date-fns/endOfDay';
import { max } from 'date-fns/max';
import { min } from 'date-fns/min';
import { parseISO } from 'date-fns/parseISO';
import { print } from 'graphql';
import { getDayISOString } from '@/core/format';
import { remember } from '@/core/remember';
import { atSessionEnd, requestOwner } from '@/core/session';
import { onTimeZoneChange } from '@/platform/device/locale';
import { keepAlive } from '@/platform/services/keepAlive';
import { TRACK_TILE_CAPABILITIES_VERSION, TRACK_TILE_CAPABILITIES_VERSION_HEADER } from '../model/constants';
import { datesOf, toDateKey } from '../model/days';
import { dayWith, regroup, withoutValue, withValue } from '../model/dayValues';
import {
  DELETE_RESOURCE,
  FETCH_TRACKER_VALUES_BY_DATES_QUERY,
  MUTATE_OBSERVATION_RESOURCE,
  MUTATE_PROCEDURE_RESOURCE,
  QUERY_ONTOLOGY,
} from '../model/documents';
import {
  type DatastoreSettings,
  extractTrackerValues,
  secondsOfPeriod,
  type TrackerResource,
} from '../model/fhirResources';
import { type OntologyCoding, readOntology } from '../model/ontology';
import type {
  DateInterval,
  TrackerDayValues,
  TrackerResourceType,
  TrackerValueRecord,
  TrackerValuesContext,
} from '../model/types';
import type { GetObservationsQuery, GetObservationsQueryVariables } from '../model/valueDocuments.generated';
import { onEntriesChanged, TrackTileEmitter } from './events';
import { createServerCopy } from './serverCopy';

export type DatastoreOptions = {
  datastoreSettings: DatastoreSettings;
  patientId?: string;
};

type Connection = { pageInfo: { hasNextPage: boolean; endCursor: string | null } } | null | undefined;

/**
 * Undefined once a connection is missing or has no further page, which is what ends the paging in
 * `readDays`.
 */
const cursorOf = (connection: Connection) =>
  (connection?.pageInfo.hasNextPage && connection.pageInfo.endCursor) || undefined;

/**
 * The tracker values of one patient in one datastore. All projects that store their values there share this object, so
 * each day exists once.
 */
export function createDatastore(client: AxiosInstance, { datastoreSettings, patientId }: DatastoreOptions) {
  // Filled only after a successful answer, so a failed fetch is tried again on the next call.
  const ontologies = new Map<string, OntologyCoding[]>();
  // A queued save may start after sign-out, and must not be sent as the next user.
  const owner = requestOwner();
  const headers = {
    'Norvale-Account': datastoreSettings.account,
    [TRACK_TILE_CAPABILITIES_VERSION_HEADER]: TRACK_TILE_CAPABILITIES_VERSION,
  };

  // Prints the document and returns its data. Queries are marked as idempotent, while mutations
  // get the `keepAlive` options instead.
  async function post<Data, Variables>(
    document: TypedDocumentNode<Data, Variables>,
    variables: Variables,
    failure: string,
  ): Promise<Data> {
    const { data: body } = await client.post<{ data?: Data | null; errors?: { message: string }[] }>(
      '/graphql',
      { query: print(document), variables },
      { owner, headers, ...(isQueryOperation(document) ? { idempotent: true } : keepAlive) },
    );
    // GraphQL can report errors in a successful HTTP response, even next to partial data, so any
    // error fails the whole call. The caller's text becomes the message, and the server's first
    // message is kept as the cause.
    if (!body.data || body.errors?.length) throw new Error(failure, { cause: body.errors?.[0]?.message });
    return body.data;
  }

  /** Reads all pages, since the server decides how many values one has. */
  async function readDays(codeBelow: string, dates: string[]) {
    // `dates` must not be empty: without a first and last day there is no valid range, and
    // toISOString would throw.
    const days = dates.map((date) => parseISO(date));
    // One range spans from the start of the earliest day to the end of the latest in local time,
    // so days in between are fetched even if they weren't asked for.
    const variables: GetObservationsQueryVariables = {
      dates: [`ge${min(days).toISOString()}`, `le${endOfDay(max(days)).toISOString()}`],
      codeBelow,
      patientId: patientId ?? null,
    };
    const pages: GetObservationsQuery[] = [];
    // Both kinds of values are paged in the same request. If observations end on page 1 and
    // procedures go on, page 2 sets `skipObservations` and sends only the procedures' cursor. The
    // first request has neither cursors nor skip flags.
    do {
      const page = await post(FETCH_TRACKER_VALUES_BY_DATES_QUERY, variables, 'Failed to fetch the tracker values');
      pages.push(page);
      variables.observationsAfter = cursorOf(page.patient?.observationsConnection);
      variables.proceduresAfter = cursorOf(page.patient?.proceduresConnection);
      variables.skipObservations = !variables.observationsAfter;
      variables.skipProcedures = !variables.proceduresAfter;
    } while (variables.observationsAfter || variables.proceduresAfter);
    const found = extractTrackerValues(...pages);
    // Keeps just the requested days and keys them by ISO date again. A day without values gets an
    // empty object instead of being absent.
    return Object.fromEntries(dates.map((date) => [date, found[toDateKey(parseISO(date))] ?? {}]));
  }

  // Changed entries make the copy expire. A new time zone only regroups it, because the values
  // stay the same but may fall on other days.
  const familyBelow = remember((codeBelow: string) => {
    const days = createServerCopy<TrackerDayValues>((dates) => readDays(codeBelow, dates));
    atSessionEnd(onEntriesChanged(() => days.expire()));
    atSessionEnd(onTimeZoneChange(() => days.rearrange(regroup)));
    return days;
  });
  /** A family's values by ISO date. */
  const valuesOf = ({ codeBelow }: TrackerValuesContext) => familyBelow(codeBelow);

  const saveFailure = 'Failed to upsert the TrackerResource';

  // Creates or updates, depending on whether the resource has an id, and returns the record to be
  // shown. The codes come from the request. An answer without a resource counts as a failure.
  async function save(resource: TrackerResource): Promise<TrackerValueRecord> {
    const kind = resource.id ? 'Update' : 'Create';
    const code = { coding: resource.code?.coding ?? [] };
    if (resource.resourceType === 'Observation') {
      const { resource: saved } = await post(MUTATE_OBSERVATION_RESOURCE(kind), { resource }, saveFailure);
      const createdDate = saved?.effectiveDateTime ?? resource.effectiveDateTime;
      if (!saved || !createdDate) throw new Error(saveFailure);
      // An observation's value is the one the server returned, or 0 if it has none.
      return { id: saved.id, createdDate, value: saved.valueQuantity?.value ?? 0, code };
    }
    const { resource: saved } = await post(MUTATE_PROCEDURE_RESOURCE(kind), { resource }, saveFailure);
    const createdDate = saved?.performedPeriod?.end ?? resource.performedPeriod?.end;
    if (!saved || !createdDate) throw new Error(saveFailure);
    // A duration is computed from the period that was sent, while its date prefers the end that
    // the server returned.
    return { id: saved.id, createdDate, value: secondsOfPeriod(resource.performedPeriod), code };
  }

  return {
    valuesOf,
    notifier: new TrackTileEmitter(),

    // Loading must finish before the copy is read. The result is keyed by `toDateKey`, unlike the
    // copy itself, which uses ISO dates.
    async fetchTrackerValues(context: TrackerValuesContext, interval: DateInterval) {
      const dates = datesOf(interval);
      await valuesOf(context).load(dates);
      const days = valuesOf(context).getValues();
      return Object.fromEntries(dates.map((date) => [toDateKey(parseISO(date)), days[date] ?? {}]));
    },

    // The day to change follows from the observation's time or the end of the procedure, so sleep
    // from 23:00 to 07:00 belongs to the day of waking up. Without a date it is today.
    upsertTrackerResource(context: TrackerValuesContext, resource: TrackerResource) {
      const date = resource.resourceType === 'Observation' ? resource.effectiveDateTime : resource.performedPeriod?.end;
      return valuesOf(context).write(getDayISOString(new Date(date ?? Date.now())), () => save(resource), withValue);
    },

    // Looks up the day by the value's id, since the caller passes no date. The value leaves the
    // copy only if the server confirms the deletion.
    async deleteTrackerResource(context: TrackerValuesContext, type: TrackerResourceType, id: string) {
      const days = valuesOf(context);
      const { success } = await days.write(
        dayWith(days.getValues(), id) ?? '',
        () => post(DELETE_RESOURCE(type), { id }, 'An error occurred while deleting the TrackerResource'),
        (values, response) => (response.success ? withoutValue(values, id) : values),
      );
      // Another device may have deleted it.
      if (!success) days.expire();
      return success ?? false;
    },

    // Calls that overlap before the first answer each send their own request; later ones get the
    // stored tree.
    async fetchOntology(code: string) {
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
