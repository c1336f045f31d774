import { codeSystems } from '@/core/config';
import type { TrackerRecord, TrackerUnitType, TrackerValueRecord } from './types';

/** Durations are stored in seconds, whatever the units of their tracker. */
const SECONDS: TrackerUnitType = {
  code: 's',
  unit: 's',
  display: 'seconds',
  system: codeSystems.ucum,
  default: true,
  target: 0,
};
const PLAIN_NUMBER: TrackerUnitType = { code: '1', unit: '1', display: '', system: codeSystems.ucum, default: true };

const secondsOfUnit = new Map<string | undefined, number>([
  ['s', 1],
  ['min', 60],
  ['h', 3600],
]);

export function getStoredUnitType(tracker: TrackerRecord): TrackerUnitType {
  if (tracker.resourceType === 'Procedure') return SECONDS;
  return tracker.units.find((unit) => unit.default) ?? tracker.units[0] ?? PLAIN_NUMBER;
}

export const getPreferredUnitType = (tracker: TrackerRecord): TrackerUnitType =>
  tracker.units.find(({ unit }) => unit === tracker.unit) ??
  tracker.units.find((unit) => unit.default) ??
  tracker.units[0] ??
  getStoredUnitType(tracker);

function convert(value: number, from: TrackerUnitType, to: TrackerUnitType) {
  const fromSeconds = secondsOfUnit.get(from.code);
  const toSeconds = secondsOfUnit.get(to.code);
  return fromSeconds && toSeconds && fromSeconds !== toSeconds ? (value * fromSeconds) / toSeconds : value;
}

/** Rounds to whole minutes or hours if the stored unit is smaller. */
export function convertToPreferredUnit(value: number, tracker: TrackerRecord) {
  const converted = convert(value, getStoredUnitType(tracker), getPreferredUnitType(tracker));
  // Summing and converting leave floating-point errors such as 0.30000000000000004.
  return Math.abs(converted) < Math.abs(value) ? Math.round(converted) : Number(converted.toFixed(6));
}

/** Never rounds, so that the stored value converts back to the amount that was entered. */
export const convertToStoreUnit = (value: number, tracker: TrackerRecord) =>
  convert(value, getPreferredUnitType(tracker), getStoredUnitType(tracker));

/** The tracker with its stored unit as the preferred one, so that amounts aren't converted. */
export function inStoredUnit(tracker: TrackerRecord): TrackerRecord {
  const stored = getStoredUnitType(tracker);
  return { ...tracker, units: [stored], unit: stored.unit };
}

export const sumOf = (values: TrackerValueRecord[] = []) => values.reduce((sum, { value }) => sum + value, 0);

/** A day's total as the user sees it: converted once, after adding up. */
export const dayTotal = (values: TrackerValueRecord[] | undefined, tracker: TrackerRecord) =>
  convertToPreferredUnit(sumOf(values), tracker);
