/*
 * Edits an age range by passing the route's question, current range and save callback to the
 * shared `RangeInputForm`, along with the age limits and their messages.
 */
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { AgeRangeParams } from '../../routes';
import { RangeInputForm } from '../inputs/RangeInputForm';

/**
 * A function rather than a constant, so the messages are translated at render and not when the
 * module loads.
 */
const rules = () => ({
  lowest: 16,
  tooLow: t('6216dbbeab6a463476385ffe6c982935', { defaultValue: 'Age must be 16 or greater' }),
  maxTooLow: t('94f6a644abf1d803cdb8c6dac3b1d9ca', {
    defaultValue: 'The maximum age needs to be larger than the minimum',
  }),
  minTooHigh: t('c9a6bd5c6249433ccd3e9b82100ac405', {
    defaultValue: 'The minimum age needs to be less than the maximum',
  }),
});

export default function AgeRangeEditor({ route }: ScreenProps<AgeRangeParams>) {
  // Params may be absent; the form then starts without a range, and saving calls nothing.
  const { question, currentValue, onSavePressed } = route.params ?? {};
  return (
    <RangeInputForm
      message={question}
      unit={t('75aeb98e5241592ad6a6c2c4c78a16ef', { defaultValue: 'years' })}
      initial={currentValue}
      rules={rules()}
      onSave={(range) => onSavePressed?.(range)}
    />
  );
}
