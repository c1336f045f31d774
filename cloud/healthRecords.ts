/*
 * Selects the health records that meet all given conditions, and sorts them by start if asked. A
 * condition that is left out lets every record pass. A record has either one moment or a period,
 * so its start and end are read separately, and the prefix of a date filter decides which of them
 * counts.
 */
import { isBelow } from './ontology';

type Coding = { system?: string | null; code?: string | null };
type HealthRecord = {
  id: string;
  code?: { coding?: Coding[] | null } | null;
  meta?: { tag?: Coding[] | null } | null;
  effectiveDateTime?: string | null;
  performedPeriod?: { start?: string | null; end?: string | null } | null;
  startDate?: string | null;
};

export type RecordFilter = {
  /** System and code joined by "|", or a code alone. */
  code?: string | null;
  codeBelow?: string | null;
  tag?: string | null;
  date?: string | null;
  dates?: string[] | null;
  sort?: string | null;
};

const isCoding = (wanted: string) => {
  // Reversing puts the code first whether or not there is a system. A lone code leaves the system
  // undefined and matches in any system.
  const [code, system] = wanted.split('|').reverse();
  return (coding: Coding) => coding.code === code && (!system || coding.system === system);
};

/**
 * Comparisons with NaN are false, so a record without a date meets no date filter.
 */
const instant = (text: string | null | undefined) => (text ? Date.parse(text) : Number.NaN);
const startOf = (record: HealthRecord) =>
  instant(record.effectiveDateTime ?? record.performedPeriod?.start ?? record.startDate);
const endOf = (record: HealthRecord) =>
  instant(record.effectiveDateTime ?? record.performedPeriod?.end ?? record.startDate);

function holds(record: HealthRecord, filter: string): boolean {
  const limit = Date.parse(filter.slice(2));
  switch (filter.slice(0, 2)) {
    case 'ge':
      return endOf(record) >= limit;
    case 'gt':
      return endOf(record) > limit;
    case 'le':
      return startOf(record) <= limit;
    case 'lt':
      return startOf(record) < limit;
    default:
      // Without a known prefix, the start must be the same millisecond as the date.
      return startOf(record) === Date.parse(filter);
  }
}

export function findRecords<Row extends HealthRecord>(rows: Row[], filter: RecordFilter): Row[] {
  const { code, codeBelow, tag, sort } = filter;
  const dates = [filter.date, ...(filter.dates ?? [])].filter((date) => date != null);
  const found = rows.filter((row) => {
    const codings = row.code?.coding ?? [];
    return (
      (!code || codings.some(isCoding(code))) &&
      (!codeBelow || codings.some((coding) => isBelow(coding, codeBelow))) &&
      (!tag || row.meta?.tag?.some(isCoding(tag))) &&
      dates.every((date) => holds(row, date))
    );
  });
  // Only a leading "-" is read from the sort text; the order is by start whatever field it names.
  const direction = sort?.startsWith('-') ? -1 : 1;
  return sort ? found.sort((a, b) => direction * (startOf(a) - startOf(b))) : found;
}
