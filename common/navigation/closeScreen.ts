import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';

/** Closes this very screen, also when another one lies on top of it by now. */
export const closeScreen = (
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState'>,
  { key }: { key: string },
) => navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState().key });
