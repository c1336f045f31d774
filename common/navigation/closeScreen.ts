import { StackActions } from '@react-navigation/native';
import type { ScreenNavigation } from './screenProps';

/**
 * Closes this screen, even if another one has been pushed on top of it since. With a `count`, it also closes the
 * screens right beneath.
 */
export const closeScreen = (
  navigation: Pick<ScreenNavigation, 'dispatch' | 'getState'>,
  { key }: { key: string },
  count = 1,
) => navigation.dispatch({ ...StackActions.pop(count), source: key, target: navigation.getState().key });
