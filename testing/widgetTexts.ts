import { renderHook } from '@testing-library/react';
import { i18nInstance } from '@/core/i18n';
import { useTranslation } from '@/experts/widget/text';
import { loadLanguage } from '@/translations/tables';

/** Switches the app to a language, and returns the expert widget's texts and formats in it. */
export async function widgetTextsIn(languageTag: string) {
  await loadLanguage('es');
  await i18nInstance.changeLanguage(languageTag);
  return renderHook(() => useTranslation()).result.current;
}
