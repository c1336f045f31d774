import { StackActions } from '@react-navigation/native';
import type { ScreenNavigation } from './screenProps';

/** Closes this very screen, also when another one lies on top of it by now. */
export const closeScreen = (navigation: Pick<ScreenNavigation, 'dispatch' | 'getState'>, { key }: { key: string }) =>
  navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState().key });
