import { getBestAvailableLanguage } from '@/core/i18n/language';

/** "Vegan, Mostly Plants": a row of choices, without an "and". */
export const listText = (items: readonly string[]) => items.join(getBestAvailableLanguage() === 'ar' ? '، ' : ', ');
