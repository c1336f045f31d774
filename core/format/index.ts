export { loadLocalePolyfills } from '@/platform/device/localeFacilities';
export { buildDateFormatter, dateFormatter, dateFormatters } from './dateFormatter';
export { getDayISOString, getStartOfDate, localISOString } from './isoDate';
export { listText } from './listText';
export {
  buildNumberFormatter,
  maximumBodyFatPercentDecimals,
  maximumCommonDecimals,
  maximumFeetDecimals,
  numberFormatter,
  numberFormatters,
} from './numberFormatter';
export { numberFormatUnit, numberUnitFormats } from './numberFormatUnit';
export {
  convertToISONumber,
  decimalSeparators,
  parseNumber,
  preformatFloat,
  shortenNumber,
  toLocaleNumberFixed,
} from './numberText';
