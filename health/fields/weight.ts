/*
 * Defines the weight question of the health profile: how a weight is saved, cleared and shown, and
 * which values are allowed. Weights are converted to kilograms before they are stored, and the
 * user's measurement system matters only for display. The savers and the clearing function take
 * the client first and return the handler that the field calls. A weight goal can be turned into
 * the shape of a weight, so that the same display functions serve both.
 */
import type { ApolloClient } from '@apollo/client';
import {
  type FieldContext,
  FieldType,
  type MeasurementField,
  type MeasurementSystem,
  OvraDataFields,
} from '@/common/fields';
import { Analytics, Events } from '@/core/analytics';
import { maximumCommonDecimals } from '@/core/format';
import { t } from '@/core/i18n';
import { preferredMeasurementUnitDisplay } from '@/core/units';
import { codeWithSystemForObservationType, codingForObservationType, ObservationType } from '@/graphql/coding';
import type { BasicGoalFragment } from '@/graphql/mainApiFragments.generated';
import { mutationCreateGoal } from '../measurements/goals';
import {
  type CustomObservationVariables,
  getMutationCreateObservationVariables,
  kgValue,
} from '../measurements/measurementInput';
import { createMeasurement, mutationDeleteObservation } from '../measurements/mutations';
import type { CachedObservation } from '../observations/observationCache';
import { DeleteWeightMutationDocument } from './fields.generated';

/**
 * `code` is optional because a weight made from a goal has none.
 */
type Weight = Omit<CachedObservation, 'code'> & Partial<Pick<CachedObservation, 'code'>>;
type Stored = Weight | null | undefined;

const events = Events.tiles.progress.weight;

export const onSave =
  (client: ApolloClient) =>
  (value: number, unit: string, effectiveDate?: Date, customObservationVariables?: CustomObservationVariables) => {
    // Not awaited, so tracking doesn't delay the save. The event is sent before the outcome is
    // known.
    void Analytics.track(events.logged);
    const { observation } = getMutationCreateObservationVariables({
      observationType: ObservationType.Weight,
      value: kgValue(unit, value),
      effectiveDate,
      customObservationVariables,
    });
    return createMeasurement(client, observation, codeWithSystemForObservationType(ObservationType.Weight));
  };

/**
 * Stands in for the code of a stored weight that lacks one, as the deletion takes a whole
 * observation. A code in `stored` wins, because it is spread later.
 */
const code = { coding: [codingForObservationType(ObservationType.Weight)] };

/**
 * Without an id, as for a weight made from a goal, there is nothing to delete and the handler
 * returns undefined.
 */
export const onClearConstructor = (stored: Stored, client: ApolloClient) => () =>
  stored?.id
    ? mutationDeleteObservation({ code, ...stored, id: stored.id }, client, DeleteWeightMutationDocument)
    : undefined;

export const onSaveGoal = (client: ApolloClient) => (value: number, unit: string) => {
  void Analytics.track(events.targetSet);
  // The value isn't converted here, so its unit goes along. The unit comes before the value,
  // unlike in the handler's own parameters. The goal starts now.
  return mutationCreateGoal(ObservationType.Weight, unit, value, new Date(), client);
};

/** Converts a goal to a weight, for components that show weights. */
export const getObservationAdapterFromGoal = (goal: BasicGoalFragment | null | undefined): Weight | undefined =>
  goal
    ? {
        id: null,
        effectiveDateTime: goal.startDate,
        valueQuantity: { unit: 'kg', value: goal.target?.detailQuantity?.value ?? 0 },
      }
    : undefined;

/**
 * An empty text becomes undefined, so that callers have a single case for no value.
 */
export const getDisplayValue = (stored: Stored, system?: MeasurementSystem) =>
  preferredMeasurementUnitDisplay(stored?.valueQuantity?.unit, stored?.valueQuantity?.value, system) || undefined;

/**
 * Without this check, a null date would become the start of 1970.
 */
export const getLastUpdateTime = (stored: Stored) =>
  stored?.effectiveDateTime ? new Date(stored.effectiveDateTime) : null;

const limits = (lower: number, upper: number) => ({ lower, upper });
/**
 * The hard limits are the same for everyone, and only the soft ones vary. With the default of 50
 * to 165, a weight of 170 kg is beyond the soft limits but within the hard ones.
 */
const softHardBounds = (lower: number, upper: number) => ({
  unit: 'kg',
  hard: limits(32, 250),
  soft: limits(lower, upper),
});

/**
 * `save` is a parameter so that a caller can store the weight in another way and keep the rest of
 * the field.
 */
export const createWeightFieldDataWithParams = (
  stored: Stored,
  system: MeasurementSystem | undefined,
  save: (client: ApolloClient) => MeasurementField['onSave'],
  client: ApolloClient,
): MeasurementField => ({
  type: FieldType.measurement,
  id: OvraDataFields.weight,
  title: t('weight-title-text', { defaultValue: 'Weight' }),
  value: stored,
  displayValue: getDisplayValue(stored, system),
  units: { imperial: 'lb', metric: 'kg' },
  onSave: save(client),
  onClear: onClearConstructor(stored, client),
  lastUpdatedTime: getLastUpdateTime(stored),
  bounds: { unit: 'kg', ...limits(32, 250) },
  decimalPlaces: maximumCommonDecimals,
  alertMessage: t('alert-measurement-message', { defaultValue: 'Please confirm your entry is correct.' }),
  softHardBounds: {
    default: softHardBounds(50, 165),
    gender: { male: softHardBounds(65, 165), female: softHardBounds(50, 140) },
  },
});

export const createWeightFieldData = (stored: Stored, { measurementSystem }: FieldContext, client: ApolloClient) =>
  createWeightFieldDataWithParams(stored, measurementSystem, onSave, client);
