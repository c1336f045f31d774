import { declareLanguage } from '@/platform/device/localeFacilities';
import { loadLanguage } from '@/translations/tables';
import { getBestAvailableLanguage } from './language';

/**
 * Runs `start` when the tables of the user's language are there: many modules look texts up while they load. At once on
 * a phone and in English. Tables that can't be fetched don't stop the app: it speaks English.
 */
export function whenTextsAreReady(start: () => void) {
  const language = getBestAvailableLanguage();
  const loading = loadLanguage(language);
  if (!loading) return start();
  loading
    .then(() => declareLanguage(language))
    .catch((failure: unknown) => console.warn('No texts in the language of the device:', String(failure)))
    .then(start);
}
