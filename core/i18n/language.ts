import { findBestLanguageTag } from '@/platform/device/locale';
import { SupportedLocales } from '@/translations/tables';

const best = findBestLanguageTag(SupportedLocales);
const language = SupportedLocales.find((supported) => supported === best?.languageTag) ?? 'en';

/** Chosen once at start-up: a change of the device language takes effect at the next start. */
export const getBestAvailableLanguage = () => language;

export const isLanguageRightToLeft = () => best?.isRTL ?? false;
