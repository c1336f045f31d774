import { StackActions } from '@react-navigation/native';
import type { ScreenNavigation } from './screenProps';

/** Closes this screen, even if another one has been pushed on top of it since. */
export const closeScreen = (navigation: Pick<ScreenNavigation, 'dispatch' | 'getState'>, { key }: { key: string }) =>
  navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState().key });
