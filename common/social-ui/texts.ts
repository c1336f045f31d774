import { t as translate } from '@/core/i18n';
import { loadLanguage, SupportedLocales, tableOf } from '@/translations/tables';

export const OVRAAPPS_SOCIAL = 'ovraapps-social';

export const t = (key: string, options?: Parameters<typeof translate>[1]) =>
  translate(key, { ns: OVRAAPPS_SOCIAL, ...options });

/** A number as it stands within a text. */
export const numberFormat = (value: number) => t('intlNumber', { defaultValue: '{{val , number}}', val: value });

/** For a host with a registry of its own. A language without a table gets the English one. */
export const ovraappsSocialTranslation = (language: string) => async () => {
  const supported = SupportedLocales.find((each) => each === language) ?? 'en';
  // The app itself loads no English table: it has these texts at their calls.
  if (supported === 'en') return (await import('@/translations/en/texts.json')).default[OVRAAPPS_SOCIAL];
  await loadLanguage(supported);
  return tableOf(OVRAAPPS_SOCIAL, supported);
};

export const namespaces = { [OVRAAPPS_SOCIAL]: ovraappsSocialTranslation };
