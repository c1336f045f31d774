import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getLocales } from './locale';

export type Direction = 'ltr' | 'rtl';

export const isRightToLeft = () => document.documentElement.dir === 'rtl';

interface Props {
  /** The side from which the system's language is written, unless given. */
  direction?: Direction;
  children: ReactNode;
}

/** Lays out all that is below it. */
export function LayoutDirection({ direction = getLocales()[0]?.isRTL ? 'rtl' : 'ltr', children }: Props) {
  // What is below reads it while drawing.
  document.documentElement.dir = direction;
  // The toolkit's types lack the attribute from which it takes the direction of its styles.
  const attributes: object = { dir: direction };
  return (
    <View {...attributes} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
