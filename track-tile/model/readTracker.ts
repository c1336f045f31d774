/*
 * Checks an untyped catalogue entry field by field and builds a TrackerRecord from it, or throws.
 * Tables of readers, one for units and one for trackers, drive both the reading and the search for
 * damage. An absent optional field is accepted, but a present one of the wrong type rejects the
 * whole tracker.
 */
import { asBoolean, asNumber, asRecord, asString, objectOf, type Reader } from '@/core/validation/untrustedData';
import { colors } from '../ui/colors';
import { TRACKER_CODE_SYSTEM } from './constants';
import type { TrackerRecord, TrackerResourceType, TrackerUnitType } from './types';

/**
 * Requires a reader even for optional fields, so a field added to the type doesn't compile until
 * it has one here.
 */
type Readers<Shape> = { [Name in keyof Shape]-?: Reader<NonNullable<Shape[Name]>> };

/** The fields that have the wrong type. Dropping one could store amounts in another unit or under another tracker. */
function damagedFields(readers: Record<string, Reader<unknown>>, value: unknown) {
  const given = asRecord(value) ?? {};
  // Null counts as absent, not damaged: a target of null passes, while "8 glasses" is reported.
  return Object.entries(readers)
    .filter(([name, read]) => (given[name] ?? undefined) !== undefined && read(given[name]) === undefined)
    .map(([name]) => name);
}

const unitReaders: Readers<TrackerUnitType> = {
  code: asString,
  unit: asString,
  display: asString,
  displayZero: asString,
  displayOne: asString,
  displayTwo: asString,
  displayFew: asString,
  displayMany: asString,
  displayOther: asString,
  system: asString,
  default: asBoolean,
  target: asNumber,
  increment: asNumber,
  quickAddAmount: asNumber,
  stepAmount: asNumber,
};
const unitFields = objectOf(unitReaders);

const readUnit: Reader<TrackerUnitType> = (value) => {
  const { unit, display, ...optional } = unitFields(value) ?? {};
  // The damage check is needed for optional fields, whose failed reading would otherwise look like
  // absence.
  const isDamaged = unit === undefined || display === undefined || damagedFields(unitReaders, value).length > 0;
  return isDamaged ? undefined : { ...optional, unit, display };
};

/** All or none: without one of its units, a tracker could store its amounts in another. */
const readUnits: Reader<TrackerUnitType[]> = (value) => {
  // An empty list is refused too, so a tracker that was read has at least one unit.
  if (!Array.isArray(value) || value.length === 0) return undefined;
  const units = value.map(readUnit);
  return units.every((unit) => unit !== undefined) ? units : undefined;
};

const readResourceType: Reader<TrackerResourceType> = (value) =>
  value === 'Observation' || value === 'Procedure' ? value : undefined;

const trackerReaders: Readers<TrackerRecord> = {
  id: asString,
  metricId: asString,
  name: asString,
  description: asString,
  resourceType: readResourceType,
  system: asString,
  code: asString,
  units: readUnits,
  unit: asString,
  target: asNumber,
  order: asNumber,
  color: asString,
  icon: asString,
};
const trackerFields = objectOf(trackerReaders);

/** Throws for a damaged tracker. The error names fields only, because their values can be personal. */
export function readTracker(value: unknown): TrackerRecord {
  const { id, name, resourceType, units, ...optional } = trackerFields(value) ?? {};
  const damaged = damagedFields(trackerReaders, value);
  // An empty id is rejected, but an empty name is allowed. The defaults for system and color come
  // before the spread, so that given values replace them.
  if (damaged.length === 0 && id && name !== undefined && resourceType && units)
    return { system: TRACKER_CODE_SYSTEM, color: colors.accent, ...optional, id, name, resourceType, units };
  // A required field of the wrong type is both missing and damaged, as with units of [], and the
  // Set names it once. Units of null are only missing, and a target of the wrong type is only
  // damaged.
  const missing = Object.entries({ id, name, resourceType, units }).flatMap(([field, read]) => (read ? [] : [field]));
  throw new Error(`The catalogue has a damaged tracker: ${[...new Set([...missing, ...damaged])].join(', ')}`);
}
