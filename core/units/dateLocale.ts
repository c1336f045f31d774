import { getBestAvailableLanguage } from '@/core/i18n/language';
import { dateLocaleOf } from '@/translations/tables';

/** The date-fns locale for the app's language. */
export const getDateLocale = () => dateLocaleOf(getBestAvailableLanguage());
