/*
 * Serves patients and their observations, procedures and goals over GraphQL, together with a
 * search of medical codes. Reads of records pass through `recordsOf`, which limits them to the
 * request's account and the requesting user's own patient, and then through filtering and paging.
 * Mutations establish ownership with `subjectOf` for new records and `isOwn` for stored ones, and
 * `checked` refuses impossible amounts before a row is put. The field resolvers of `Patient`
 * decide again what other users get, because a patient can also be reached through other objects.
 */
import { randomUUID } from 'node:crypto';
import { GraphQLError } from 'graphql';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import type { GoalIn, ObservationIn, PatientIn, ProcedureIn, ReferenceIn } from '@/graphql/schemaTypes.generated';
import { largestCount } from '@/track-tile/model/largestCount';
import type { Context, Resolvers } from '../graphql';
import { findRecords, type RecordFilter } from '../healthRecords';
import { type Concept, childrenOf, conceptOf } from '../ontology';
import { type PageArguments, pageByPlace, whole } from '../paging';
import type { Kept, Patient } from '../rows';
import { currentLanguage, translated, translatedFields } from '../texts';
import { day, hour, minute } from '../times';
import { ensurePatient } from './signIn';

/** The user's patient record in the request's account. */
export const patientIn = ({ cloud, accountId }: Context, userId: string): Patient | undefined =>
  accountId === CONSUMER_ACCOUNT_ID
    ? ensurePatient(cloud, userId)
    : cloud.store.patients.where({ userId, accountId })[0];

/**
 * Can be undefined outside the consumer account, where a missing patient record isn't created, so
 * callers have to handle that.
 */
const ownPatient = (context: Context) => patientIn(context, context.person.id);

/**
 * Clients send either `Patient/abc` or `abc`; both become `abc`, the key of the table.
 */
const bareId = (reference: string) => reference.replace(/^Patient\//, '');

/** Returns the id of the record's patient, who must be the requesting user. */
function subjectOf(context: Context, subject: ReferenceIn | null | undefined): string {
  // Without a reference, the record goes to the user's own patient in this account.
  const named = subject?.reference;
  const patient = named ? context.cloud.store.patients.get(bareId(named)) : ownPatient(context);
  // Optional chaining makes an unknown patient undefined here, which differs from the user's ID,
  // so it is refused with the same message as somebody else's patient.
  if (patient?.userId !== context.person.id) throw new GraphQLError('Not allowed for this patient');
  return patient.id;
}

/**
 * Both conditions are needed: a user can have patients in several accounts, and a record of one
 * account must not be reachable through a request for another. A missing record gives false.
 */
const isOwn = ({ cloud, person, accountId }: Context, record: { accountId: string; patientId: string } | undefined) =>
  record?.accountId === accountId && cloud.store.patients.get(record.patientId)?.userId === person.id;

/**
 * For another user's patient this is an empty list and not an error, so a query that lists several
 * people still succeeds.
 */
function recordsOf<Row extends { accountId: string; patientId: string }>(
  { accountId, person }: Context,
  patient: Patient,
  rows: Row[],
): Row[] {
  if (patient.userId !== person.id) return [];
  return rows.filter((row) => row.accountId === accountId && row.patientId === patient.id);
}

/** Refuses what no screen of the app can record: it would distort the leaderboards of all the user's circles. */
function checked<Entry extends Pick<ObservationIn & ProcedureIn, 'valueQuantity' | 'performedPeriod'>>(entry: Entry) {
  const { start, end } = entry.performedPeriod ?? {};
  // A period that lacks a start or an end counts as 0 long and passes. An unreadable date gives
  // NaN, which fails both comparisons below and is refused, as is an end before the start. A night
  // from 23:00 to 07:00 gives 8 hours and passes; 26 hours exceed the limit of 25.
  const length = start && end ? Date.parse(end) - Date.parse(start) : 0;
  const isPossible = Math.abs(entry.valueQuantity?.value ?? 0) <= largestCount && length >= 0 && length <= longestDay;
  if (!isPossible) throw new GraphQLError('This amount is not possible');
  return entry;
}

/** With the hour by which the end of daylight saving time lengthens it. */
const longestDay = day + hour;

/** Record types that share the same mutations. */
const kinds = {
  // Functions rather than tables, because the store is reachable only through the context of a
  // request.
  observations: (context: Context) => context.cloud.store.observations,
  procedures: (context: Context) => context.cloud.store.procedures,
};

/**
 * Builds a resolver for one kind of record. An unknown record and somebody else's both give false,
 * without the table being touched.
 */
const remove =
  (kind: keyof typeof kinds) =>
  (_: unknown, { id }: { id: string }, context: Context) => {
    const table = kinds[kind](context);
    return isOwn(context, table.get(id)) && table.remove(id);
  };

/** Merges by index: null removes the stored component, and indexes that aren't sent are unchanged. */
function mergeComponents(stored: ObservationIn['component'], sent: ObservationIn['component']) {
  // With a, b and c stored, sending x and null gives x and c: index 0 is replaced, index 1 removed
  // and index 2 kept. As c moves to index 1, the next update must use the new positions. When
  // nothing is stored, as on creation, only the nulls are dropped.
  if (!sent) return stored;
  return [...sent, ...(stored ?? []).slice(sent.length)].filter((component) => component !== null);
}

type Coding = { system?: string | null; code?: string | null; display?: string | null };
type Paged = RecordFilter & PageArguments;

const list = (rows: Kept<ObservationIn>[], filter: Paged) => {
  // Filtering comes before paging, so that pages are cut from the matching rows.
  const found = findRecords(rows, filter);
  return filter.first == null ? whole(found) : pageByPlace(found, filter);
};

/**
 * Without a code the result is empty. Sorting by display uses the translated text and the rules of
 * the current language, so the order can differ between languages.
 */
function search(code: string | undefined, system: string | undefined, sort: string | undefined) {
  const found = code ? childrenOf(code, system) : [];
  const sortKey = (concept: Concept) => (sort === 'display' ? translated(concept.display) : concept.code);
  return whole(sort ? found.sort((a, b) => sortKey(a).localeCompare(sortKey(b), currentLanguage())) : found);
}

export const resolvers: Resolvers = {
  Query: {
    patient: (_: unknown, { id }: { id?: string | null }, context: Context) => {
      if (!id) return ownPatient(context);
      // The account isn't compared here, so users can open their own patient record of another
      // account by its ID.
      const patient = context.cloud.store.patients.get(bareId(id));
      return patient?.userId === context.person.id ? patient : null;
    },
    procedure: (_: unknown, { id }: { id: string }, context: Context) => {
      const { procedures } = context.cloud.store;
      // Records from wearables are stored under lower-case IDs, while a source may know them in
      // upper case. The exact ID is tried first.
      const procedure = procedures.get(id) ?? procedures.get(id.toLowerCase());
      return isOwn(context, procedure) ? procedure : null;
    },
    getPatientId: (_: unknown, { dataset }: { dataset: string }, { cloud, person }: Context) =>
      cloud.store.patients.where({ userId: person.id, projectId: dataset })[0]?.id,
    observationDateHistogram: (
      _: unknown,
      { coding, timeZone, interval }: { coding: string; timeZone: string; interval?: string },
      context: Context,
    ) => {
      const patient = ownPatient(context);
      // A user without a patient gets an empty histogram. The sort matters for the result:
      // `histogram` creates its buckets in the order in which it meets the rows.
      const rows = patient ? recordsOf(context, patient, context.cloud.store.observations.all()) : [];
      return { aggregations: histogram(findRecords(rows, { code: coding, sort: 'date' }), timeZone, interval) };
    },
    // Another relationship passes no code on, which makes the result empty.
    searchCodings: (_: unknown, args: { code?: string; relationship: string; system?: string; sort?: string }) =>
      search(args.relationship === 'SPECIALIZES' ? args.code : undefined, args.system, args.sort),
  },

  Mutation: {
    // The ID, account and patient come after the spread, so they win over anything of that name in
    // the input. The resource type comes before it and is just a default.
    createObservation: (_: unknown, { observation }: { observation: ObservationIn }, context: Context) =>
      context.cloud.store.observations.put({
        resourceType: 'Observation',
        ...checked(observation),
        component: mergeComponents(null, observation.component),
        id: randomUUID(),
        accountId: context.accountId,
        patientId: subjectOf(context, observation.subject),
      }),
    updateObservation: (_: unknown, { observation }: { observation: ObservationIn }, context: Context) => {
      const stored = context.cloud.store.observations.get(observation.id);
      if (!stored || !isOwn(context, stored)) return null;
      // Merged separately, because the spread below would replace the whole stored list with the
      // sent one and lose the components that weren't sent.
      const component = mergeComponents(stored.component, observation.component);
      return context.cloud.store.observations.put({ ...stored, ...checked(observation), component, id: stored.id });
    },
    deleteObservation: remove('observations'),
    createProcedure: (_: unknown, { procedure }: { procedure: ProcedureIn }, context: Context) =>
      context.cloud.store.procedures.put({
        resourceType: 'Procedure',
        ...checked(procedure),
        id: randomUUID(),
        accountId: context.accountId,
        patientId: subjectOf(context, procedure.subject),
      }),
    updateProcedure: (_: unknown, { procedure }: { procedure: ProcedureIn }, context: Context) => {
      const stored = context.cloud.store.procedures.get(procedure.id);
      if (!stored || !isOwn(context, stored)) return null;
      // Fields that aren't sent keep their stored values. Only the sent ones are checked, and the
      // ID is set last so that the row replaces the stored one.
      return context.cloud.store.procedures.put({ ...stored, ...checked(procedure), id: stored.id });
    },
    deleteProcedure: remove('procedures'),
    // A goal always goes to the user's own patient in this account; a subject in the input isn't
    // consulted.
    createGoal: (_: unknown, { goal }: { goal: GoalIn }, context: Context) =>
      context.cloud.store.goals.put({
        ...goal,
        id: randomUUID(),
        accountId: context.accountId,
        patientId: subjectOf(context, undefined),
      }),
    updatePatient: (_: unknown, { patient }: { patient: PatientIn }, { cloud, person }: Context) => {
      const stored = cloud.store.patients.get(bareId(patient.id));
      if (stored?.userId !== person.id) return null;
      // Defaults apply to undefined but not to null, so leaving a field out keeps it and sending
      // null clears it. Nothing else in the input is stored.
      const { gender = stored.gender, extension = stored.extension } = patient;
      return cloud.store.patients.put({ ...stored, gender, extension });
    },
  },

  Patient: {
    // Other users can see only the address, and only its country if it is private.
    birthDate: (patient: Patient, _: unknown, { person }: Context) =>
      patient.userId === person.id ? patient.birthDate : null,
    age: ({ birthDate, userId }: Patient, _: unknown, { person }: Context) =>
      userId === person.id && birthDate ? wholeYears(new Date(birthDate), new Date()) : null,
    gender: (patient: Patient, _: unknown, { person }: Context) =>
      patient.userId === person.id ? patient.gender : null,
    extension: ({ extension, userId }: Patient, _: unknown, { person }: Context) =>
      userId === person.id ? (extension ?? []) : [],
    address: ({ address, userId, privacy }: Patient, _: unknown, { person }: Context) =>
      userId === person.id || privacy?.DEMOGRAPHIC === 'PUBLIC'
        ? address
        : address?.map(({ country }) => ({ country })),
    privacyPreferences: ({ privacy }: Patient) => privacy ?? {},
    observationsConnection: (patient: Patient, args: Paged, context: Context) =>
      list(recordsOf(context, patient, context.cloud.store.observations.all()), args),
    proceduresConnection: (patient: Patient, args: Paged, context: Context) =>
      pageByPlace(findRecords(recordsOf(context, patient, context.cloud.store.procedures.all()), args), args, 100),
    goalsConnection: (
      patient: Patient,
      args: { measure?: string; startDate?: string[]; sort?: string; first?: number },
      context: Context,
    ) => {
      // Without a measure all goals pass. With one, a goal without targets or codings is left out.
      const goals = recordsOf(context, patient, context.cloud.store.goals.all()).filter(
        ({ target }) => !args.measure || target?.measure?.coding?.some(({ code }) => code === args.measure),
      );
      return pageByPlace(findRecords(goals, { dates: args.startDate, sort: args.sort }), args);
    },
  },

  // The app stores a coding as it has shown it, maybe in another language.
  Coding: { display: (coding: Coding) => translated(conceptOf(coding)?.display ?? coding.display) },

  Goal: {
    subject: ({ patientId }: Kept<GoalIn>) => ({ reference: `Patient/${patientId}` }),
  },

  RelationshipEntry: {
    ...translatedFields('display'),
    version: () => '1',
    // Equivalents get an ID made of the concept's ID and the other system, which keeps those of
    // different systems apart. Other relationships list the concept's children.
    relationshipConnection: (concept: Concept, args: { relationship: string; sort?: string }) =>
      args.relationship === 'EQUIVALENT'
        ? whole((concept.equivalents ?? []).map((coding) => ({ ...coding, id: `${concept.id} ${coding.system}` })))
        : search(concept.code, concept.system, args.sort),
  },
};

/** One bucket for each minute or local day that has values. */
function histogram(rows: Kept<ObservationIn>[], timeZone: string, interval?: string) {
  const buckets = new Map<string, { value?: number | null; unit?: string | null }[]>();
  for (const { effectiveDateTime, valueQuantity } of rows) {
    // Rows without a time or a quantity, such as those that hold only components, create no
    // bucket.
    if (!effectiveDateTime || !valueQuantity) continue;
    // Anything but 'day', including a missing interval, groups by minute.
    const start = interval === 'day' ? startOfDay(effectiveDateTime, timeZone) : startOfMinute(effectiveDateTime);
    const date = new Date(start).toISOString();
    // A bucket keeps each value with its own unit and doesn't add them up, so the reader of the
    // histogram has to do that.
    buckets.set(date, [...(buckets.get(date) ?? []), { value: valueQuantity.value, unit: valueQuantity.unit }]);
  }
  return [...buckets].map(([aggregationDate, values]) => ({ aggregationDate, values }));
}

const startOfMinute = (time: string) => Math.floor(Date.parse(time) / minute) * minute;

/** The start of the day that contains `time`, in the given time zone. */
function startOfDay(time: string, timeZone: string): number {
  // The Swedish locale writes a time as `YYYY-MM-DD hh:mm:ss`, which becomes ISO format with a T.
  // Reading that local time as if it were UTC makes its difference from `moment` the zone's
  // offset.
  const localTime = (moment: number) =>
    Date.parse(`${new Date(moment).toLocaleString('sv', { timeZone }).replace(' ', 'T')}Z`);
  // The formatted local time has no milliseconds, so they must be cut off here too, or they would
  // distort the offset.
  const moment = startOfMinute(time);
  // The remainder is the local time of day. When clocks went forward from UTC+1 to UTC+2 that
  // night, 12:00 local is 10:00 UTC, and 12 hours earlier is 22:00 UTC. Local midnight was at
  // 23:00 UTC, so the last line adds the difference of the offsets, 2 - 1 = 1 hour.
  const midnight = moment - (localTime(moment) % day);
  // Daylight saving time may have changed the offset since midnight.
  return midnight + (localTime(moment) - moment) - (localTime(midnight) - midnight);
}

/**
 * Compares month and day as text, which works because both are padded to two digits. For a
 * birthday on 05-20, 05-19 is smaller and takes one year off. Somebody born on 02-29 turns a year
 * older on 03-01 in a common year. Both dates are read in UTC.
 */
function wholeYears(from: Date, to: Date): number {
  const years = to.getUTCFullYear() - from.getUTCFullYear();
  const hadBirthday = to.toISOString().slice(5, 10) >= from.toISOString().slice(5, 10);
  return hadBirthday ? years : years - 1;
}
