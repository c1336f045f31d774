import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { chooseLanguage } from '@/core/i18n/language';
import { onLocaleChange } from '@/platform/device/locale';
import { forceRightToLeft } from '@/platform/views/forceRightToLeft';
import { loadLanguage } from '@/translations/tables';
import { createFormatting, type Formatting } from './formatting';

let current = createFormatting(chooseLanguage().language);

/** For code outside components. Always uses the current language. */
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

/** Follows the device's language while the app runs. A change of language remounts all children. */
export function IntlProvider({ children }: PropsWithChildren) {
  const [formatting, setFormatting] = useState(current);

  useEffect(() => {
    const follow = async () => {
      const { language, isRTL } = chooseLanguage();
      await loadLanguage(language);
      // The language may have changed again while the translations were being fetched on web.
      if (language !== chooseLanguage().language) return;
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
