import { findBestLanguageTag } from '@/platform/device/locale';
import { SupportedLocales } from '@/translations/tables';

const best = findBestLanguageTag(SupportedLocales)?.languageTag;
const language = SupportedLocales.find((supported) => supported === best) ?? 'en';

/** Chosen once: a change of the device's languages counts from the next start on. */
export const getBestAvailableLanguage = () => language;
