import { lowerCase } from '@/core/i18n';
import type { TrackerRecord } from '../model/types';
import { getPreferredUnitType } from '../model/units';
import { numberFormatters } from './formatters';
import { t } from './i18n';

/** A day's amount as an accessibility label for the ring or the column. */
export function describeAmount(tracker: TrackerRecord, value: number) {
  const unit = getPreferredUnitType(tracker);
  return t('{{name}}: {{value}} of {{target}} {{unit}}', {
    name: tracker.name,
    value: numberFormatters.numberFormat(value),
    target: numberFormatters.numberFormat(tracker.target ?? unit.target ?? 0),
    unit: lowerCase(unit.display),
  });
}
