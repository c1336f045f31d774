/*
 * Edits the fasting duration that triggers an automatic post, using the shared `RangeInputForm`.
 * The route holds the duration as a tuple, while the form works with an object of `min` and `max`,
 * so this screen converts in both directions.
 */
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { FastDuration } from '../../about/forumSettings';
import type { CircleInputParams } from '../../routes';
import { RangeInputForm } from '../inputs/RangeInputForm';

/**
 * Besides the limits of order and size, `minMissing` supplies a message for a maximum entered
 * alone.
 */
const rules = () => ({
  lowest: 8,
  tooLow: t('b979558f46155b863d9c34de8b730fd1', {
    defaultValue: 'The fast duration needs to be at least 8 hours long',
  }),
  maxTooLow: t('24c314d1490ecc06b837b7f69d5ef5d9', {
    defaultValue: 'The maximum fast duration needs to be larger than the minimum',
  }),
  minTooHigh: t('460409c8b47972698633f7fb00db14ea', {
    defaultValue: 'The minimum fast duration needs to be less than the maximum',
  }),
  minMissing: t('4f701be142c7af047529fe8043a6657f', {
    defaultValue: 'The minimum fast duration must be set with a maximum',
  }),
});

export default function FastDurationRangeScreen({ route }: ScreenProps<CircleInputParams<FastDuration>>) {
  const { currentValue, onSavePressed } = route.params ?? {};
  // A one-element tuple leaves `max` undefined, and an absent value leaves both ends empty.
  const [min, max] = currentValue ?? [];
  return (
    <RangeInputForm
      message={t('4297d84da8d90f114282906c070fe8d9', {
        defaultValue:
          'Choose what fasting duration will generate an automatic post in your Circle’s discussion section. For example: “Maya just completed a XX hour fast!”',
      })}
      labels={{
        min: t('2e4114f0e26d5d2c7a540048864dbb29', { defaultValue: 'A fast lasting a minimum of' }),
        max: t('5022d5583fc8b3c924b7f117edaa3a97', { defaultValue: 'To fasts lasting up to' }),
      }}
      unit={t('73cdddd7730abfc13a55efb9f5685a3b', { defaultValue: 'hours' })}
      initial={{ min, max }}
      rules={rules()}
      onSave={(range) => {
        // The tuple begins with the minimum, so without one there is nothing to save. Otherwise 16
        // with no maximum gives [16], 16 and 16 also give [16], and 12 and 18 give [12, 18].
        if (range.min == null) return;
        // Fasts of exactly one duration would hardly occur, so equal bounds mean "at least".
        onSavePressed?.(range.max == null || range.max === range.min ? [range.min] : [range.min, range.max]);
      }}
    />
  );
}
