/*
 * Lets the user enter a weight range in lb or kg and hands it back together with its unit. The
 * system in use decides the unit and the lowest weight; it comes from the toggle first, then from
 * the stored range, then from the user's preference.
 */
import { useState } from 'react';
import type { MeasurementSystem } from '@/common/fields';
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { PreferenceType, useMeasurementPreference } from '@/core/preferences';
import { formatUnit } from '@/core/units';
import type { WeightUnit } from '@/graphql/schemaTypes.generated';
import { RangeInputForm } from '../inputs/RangeInputForm';
import type { WeightRangeParams } from '../routes';
import { MeasurementSystemToggle } from './MeasurementSystemToggle';

const weights: Record<MeasurementSystem, { unit: WeightUnit; lowest: number }> = {
  imperial: { unit: 'lb', lowest: 70 },
  metric: { unit: 'kg', lowest: 30 },
};

const rules = (lowest: number) => ({
  lowest,
  tooLow: t('e0f4c940f71907b665f085f609b6054a', {
    defaultValue: 'Weight must be {{weight}} or greater',
    weight: lowest,
  }),
  maxTooLow: t('The max weight needs to be larger than the minimum'),
  minTooHigh: t('The minimum weight needs to be less than the max'),
});

/** A stored range opens in its own unit. Changing the unit changes the user's preference too, and clears the inputs. */
export default function WeightRangeEditor({ route }: ScreenProps<WeightRangeParams>) {
  const { question, currentValue, onSavePressed } = route.params ?? {};
  const [preferred, setPreferred] = useMeasurementPreference(PreferenceType.Base);
  // Undefined until the toggle is used, which tells an untouched form from one whose unit was
  // changed.
  const [chosen, setChosen] = useState<MeasurementSystem>();
  // A range without a unit gives no system here, and the preference decides.
  const stored = currentValue?.unit && (currentValue.unit === 'lb' ? 'imperial' : 'metric');
  const system = chosen ?? (stored || preferred);
  const { unit, lowest } = weights[system];
  // The key changes with the chosen system, so the form is mounted anew without initial values.
  // Otherwise a 90 entered as kg would stay and be saved as 90 lb. Toggling back doesn't restore
  // the stored range, since chosen stays set.
  return (
    <RangeInputForm
      key={chosen}
      message={question}
      unit={formatUnit(unit)}
      initial={chosen ? undefined : currentValue}
      rules={rules(lowest)}
      onSave={(range) => onSavePressed?.({ ...range, unit })}
      subheader={
        <MeasurementSystemToggle
          system={system}
          onChange={(other) => {
            // Needed besides the preference, since the unit of a stored range would otherwise win
            // over it.
            setChosen(other);
            setPreferred(other);
          }}
        />
      }
    />
  );
}
