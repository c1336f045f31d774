import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

export type ScreenNavigation = StackNavigationProp<ParamListBase>;

/** What a screen gets from its navigator. The parameters of a registered screen can all be missing. */
export type ScreenProps<Params extends object = object> = {
  navigation: ScreenNavigation;
  route: { key: string; name: string; params?: Partial<Params> };
};

export const useScreenNavigation = () => useNavigation<ScreenNavigation>();
