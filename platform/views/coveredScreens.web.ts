import { enableScreens } from 'react-native-screens';

/** Otherwise the Tab key would move through the screens of other tabs and those lower in the stack. */
export const hideCoveredScreens = () => enableScreens();
