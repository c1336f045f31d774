import type { TextStyle } from 'react-native';
import type { MD3Theme } from 'react-native-paper';

/** `TextStyle` includes the properties of `ViewStyle`. */
type NamedStyles<Name extends string> = Record<Name, TextStyle>;

export type StyleOverrides<Name extends string> = Partial<NamedStyles<Name>>;

export type StyleSet<Name extends string = string> = {
  /** The key of this set's overrides in the brand's configuration. */
  name: string;
  build: (theme: MD3Theme) => NamedStyles<Name>;
};

/** Declares a component's styles, which `useStyles` resolves for the current theme. */
export const createStyles = <Name extends string>(
  name: string,
  build: (theme: MD3Theme) => NamedStyles<Name>,
): StyleSet<Name> => ({ name, build });
