import type { InitOptions } from 'i18next';
import english from '@/translations/en/texts.json';
import spanish from '@/translations/es/texts.json';
import { supportedLanguages, TK_COMMON_UI_NAMESPACE, TK_WIDGET_NAMESPACE } from '../text';
import { commonUiTexts } from './commonUiTexts';

type Languages = Pick<Navigator, 'language'> & Partial<Pick<Navigator, 'languages'>>;

const detectorName = 'customBrowserDetector';

/** The user's first preferred language. Tests always run in English. */
export const getNavigatorLang = ({ languages, language }: Languages, { testMode = false } = {}) =>
  testMode ? 'en' : (languages?.[0] ?? language);

export const getBrowserLanguageDetector = () => ({
  name: detectorName,
  lookup: () => getNavigatorLang(window.navigator),
});

/** The options for an i18next instance of the widget's own. It needs the language detector and a "pseudo" processor. */
export const getWebTranslationOptions = (navigator: Languages): InitOptions => ({
  supportedLngs: supportedLanguages,
  nonExplicitSupportedLngs: true,
  fallbackLng: ['en'],
  ns: [TK_WIDGET_NAMESPACE],
  defaultNS: TK_WIDGET_NAMESPACE,
  detection: { order: [detectorName] },
  interpolation: { escapeValue: false },
  react: { useSuspense: false },
  resources: {
    en: { [TK_WIDGET_NAMESPACE]: english[TK_WIDGET_NAMESPACE], [TK_COMMON_UI_NAMESPACE]: commonUiTexts.en },
    es: { [TK_WIDGET_NAMESPACE]: spanish[TK_WIDGET_NAMESPACE], [TK_COMMON_UI_NAMESPACE]: commonUiTexts.es },
  },
  // Testers set their browser to Wolof, to see which texts can't be translated.
  postProcess: getNavigatorLang(navigator) === 'wo' ? ['pseudo'] : undefined,
});
