/*
 * Injects the user's measurement preferences into components. `withPreference` holds the shared
 * logic: it reads one preference with the hook and lets `propsOf` name the props. The exported
 * wrappers differ only in the preference, the display name and those prop names, which are
 * distinct so that wrappers can be stacked.
 */
import type { ComponentType } from 'react';
import { type Preferences, PreferenceType, useMeasurementPreference } from '@/core/preferences';
import { asWrapperOf } from '@/core/shared';

/**
 * Lets callers import the enum from the same module as the wrappers.
 */
export { PreferenceType };

/**
 * Ties the accepted value to the preference's key, so a setter can't be given another preference's
 * unit.
 */
type Setter<Key extends PreferenceType> = (value: Preferences[Key]) => void;

/** Builds a higher-order component that injects a preference, and usually its setter, as props. */
const withPreference =
  <Key extends PreferenceType, Injected extends object>(
    preference: Key,
    name: string,
    propsOf: (value: Preferences[Key], setValue: Setter<Key>) => Injected,
  ) =>
  <Props extends object>(Component: ComponentType<Props & Injected>) =>
    asWrapperOf(Component, name, function WithPreference(props: Props) {
      // The hook's pair of value and setter is spread into the two arguments of `propsOf`. The
      // injected props come last and so win over the parent's.
      return <Component {...props} {...propsOf(...useMeasurementPreference(preference))} />;
    });

export const withPreferredMeasurement = withPreference(
  PreferenceType.Base,
  'WithPreferredMeasurement',
  (measurementPreference, setMeasurementPreference) => ({ measurementPreference, setMeasurementPreference }),
);

export const withPreferredPefMeasurement = withPreference(
  PreferenceType.Pef,
  'WithPreferredPefMeasurement',
  (pefMeasurementPreference, setPefMeasurementPreference) => ({
    pefMeasurementPreference,
    setPefMeasurementPreference,
  }),
);

export const withPreferredGlucoseMeasurement = withPreference(
  PreferenceType.Glucose,
  'WithPreferredGlucoseMeasurement',
  (glucoseMeasurementPreference, setGlucoseMeasurementPreference) => ({
    glucoseMeasurementPreference,
    setGlucoseMeasurementPreference,
  }),
);

export const withPreferredKetoneMeasurement = withPreference(
  PreferenceType.Ketone,
  'WithPreferredKetoneMeasurement',
  (ketoneMeasurementPreference, setKetoneMeasurementPreference) => ({
    ketoneMeasurementPreference,
    setKetoneMeasurementPreference,
  }),
);

/**
 * `propsOf` ignores the setter here, so the component receives the value only.
 */
export const withPreferredBreathKetoneMeasurement = withPreference(
  PreferenceType.BreathKetone,
  'WithPreferredBreathKetoneMeasurement',
  (breathKetoneMeasurementPreference) => ({ breathKetoneMeasurementPreference }),
);

export const withPreferredBodyFatPercentMeasurement = withPreference(
  PreferenceType.BodyFatPercent,
  'WithPreferredBodyFatPercentMeasurement',
  (bodyFatPercentMeasurementPreference) => ({ bodyFatPercentMeasurementPreference }),
);
