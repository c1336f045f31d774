import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createSheet } from 'react-native-web/dist/exports/StyleSheet/dom';
import { getLocales } from '@/platform/device/locale';

// As on a phone, Latin names stand at the start of right-to-left rows. Styles that align a text come after group 1.
createSheet().insert(':where([dir=rtl]) [dir=auto]{text-align:right}', 1.5);

export type Direction = 'ltr' | 'rtl';

export const isRightToLeft = () => document.documentElement.dir === 'rtl';

type Props = {
  /** The side from which the system's language is written, unless given. */
  direction?: Direction;
  children: ReactNode;
};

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
