/*
 * Lists the languages on offer for a circle and picks the one that fits the device. An option's
 * value is what the lookup compares and returns, while its label is the translated name. A device
 * language outside the list gives undefined, which leaves a new circle without a preference.
 */
import { t } from '@/core/i18n';
import { getLocales } from '@/platform/device/locale';

/** The languages that a circle can name as its preferred one. */
export const languageOptions = [
  { value: 'ar', label: t('Arabic') },
  { value: 'bg', label: t('Bulgarian') },
  { value: 'ca', label: t('Catalan') },
  { value: 'zh-hans', label: t('Chinese (Simplified)') },
  { value: 'zh-hant', label: t('Chinese (Traditional)') },
  { value: 'zh-hk', label: t('Chinese (Hong Kong)') },
  { value: 'zh-tw', label: t('Chinese (Taiwan)') },
  { value: 'hr', label: t('Croatian') },
  { value: 'cs', label: t('Czech') },
  { value: 'da', label: t('Danish') },
  { value: 'nl', label: t('Dutch') },
  { value: 'en', label: t('English') },
  { value: 'fil', label: t('Filipino') },
  { value: 'fi', label: t('Finnish') },
  { value: 'fr', label: t('French') },
  { value: 'de', label: t('German') },
  { value: 'el', label: t('Greek') },
  { value: 'he', label: t('Hebrew') },
  { value: 'hi', label: t('Hindi') },
  { value: 'hu', label: t('Hungarian') },
  { value: 'id', label: t('Indonesian') },
  { value: 'it', label: t('Italian') },
  { value: 'ja', label: t('Japanese') },
  { value: 'ko', label: t('Korean') },
  { value: 'ms', label: t('Malay') },
  { value: 'nb', label: t('Norwegian') },
  { value: 'pl', label: t('Polish') },
  { value: 'pt', label: t('Portuguese') },
  { value: 'ro', label: t('Romanian') },
  { value: 'ru', label: t('Russian') },
  { value: 'sk', label: t('Slovak') },
  { value: 'es', label: t('Spanish') },
  { value: 'sv', label: t('Swedish') },
  { value: 'th', label: t('Thai') },
  { value: 'tr', label: t('Turkish') },
  { value: 'uk', label: t('Ukrainian') },
  { value: 'vi', label: t('Vietnamese') },
];

/** The option for the device's language, if there is one. */
export function deviceLanguageOption() {
  // Just the first locale counts; later ones aren't tried when it has no option.
  const [locale] = getLocales();
  if (!locale) return undefined;
  const { languageCode, languageTag } = locale;
  // The Chinese options differ by script or region, which only the whole tag tells.
  const matches = (value: string) =>
    languageCode === 'zh' ? languageTag.toLowerCase().includes(value) : value === languageCode;
  // Outside Chinese the code has to match exactly: a search within the tag would let en-CA find
  // ca, Catalan, before en. For Chinese the lower-cased tag has to contain the option's value. So
  // zh-TW gives zh-tw, and zh-Hant-HK gives zh-hant, as zh-hk isn't a continuous part of
  // zh-hant-hk. A plain zh-CN contains none of the values and gives undefined.
  return languageOptions.find(({ value }) => matches(value))?.value;
}
