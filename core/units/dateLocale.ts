import { getBestAvailableLanguage } from '@/core/i18n/language';
import { dateLocaleOf } from '@/translations/tables';

/** What the date library needs to speak the app's language. */
export const getDateLocale = () => dateLocaleOf(getBestAvailableLanguage());
