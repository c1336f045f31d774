/*
 * Takes in health data from wearables, either pushed by a phone or generated for a past period.
 * Both routes find the integration and the user's own patient first and then turn their input into
 * a `Sample`, which `store` writes as a procedure or an observation. Pushed records can also
 * delete earlier samples. IDs are lower-cased on storing and removing, so the same sample is
 * recognised in either spelling.
 */
import { randomUUID } from 'node:crypto';
import { codeSystems } from '@/core/config/codeSystems';
import { asNumber, asRecord, asString, type Fields, listOf } from '@/core/validation/untrustedData';
import { badRequest, Refusal, type Route, type SignedInCall, signedIn, text } from '../routes';
import type { Patient, Wearable } from '../rows';
import { day, hour } from '../times';
import { deviceNameOf, integrationOf } from './wearables';

/** A measurement or a period from any source. */
type Sample = { id: string; type: string; start?: string; end?: string; value?: number };

/**
 * These types describe a period and become procedures; other types become observations with a
 * single time. The names of both sources are in one set.
 */
const procedureTypes = new Set(['sleepAnalysis', 'workout', 'mindfulSession', 'sleep', 'exercise']);
const MAX_RECORDS = 10;
const MAX_BACKFILL_DAYS = 31;

/**
 * Turns whatever isn't an object into an empty one, so nested lookups in untrusted input give
 * undefined instead of throwing.
 */
const fields = (value: unknown) => asRecord(value) ?? {};

/** Stores a sample unless its ID is known. Its coding is of no pillar, so it earns no points. */
function store({ cloud, accountId }: SignedInCall, wearable: Wearable, patient: Patient, sample: Sample) {
  const { observations, procedures } = cloud.store;
  const { type, start, end, value } = sample;
  const id = sample.id.toLowerCase();
  // A sample that is sent again leaves the stored row as it was, even if its values differ. Both
  // tables are searched, since an ID has to be unique across them.
  if (observations.get(id) || procedures.get(id)) return;
  const tag = [
    { system: codeSystems.dataset, code: patient.projectId },
    { system: codeSystems.deviceSource, code: deviceNameOf(wearable) },
  ];
  const code = { coding: [{ system: `${codeSystems.namespace}/wearable-data`, code: type }] };
  const record = { id, accountId, patientId: patient.id, meta: { tag }, code };
  if (procedureTypes.has(type)) {
    procedures.put({ ...record, resourceType: 'Procedure', status: 'completed', performedPeriod: { start, end } });
  } else {
    // A value of 0 is kept; only a missing one makes the quantity null. The end stands in for a
    // missing start.
    const measurement = { effectiveDateTime: start ?? end, valueQuantity: value === undefined ? null : { value } };
    observations.put({ ...record, resourceType: 'Observation', status: 'final', ...measurement });
  }
}

/**
 * A deletion doesn't say which kind of record it means, so both tables are tried. Unknown IDs and
 * records of other patients are skipped silently.
 */
function remove({ cloud }: SignedInCall, patient: Patient, sampleId: string) {
  const id = sampleId.toLowerCase();
  for (const table of [cloud.store.observations, cloud.store.procedures]) {
    if (table.get(id)?.patientId === patient.id) table.remove(id);
  }
}

const schemaNameOf = ({ header }: Fields) => asString(fields(fields(header).schema_id).name) ?? '';

/** Returns undefined if the record is a sample. */
function deletedIdsOf(content: Fields): string[] | undefined {
  const name = schemaNameOf(content);
  // A batch lists its IDs in the body, a single deletion has its ID in the header. A batch without
  // readable IDs gives an empty list, not undefined, so that it isn't stored as a sample.
  if (name.startsWith('batch-delete-')) return listOf(asString)(fields(content.body).ids) ?? [];
  return name.startsWith('deleted-') ? [text(fields(content.header), 'id')] : undefined;
}

/**
 * Weight is the one value read from this source; other types are stored without a value.
 */
function samsungHealthSample(content: Fields): Sample {
  const data = fields(content.data);
  return {
    id: text(data, 'datauuid'),
    type: text(content, 'type'),
    start: asString(data.start_time),
    end: asString(data.end_time),
    value: asNumber(data.weight),
  };
}

function appleHealthSample(content: Fields): Sample {
  const body = fields(content.body);
  const interval = fields(fields(body.effective_time_frame).time_interval);
  // `||` also replaces an empty ID. Otherwise all samples with an empty ID would share it, and
  // those after the first would be dropped as known.
  return {
    id: asString(content.fhirId) || randomUUID(),
    type: schemaNameOf(content),
    start: asString(interval.start_date_time),
    end: asString(interval.end_date_time),
    value: asNumber(body.value),
  };
}

function ownPatient({ cloud, person, accountId }: SignedInCall, match: Partial<Patient>): Patient {
  // The user and account come after `match`, so a caller's conditions can narrow the search but
  // not widen it to other people.
  const [patient] = cloud.store.patients.where({ ...match, userId: person.id, accountId });
  if (!patient) throw new Refusal(403, 'Forbidden', 'Not allowed for this patient');
  return patient;
}

export const routes: Route[] = [
  signedIn('POST /v1/ehrs/:ehrId/webhook-updates', (call) => {
    const wearable = integrationOf(call);
    const records = listOf(asRecord)(call.fields.records) ?? [];
    if (records.length < 1 || records.length > MAX_RECORDS) throw badRequest(`Send 1 to ${MAX_RECORDS} records`);
    // Handled in the order sent, so a deletion can remove a sample that came earlier in the same
    // request.
    for (const record of records) {
      if (record.type !== 'PATIENT_CONTENT') throw badRequest('Unknown type of record');
      const patient = ownPatient(call, { id: text(record, 'id') });
      const content = fields(record.content);
      const deletedIds = deletedIdsOf(content);
      if (deletedIds) for (const id of deletedIds) remove(call, patient, id);
      else store(call, wearable, patient, content.data ? samsungHealthSample(content) : appleHealthSample(content));
    }
  }),

  // In place of the manufacturer's history, each day gets one sample of each kind that the source supplies.
  signedIn('POST /v1/ehrs/:ehrId/backfill', (call) => {
    const wearable = integrationOf(call);
    const projectId = asString(call.fields.project);
    const patient = ownPatient(call, projectId ? { projectId } : {});
    const [start, end] = [Date.parse(text(call.fields, 'start')), Date.parse(text(call.fields, 'end'))];
    // Negated, because an unreadable date gives NaN, for which each comparison is false; such a
    // period is refused too.
    if (!(start < end && end - start <= MAX_BACKFILL_DAYS * day)) throw badRequest('Invalid period');
    if (!wearable.enabled) throw badRequest('The integration is turned off');
    // Starts at the first midnight in UTC that isn't before `start`, and a sample's full hour must
    // fit before `end`. From 06:00 on day 1 to 00:30 on day 4, days 2 and 3 get samples.
    for (let time = Math.ceil(start / day) * day; time + hour <= end; time += day) {
      const period = { start: new Date(time).toISOString(), end: new Date(time + hour).toISOString() };
      for (const type of wearable.syncTypes) {
        // The ID depends only on integration, type and day, so repeating a backfill adds nothing
        // twice.
        store(call, wearable, patient, { id: `${wearable.id}-${type}-${time}`, type, ...period });
      }
    }
    return { ingestionId: randomUUID() };
  }),
];
