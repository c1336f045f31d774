import { declareLanguage } from '@/platform/device/localeFacilities';
import { loadLanguage } from '@/translations/tables';
import { getBestAvailableLanguage, startInEnglish } from './language';

/**
 * Runs `start` once the user's translations are loaded, because many modules call `t` while they load. That is
 * immediate on native and in English. If the translations can't be fetched, the app starts in English.
 */
export function whenTextsAreReady(start: () => void) {
  const language = getBestAvailableLanguage();
  const loading = loadLanguage(language);
  if (!loading) return start();
  loading
    .then(() => declareLanguage(language))
    .catch((failure: unknown) => {
      console.warn('No texts in the language of the device:', String(failure));
      startInEnglish();
    })
    .then(start);
}
