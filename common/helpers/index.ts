export { closeScreen } from './closeScreen';
export {
  type Country,
  countryComparer,
  getCountriesWithCodes,
  getCountryNameLocale,
  sortCountryData,
} from './countries';
export { getCountryFlag } from './countryFlags';
export { type Duration, durationFormatters, formatter } from './durations';
export { useDateFormatter, useNumberFormatter } from './formatters';
export { leadingDebounce } from './leadingDebounce';
export { type ProfileParams, profileRoute, profileRouteName, useProfileRoute } from './profileRoute';
export { StyleSheet } from './StyleSheet';
export * from './screen';
export { statesUS, statesUSReverse } from './statesUS';
export { getInitials, sanityCheckLength, toDecimal } from './text';
export { useLoaded } from './useLoaded';
export { useToday } from './useToday';

/** In milliseconds: a list whose end is reached again and again loads its next page once. */
export const onEndReachedDebounceValue = 1500;
