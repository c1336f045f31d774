import { addSeconds } from 'date-fns/addSeconds';
import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { startOfDay } from 'date-fns/startOfDay';
import { codeSystems } from '@/core/config';
import { localISOString } from '@/core/format';
import type { ObservationIn, ProcedureIn } from '@/graphql/schemaTypes.generated';
import { TRACKER_CODE_SYSTEM, TRACKER_PILLAR_CODE_SYSTEM } from './constants';
import { toDateKey } from './days';
import { type Coding, metricKey, type TrackerDayValues, type TrackerRecord, type TrackerValueRecord } from './types';
import { convertToStoreUnit, getStoredUnitType } from './units';
import type { GetObservationsQuery } from './valueDocuments.generated';

/** Local time with milliseconds and a numeric offset, also in UTC. */
const timeText = (date: Date) => localISOString(date).replace('Z', '+00:00');

export type DatastoreSettings = {
  /** The account of the datastore that contains the values. */
  account: string;
  /** Dataset with which values are tagged, and whose ontology is searched. */
  project: string;
};

export type TrackerResourceInput = {
  tracker: TrackerRecord;
  /** In the tracker's preferred unit. */
  value: number;
  createDate: Date;
  /** Absent for a new value. */
  id?: string;
  datastoreSettings: DatastoreSettings;
  patientId?: string;
};

type ObservationResource = ObservationIn & { resourceType: 'Observation' };
type ProcedureResource = ProcedureIn & { resourceType: 'Procedure' };
export type TrackerResource = ObservationResource | ProcedureResource;

const commonFields = ({ tracker, datastoreSettings, patientId }: TrackerResourceInput, coding?: Coding) => ({
  ...(patientId && { subject: { reference: patientId } }),
  meta: { tag: [{ code: datastoreSettings.project, system: codeSystems.dataset }] },
  code: {
    coding: [
      ...(coding ? [{ system: coding.system, code: coding.code, display: coding.display }] : []),
      { system: tracker.system || TRACKER_CODE_SYSTEM, code: metricKey(tracker), display: tracker.name },
    ],
  },
});

export function toFhirObservationResource(input: TrackerResourceInput, coding?: Coding): ObservationResource {
  const { code, system, unit } = getStoredUnitType(input.tracker);
  return {
    id: input.id,
    effectiveDateTime: timeText(input.createDate),
    resourceType: 'Observation',
    valueQuantity: { code, system, unit, value: convertToStoreUnit(input.value, input.tracker) },
    ...commonFields(input, coding),
    status: 'final',
  };
}

/** A duration starts at midnight of its day, regardless of when it was entered. */
export function toFhirProcedureResource(input: TrackerResourceInput, coding?: Coding): ProcedureResource {
  const start = startOfDay(input.createDate);
  const end = addSeconds(start, convertToStoreUnit(input.value, input.tracker));
  return {
    id: input.id,
    resourceType: 'Procedure',
    performedPeriod: { start: timeText(start), end: timeText(end) },
    ...commonFields(input, coding),
    status: 'completed',
  };
}

export const toFhirResource = (
  resourceType: TrackerResource['resourceType'],
  input: TrackerResourceInput,
  coding?: Coding,
): TrackerResource =>
  resourceType === 'Observation' ? toFhirObservationResource(input, coding) : toFhirProcedureResource(input, coding);

export const extractMetricCoding = (codings: Coding[] | null | undefined) =>
  codings?.find(({ system }) => system === TRACKER_CODE_SYSTEM || system === TRACKER_PILLAR_CODE_SYSTEM);

export const extractMetricId = (codings: Coding[] | null | undefined) =>
  extractMetricCoding(codings)?.code ?? undefined;

/** A value's kind, such as a type of exercise. Undefined if its only coding is the tracker's. */
export const extractKind = (codings: Coding[] = []) =>
  codings.find((coding) => coding !== extractMetricCoding(codings));

/** Compares codes as strings, because some arrive as numbers. */
export const isCodeEqual = (a: Coding | null | undefined, b: Coding | null | undefined) =>
  Boolean(a && b) && a?.system === b?.system && String(a?.code ?? '') === String(b?.code ?? '');

/** Whole seconds, or 0 for a period that has no end or ends before it starts. */
export function secondsOfPeriod(period: { start?: string | null; end?: string | null } | null | undefined) {
  if (!period?.start || !period.end) return 0;
  return Math.max(0, differenceInSeconds(new Date(period.end), new Date(period.start))) || 0;
}

/** Groups the values of one or more pages by day and metric. */
export function extractTrackerValues(...pages: GetObservationsQuery[]): Record<string, TrackerDayValues> {
  const days: Record<string, TrackerDayValues> = {};
  const file = ({
    createdDate,
    ...value
  }: Omit<TrackerValueRecord, 'createdDate'> & { createdDate?: string | null }) => {
    if (!createdDate) return;
    const key = toDateKey(createdDate);
    const day = days[key] ?? {};
    const metricId = extractMetricId(value.code.coding);
    days[key] = metricId ? { ...day, [metricId]: [...(day[metricId] ?? []), { ...value, createdDate }] } : day;
  };
  for (const { patient } of pages) {
    const { observationsConnection, proceduresConnection } = patient ?? {};
    for (const { node } of observationsConnection?.edges ?? []) {
      const { id, effectiveDateTime, valueQuantity, code } = node;
      file({
        id,
        createdDate: effectiveDateTime,
        value: valueQuantity?.value ?? 0,
        code: { coding: code?.coding ?? [] },
      });
    }
    for (const { node } of proceduresConnection?.edges ?? []) {
      const { id, performedPeriod, code } = node;
      const value = secondsOfPeriod(performedPeriod);
      file({ id, createdDate: performedPeriod?.end, value, code: { coding: code?.coding ?? [] } });
    }
  }
  return days;
}
