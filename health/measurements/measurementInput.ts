/*
 * Turns an entered measurement into the variables of the mutations that create observations and
 * goals. A value first goes through `storedValue`, which picks the converter for its type; the two
 * builders then expect it in the stored unit and don't convert it again. Both tag the record with
 * `datasetTag` and write the date as a local ISO string.
 */
import { codeSystems } from '@/core/config';
import { localISOString } from '@/core/format';
import {
  glucoseConcentrationMassToMolarConcentration,
  inToCm,
  ketoneConcentrationMassToMolarConcentration,
  lbToKg,
  type UnitSymbol,
} from '@/core/units';
import { codingForObservationType, ObservationType, ovraDataset, valueForObservationType } from '@/graphql/coding';
import type { CodingIn, GoalIn, ObservationIn } from '@/graphql/schemaTypes.generated';

export const DATASET_TAG_SYSTEM = codeSystems.dataset;
/** The first tag of every record that the app writes. */
export const datasetTag = { code: ovraDataset, system: DATASET_TAG_SYSTEM };

type Measurement = {
  observationType: ObservationType;
  /** In the unit in which the type is stored. */
  value: number;
  /** Now, if absent. */
  effectiveDate?: Date;
};

export type CustomObservationVariables = {
  /** Codings that come before that of the type. Empty ones are left out. */
  code?: { coding?: readonly (CodingIn | null | undefined)[] };
  meta?: { tag?: readonly CodingIn[] };
};

/**
 * An absent or empty `id` leaves the field out altogether, instead of sending it empty. Custom
 * tags follow the dataset tag, whereas custom codings precede the type's own.
 */
export function getMutationCreateObservationVariables({
  observationType,
  value,
  effectiveDate,
  customObservationVariables: { code, meta } = {},
  id,
}: Measurement & { customObservationVariables?: CustomObservationVariables; id?: string }): {
  observation: ObservationIn;
} {
  // The loose comparison drops both null and undefined.
  const codings = (code?.coding ?? []).filter((coding) => coding != null);
  return {
    observation: {
      ...(id && { id }),
      resourceType: 'Observation',
      code: { coding: [...codings, codingForObservationType(observationType)] },
      effectiveDateTime: localISOString(effectiveDate),
      meta: { tag: [datasetTag, ...(meta?.tag ?? [])] },
      ...valueForObservationType(observationType, value),
    },
  };
}

/**
 * `detailQuantity` stays undefined if the type's value isn't a quantity.
 */
export const getMutationCreateGoalVariables = ({
  observationType,
  value,
  effectiveDate,
}: Measurement): { goal: GoalIn } => ({
  goal: {
    description: {},
    resourceType: 'Goal',
    meta: { tag: [datasetTag] },
    startDate: localISOString(effectiveDate),
    target: {
      detailQuantity: valueForObservationType(observationType, value)?.valueQuantity,
      measure: { coding: [codingForObservationType(observationType)] },
    },
  },
});

type ToMetric = (unit: UnitSymbol, value: number) => number;

/**
 * Inches become centimetres and pounds kilograms, so 2.5 in gives 6.35. Other units pass through:
 * 90 mg/dL stays 90, which is why glucose and ketones need converters of their own.
 */
export const convertToMetricIfNecessary: ToMetric = (unit, value) => {
  if (unit === 'in') return inToCm(value);
  return unit === 'lb' ? lbToKg(value) : value;
};

/**
 * For example, 90 mg/dL becomes 5 mmol/L, while 5 mmol/L stays 5.
 */
export const convertGlucoseToMetricIfNecessary: ToMetric = (unit, value) =>
  unit === 'mg/dL' ? glucoseConcentrationMassToMolarConcentration(value) : value;

/**
 * The factor differs from that of glucose: here 10.411 mg/dL is 1 mmol/L.
 */
export const convertKetonesToMetricIfNecessary: ToMetric = (unit, value) =>
  unit === 'mg/dL' ? ketoneConcentrationMassToMolarConcentration(value) : value;

/** Treats every unit except kilograms as pounds, even a missing one. */
export const kgValue: ToMetric = (unit, value) => (unit === 'kg' ? value : lbToKg(value));

/**
 * Types that aren't listed fall back to `convertToMetricIfNecessary`. A new type measured in mg/dL
 * but stored in mmol/L needs an entry here, or its value would be stored unconverted.
 */
const converters = new Map<ObservationType, ToMetric>([
  [ObservationType.BloodGlucose, convertGlucoseToMetricIfNecessary],
  [ObservationType.Ketones, convertKetonesToMetricIfNecessary],
]);

/** Converts an entered value to the unit in which its type is stored. */
export const storedValue = (type: ObservationType, unit: UnitSymbol, value: number) =>
  (converters.get(type) ?? convertToMetricIfNecessary)(unit, value);
