/*
 * Injects the user's measurement preferences into components, with one wrapper for each kind of
 * preference. Each calls `useMeasurementPreference` with its own type and names the resulting
 * props after it. Because the names differ, several wrappers can be put around one component
 * without overwriting each other's props.
 */
import { injectProps } from '@/core/hocs';
import { PreferenceType, useMeasurementPreference } from '@/core/preferences';

/**
 * The prop names are what wrapped components read, so renaming one here means renaming it there.
 */
export const withPreferredMeasurement = injectProps('WithPreferredMeasurement', () => {
  const [measurementPreference, setMeasurementPreference] = useMeasurementPreference(PreferenceType.Base);
  return { measurementPreference, setMeasurementPreference };
});

export const withPreferredPefMeasurement = injectProps('WithPreferredPefMeasurement', () => {
  const [pefMeasurementPreference, setPefMeasurementPreference] = useMeasurementPreference(PreferenceType.Pef);
  return { pefMeasurementPreference, setPefMeasurementPreference };
});

export const withPreferredGlucoseMeasurement = injectProps('WithPreferredGlucoseMeasurement', () => {
  const [glucoseMeasurementPreference, setGlucoseMeasurementPreference] = useMeasurementPreference(
    PreferenceType.Glucose,
  );
  return { glucoseMeasurementPreference, setGlucoseMeasurementPreference };
});

export const withPreferredKetoneMeasurement = injectProps('WithPreferredKetoneMeasurement', () => {
  const [ketoneMeasurementPreference, setKetoneMeasurementPreference] = useMeasurementPreference(PreferenceType.Ketone);
  return { ketoneMeasurementPreference, setKetoneMeasurementPreference };
});

/**
 * Injects the value alone, so a wrapped component can show this preference but gets no setter for
 * it.
 */
export const withPreferredBreathKetoneMeasurement = injectProps('WithPreferredBreathKetoneMeasurement', () => {
  const [breathKetoneMeasurementPreference] = useMeasurementPreference(PreferenceType.BreathKetone);
  return { breathKetoneMeasurementPreference };
});

/**
 * Also without a setter, as for breath ketones.
 */
export const withPreferredBodyFatPercentMeasurement = injectProps('WithPreferredBodyFatPercentMeasurement', () => {
  const [bodyFatPercentMeasurementPreference] = useMeasurementPreference(PreferenceType.BodyFatPercent);
  return { bodyFatPercentMeasurementPreference };
});
