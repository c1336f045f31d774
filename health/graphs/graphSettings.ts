/*
 * Holds what differs between the measurements that have a graph: the preference that sets the
 * unit, the converter to that unit, the colours and the value axis. `preferenceMap` defines which
 * measurements these are, and the other tables are typed by its keys, so a new entry there fails
 * to compile until it has a converter and a look. Callers first read the unit through
 * `preferenceMap`, then pass it along with the type to get the goal and the settings.
 */
import { AppColors } from '@/common/theme';
import { type Preferences, PreferenceType } from '@/core/preferences';
import {
  bodyFatPercentValueInPreferredUnit,
  breathKetoneValueInPreferredUnit,
  glucoseValueInPreferredUnit,
  ketoneValueInPreferredUnit,
  type PreferredValue,
  valueInPreferredUnit,
} from '@/core/units';
import { ObservationType } from '@/graphql/coding';
import type { BasicGoalFragment } from '@/graphql/mainApiFragments.generated';

/** Each number is also the index of the range's tab. */
export const DateRangeOptions = { OneWeek: 0, OneMonth: 1, SixMonth: 2 } as const;
/**
 * Shares its name with the object, and stands for the union of its numbers: 0, 1 or 2.
 */
export type DateRangeOptions = (typeof DateRangeOptions)[keyof typeof DateRangeOptions];

/** The preference that decides in which unit a graph shows its values. */
export const preferenceMap = {
  [ObservationType.Weight]: PreferenceType.Base,
  [ObservationType.WaistCircumference]: PreferenceType.Base,
  [ObservationType.BloodGlucose]: PreferenceType.Glucose,
  [ObservationType.Ketones]: PreferenceType.Ketone,
  [ObservationType.BreathKetones]: PreferenceType.BreathKetone,
  [ObservationType.BodyFatPercent]: PreferenceType.BodyFatPercent,
  [ObservationType.CGM]: PreferenceType.CGM,
} as const;

/** A measurement that has a graph. */
export type GraphType = keyof typeof preferenceMap;
/**
 * A union of the units of all preferences, so the compiler doesn't notice a unit of another
 * measurement. Take it from the preference that `preferenceMap` names for the type.
 */
export type PreferredUnit = Preferences[PreferenceType];

/**
 * Continuous glucose uses the same converter as blood glucose, but follows a preference of its
 * own.
 */
export const convertersToPreferredUnit: Record<GraphType, PreferredValue> = {
  [ObservationType.Weight]: valueInPreferredUnit,
  [ObservationType.WaistCircumference]: valueInPreferredUnit,
  [ObservationType.BloodGlucose]: glucoseValueInPreferredUnit,
  [ObservationType.Ketones]: ketoneValueInPreferredUnit,
  [ObservationType.BreathKetones]: breathKetoneValueInPreferredUnit,
  [ObservationType.BodyFatPercent]: bodyFatPercentValueInPreferredUnit,
  [ObservationType.CGM]: glucoseValueInPreferredUnit,
};

/** The goal's value in the preferred unit, or 0 without a goal. */
export function getMeasurementTarget(type: GraphType, unit: PreferredUnit, goal?: BasicGoalFragment | null) {
  // Only an exact quantity counts. A goal that has just a range gives the same result as no goal.
  const quantity = goal?.target?.detailQuantity;
  return convertersToPreferredUnit[type](quantity?.unit, quantity?.value, unit);
}

export type GraphSettings = {
  startColor: string;
  endColor: string;
  /** The value axis of a graph without values. */
  defaultLowValue: number;
  /**
   * Used together with the low value, and only if no point lies between the graph's dates; see
   * graphDomain.
   */
  defaultHighValue: number;
  /** Added to the value axis below the lowest and above the highest value. */
  padding: number;
};

/**
 * A span on the value axis, not one of dates.
 */
type Range = readonly [low: number, high: number];
/**
 * The default axis depends on the unit, but the padding is one number for all units: weights from
 * 68 to 70 get an axis from 63 to 75, be it in kilograms or in pounds.
 */
type Look = { colors: { start: string; end: string }; padding: number; range: (unit: PreferredUnit) => Range };

const { graphs } = AppColors;

const looks: Record<GraphType, Look> = {
  [ObservationType.Weight]: {
    colors: graphs.weight,
    padding: 5,
    range: (unit) => (unit === 'imperial' ? [100, 200] : [50, 100]),
  },
  [ObservationType.WaistCircumference]: {
    colors: graphs.waistCircumference,
    padding: 10,
    // Both are roughly the same span, since 10 and 100 times 2.54 are 25.4 and 254.
    range: (unit) => (unit === 'imperial' ? [10, 100] : [25, 254]),
  },
  [ObservationType.BloodGlucose]: {
    colors: graphs.glucose,
    padding: 10,
    // Any unit other than mg/dL gets the second, much smaller scale.
    range: (unit) => (unit === 'mg/dL' ? [90, 120] : [4, 7]),
  },
  [ObservationType.Ketones]: { colors: graphs.ketones, padding: 0.2, range: () => [0, 10] },
  [ObservationType.BreathKetones]: { colors: graphs.breathKetones, padding: 0.2, range: () => [0, 10] },
  [ObservationType.BodyFatPercent]: { colors: graphs.bodyFatPercent, padding: 0.2, range: () => [0, 100] },
  [ObservationType.CGM]: {
    colors: graphs.continuousGlucoseMonitoring,
    padding: 10,
    range: (unit) => (unit === 'mg/dL' ? [70, 120] : [4, 7]),
  },
};

/**
 * For weight in imperial units this gives the weight colours, an axis from 100 to 200 and a
 * padding of 5. Callers spread the result into props, so a memoized graph compares strings and
 * numbers, not the new object.
 */
export function getGraphSettings(type: GraphType, unit: PreferredUnit): GraphSettings {
  const { colors, padding, range } = looks[type];
  const [defaultLowValue, defaultHighValue] = range(unit);
  return { startColor: colors.start, endColor: colors.end, defaultLowValue, defaultHighValue, padding };
}
