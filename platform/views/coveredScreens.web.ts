import { enableScreens } from 'react-native-screens';

/** Else the keyboard would walk through the screens of other tabs and below the one in front. */
export const hideCoveredScreens = () => enableScreens();
