import { t as translate } from '@/core/i18n';
import { loadLanguage, SupportedLocales, tableOf } from '@/translations/tables';

export const OVRAAPPS_SOCIAL = 'ovraapps-social';

export const t = (key: string, options?: Parameters<typeof translate>[1]) =>
  translate(key, { ns: OVRAAPPS_SOCIAL, ...options });

/** Formats a number for the current language. */
export const numberFormat = (value: number) => t('intlNumber', { defaultValue: '{{val , number}}', val: value });

/** For a host that registers translations itself. An unsupported language falls back to English. */
export const ovraappsSocialTranslation = (language: string) => async () => {
  const supported = SupportedLocales.find((each) => each === language) ?? 'en';
  // The app never loads the English table, because the build puts the English text into each call of `t`.
  if (supported === 'en') return (await import('@/translations/en/texts.json')).default[OVRAAPPS_SOCIAL];
  await loadLanguage(supported);
  return tableOf(OVRAAPPS_SOCIAL, supported);
};

export const namespaces = { [OVRAAPPS_SOCIAL]: ovraappsSocialTranslation };
