import { byOptions, remember } from '../format/onFirstUse';
import { formattingTag } from './language';

/** How a language writes numbers, dates and lists within its texts. */
export const formattersOf = remember((language: string) => {
  const tag = formattingTag(language);
  return {
    // The default matcher throws for a regional tag on native: see `loadLocalePolyfills`.
    numbers: byOptions(
      (options?: Intl.NumberFormatOptions) => new Intl.NumberFormat(tag, { localeMatcher: 'lookup', ...options }),
    ),
    dates: byOptions((options?: Intl.DateTimeFormatOptions) => new Intl.DateTimeFormat(tag, options)),
    lists: byOptions((options?: Intl.ListFormatOptions) => new Intl.ListFormat(tag, options)),
  };
});
