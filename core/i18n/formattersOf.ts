import { byOptions, remember } from '@/core/remember';
import { getLocales } from '@/platform/device/locale';
import { formattingTag } from './formattingTag';
import { inPresentTimeZone } from './inPresentTimeZone';

/** The device's variant of a language. Regions write numbers differently: in Mexico, "10.000" means ten. */
const regionalTag = (language: string) =>
  getLocales().find(({ languageCode }) => languageCode === language)?.languageTag ?? language;

/** How numbers, dates and lists are written within the texts of a language. */
export const formattersOf = remember((language: string) => {
  const tag = formattingTag(regionalTag(language));
  const dates = inPresentTimeZone(() =>
    byOptions((options?: Intl.DateTimeFormatOptions) => new Intl.DateTimeFormat(tag, options)),
  );
  return {
    // The default matcher throws for a regional tag on native: see `loadLocalePolyfills`.
    numbers: byOptions(
      (options?: Intl.NumberFormatOptions) => new Intl.NumberFormat(tag, { localeMatcher: 'lookup', ...options }),
    ),
    dates: (options?: Intl.DateTimeFormatOptions) => dates()(options),
    lists: byOptions((options?: Intl.ListFormatOptions) => new Intl.ListFormat(formattingTag(language), options)),
  };
});
