import type { TrackerUnitType } from '../model/types';
import { trackTileI18n } from './i18n';

/** The server's word for the amount in a unit, with its number as long as `skipInterpolation` isn't set. */
export function unitDisplay(unit: TrackerUnitType, value: number, skipInterpolation = false) {
  const { display, displayZero, displayOne, displayTwo, displayFew, displayMany, displayOther } = unit;
  const forms = {
    zero: displayZero,
    one: displayOne,
    two: displayTwo,
    few: displayFew,
    many: displayMany,
    other: displayOther,
  };
  const category = new Intl.PluralRules(trackTileI18n.language).select(value);
  const words =
    (value === 0 && displayZero) ||
    forms[category] ||
    `{{count}} ${display.charAt(0).toUpperCase()}${display.slice(1)}`;
  return words
    .replace('{{count}}', skipInterpolation ? '' : String(value))
    .replace(/\s+/g, ' ')
    .trim();
}
