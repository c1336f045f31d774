/*
 * Edits the range of fasting hours that leads to an automatic post. The setting is stored as a
 * list of one or two bounds, which is unpacked into `min` and `max` for `RangeInputForm` and
 * packed again in `onSave`.
 */
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { RangeInputForm } from '../inputs/RangeInputForm';
import type { FastDuration } from '../model/forumSettings';
import type { CircleInputParams } from '../routes';

/**
 * A function, so that the messages are translated at render time and not when the module loads.
 */
const rules = () => ({
  lowest: 8,
  tooLow: t('The fast duration needs to be at least 8 hours long'),
  maxTooLow: t('The maximum fast duration needs to be larger than the minimum'),
  minTooHigh: t('The minimum fast duration needs to be less than the maximum'),
  minMissing: t('The minimum fast duration must be set with a maximum'),
});

export default function FastDurationRangeScreen({ route }: ScreenProps<CircleInputParams<FastDuration>>) {
  const { currentValue, onSavePressed } = route.params ?? {};
  // `[12]` leaves `max` undefined, and an unset range leaves both undefined.
  const [min, max] = currentValue ?? [];
  return (
    <RangeInputForm
      message={t(
        'Choose what fasting duration will generate an automatic post in your Circle’s discussion section. For example: “Maya just completed a XX hour fast!”',
      )}
      labels={{
        min: t('A fast lasting a minimum of'),
        max: t('To fasts lasting up to'),
      }}
      unit={t('hours')}
      initial={{ min, max }}
      rules={rules()}
      onSave={(range) => {
        // Nothing is saved without a minimum. Otherwise 12 and 12 become `[12]`, while 16 and 72
        // become `[16, 72]`.
        if (range.min == null) return;
        // Fasts of exactly one duration would hardly occur, so equal bounds mean "at least".
        onSavePressed?.(range.max == null || range.max === range.min ? [range.min] : [range.min, range.max]);
      }}
    />
  );
}
