import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { findBestLanguageTag, onLocaleChange } from '@/platform/device/locale';
import { loadLocalePolyfills } from '@/platform/device/localeFacilities';
import { forceRightToLeft } from '@/platform/views/forceRightToLeft';
import { loadLanguage, SupportedLocales } from '@/translations/tables';
import { createFormatting, type Formatting } from './formatting';

function chooseIntlLanguage() {
  const best = findBestLanguageTag(SupportedLocales);
  const language = SupportedLocales.find((supported) => supported === best?.languageTag) ?? 'en';
  return { language, isRTL: best?.isRTL ?? false };
}

let current = createFormatting(chooseIntlLanguage().language);

/** For code outside components: always in the language of the moment. */
export const intl: Omit<Formatting, 'language'> = {
  get formatMessage() {
    return current.formatMessage;
  },
  get formatNumber() {
    return current.formatNumber;
  },
  get formatDate() {
    return current.formatDate;
  },
  get formatRelativeTime() {
    return current.formatRelativeTime;
  },
};

const IntlContext = createContext(current);

export const useIntl = () => useContext(IntlContext);

/** The social library's texts follow the device's language while the app runs: all below is then built anew. */
export function IntlProvider({ children }: PropsWithChildren) {
  const [formatting, setFormatting] = useState(current);

  useEffect(() => {
    const follow = async () => {
      const { language, isRTL } = chooseIntlLanguage();
      await loadLanguage(language);
      // The device may have changed again while a browser fetched the texts.
      if (language !== chooseIntlLanguage().language) return;
      // A phone has loaded the formats of its former languages only.
      loadLocalePolyfills();
      current = createFormatting(language);
      setFormatting((shown) => (shown.language === language ? shown : current));
      forceRightToLeft(isRTL);
    };
    return onLocaleChange(() => {
      follow().catch((failure: unknown) =>
        console.warn('No texts in the new language of the device:', String(failure)),
      );
    });
  }, []);

  return (
    <IntlContext key={formatting.language} value={formatting}>
      {children}
    </IntlContext>
  );
}
