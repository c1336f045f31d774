import { I18nManager } from 'react-native';

/**
 * The phone stores this for the app's next starts. Without it, the layout would follow the system language, which may
 * be Hebrew while the app is in English. In a browser it does nothing: `LayoutDirection` sets the direction there.
 */
export function forceRightToLeft(isRTL: boolean) {
  I18nManager.allowRTL(isRTL);
  I18nManager.forceRTL(isRTL);
}
