/*
 * Lets the user enter an age range in years, from 16 up, and passes the result to the callback in
 * the route's parameters.
 */
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { RangeInputForm } from '../inputs/RangeInputForm';
import type { AgeRangeParams } from '../routes';

/**
 * A function, so that the texts are looked up on rendering and not when the module loads.
 */
const rules = () => ({
  lowest: 16,
  tooLow: t('Age must be 16 or greater'),
  maxTooLow: t('The maximum age needs to be larger than the minimum'),
  minTooHigh: t('The minimum age needs to be less than the maximum'),
});

export default function AgeRangeEditor({ route }: ScreenProps<AgeRangeParams>) {
  const { question, currentValue, onSavePressed } = route.params ?? {};
  return (
    <RangeInputForm
      message={question}
      unit={t('years')}
      initial={currentValue}
      rules={rules()}
      onSave={(range) => onSavePressed?.(range)}
    />
  );
}
