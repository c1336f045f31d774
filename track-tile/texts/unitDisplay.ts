import type { TrackerRecord, TrackerUnitType } from '../model/types';
import { t } from './i18n';

type Amount = {
  tracker: TrackerRecord;
  unit: TrackerUnitType;
  /** The amount, in `unit`. */
  value: number;
  /** Leaves the number out. */
  skipInterpolation?: boolean;
};

/** An amount's label: the translation under the tracker's id, else the server's plural form, else the unit's name. */
export function unitDisplay({ tracker, unit, value, skipInterpolation = false }: Amount) {
  const words = t(tracker.id, {
    count: value,
    skipInterpolation,
    defaultValue: `{{count}} ${unit.display.charAt(0).toUpperCase()}${unit.display.slice(1)}`,
    defaultValue_zero: unit.displayZero,
    defaultValue_one: unit.displayOne,
    defaultValue_two: unit.displayTwo,
    defaultValue_few: unit.displayFew,
    defaultValue_many: unit.displayMany,
    defaultValue_other: unit.displayOther,
  });
  return words.replace('{{count}}', '').replace(/\s+/g, ' ').trim();
}
