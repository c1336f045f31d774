import { I18nManager } from 'react-native';

/** Takes effect at the app's next start. In a browser it does nothing: `LayoutDirection` reads the language there. */
export const forceRightToLeft = (isRTL: boolean) => I18nManager.forceRTL(isRTL);
