import { formatInTimeZone } from 'date-fns-tz/formatInTimeZone';
import { useMemo } from 'react';
import { type UseTranslationOptions, useTranslation as useNamespace } from 'react-i18next';
import { useLocalDates } from '@/common/helpers';
import type { t as translate } from '@/core/i18n';
import { formattersOf } from '@/core/i18n/formattersOf';
import { getCountry, getTimeZone } from '@/platform/device/locale';
import { dateLocaleOf } from '@/translations/tables';

export const supportedLanguages = ['en', 'es'] as const;
export const TK_WIDGET_NAMESPACE = 'tk-widget';
export const TK_COMMON_UI_NAMESPACE = 'tk-common-ui';

/** The translation function of the widget, for functions that aren't hooks. */
export type WidgetT = typeof translate;

export type FormatPrice = (cents: number) => string;

function priceFormatter(languageTag: string): FormatPrice {
  const { format: number } = formattersOf(languageTag).numbers({
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
    // The widget's texts are English in an Arabic app, and so are their digits.
    numberingSystem: 'latn',
  });
  const suffix = languageTag === 'en-US' ? '' : ' USD';
  return (cents) => `$${number(cents / 100)}${suffix}`;
}

export function useTranslation(options?: UseTranslationOptions<undefined>) {
  const { t: translate, i18n, ready } = useNamespace(TK_WIDGET_NAMESPACE, options);
  const [timeZone] = useLocalDates(getTimeZone);
  return useMemo(() => {
    const [code] = i18n.language.split('-');
    const language = supportedLanguages.find((supported) => supported === code) ?? 'en';
    const locale = dateLocaleOf(language);
    // 04/05/2026 is 5 April in the United States and 4 May elsewhere, so only there can English dates be numeric.
    const hasNumericDates = code === 'es' || (code === 'en' && getCountry() === 'US');
    // Numbers and plural forms are those of the texts, which are English where the widget lacks the app's language.
    const t: WidgetT = (key, values) => translate(key, { lng: language, ...values });
    return {
      t,
      ready,
      language,
      locale,
      /** In the device's time zone. date-fns alone writes "GMT-4" where "EDT" is meant. */
      formatDate: (date: Date | string, pattern: string) =>
        formatInTimeZone(date, timeZone, hasNumericDates ? pattern : pattern.replace('P', 'PP'), { locale }),
      formatPrice: priceFormatter(i18n.language),
    };
  }, [translate, i18n.language, ready, timeZone]);
}
