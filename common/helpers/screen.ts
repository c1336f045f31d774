import { Dimensions, Platform } from 'react-native';

export const isCompactScreen = (threshold = 375) => Dimensions.get('window').width < threshold;

export const X_WIDTH = 375;
export const X_HEIGHT = 812;
export const XSMAX_WIDTH = 414;
export const XSMAX_HEIGHT = 896;
export const TWELVE_PRO_WIDTH = 390;
export const TWELVE_PRO_HEIGHT = 844;
export const TWELVE_PRO_MAX_WIDTH = 428;
export const TWELVE_PRO_MAX_HEIGHT = 926;
export const iPhoneXStatusBarHeight = 44;

const { width, height } = Dimensions.get('window');

/** The window's size at launch. */
export const metrics = { screenWidth: width, screenHeight: height };

/** The width of an item in a horizontal list. A wide screen shows two and a half items, a narrow one two. */
export const itemMinWidth = Math.floor(width / (width > 340 ? 2.5 : 2));

/** Whether the window has these dimensions, in either orientation. */
function windowMeasures(shorter: number, longer: number) {
  const window = Dimensions.get('window');
  return Math.min(window.width, window.height) === shorter && Math.max(window.width, window.height) === longer;
}

// Of the two sizes, only the smaller one is checked for iOS. The larger one matches on every platform.
export const isIPhoneX = () =>
  (Platform.OS === 'ios' && windowMeasures(X_WIDTH, X_HEIGHT)) || windowMeasures(XSMAX_WIDTH, XSMAX_HEIGHT);

export const isIPhone12Pro = () =>
  (Platform.OS === 'ios' && windowMeasures(TWELVE_PRO_WIDTH, TWELVE_PRO_HEIGHT)) ||
  windowMeasures(TWELVE_PRO_MAX_WIDTH, TWELVE_PRO_MAX_HEIGHT);

export function getNavBarHeight() {
  if (Platform.OS !== 'ios') return 54;
  return isIPhoneX() || isIPhone12Pro() ? 88 : 64;
}

export const scale = (size: number, { vertical = false } = {}) =>
  (vertical ? metrics.screenHeight / 680 : metrics.screenWidth / 350) * size;
