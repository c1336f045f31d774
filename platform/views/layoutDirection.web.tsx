import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createSheet } from 'react-native-web/dist/exports/StyleSheet/dom';

// As on native, right-align Latin text in RTL rows. Group 1.5 lets explicit `textAlign` styles override this.
createSheet().insert(':where([dir=rtl]) [dir=auto]{text-align:right}', 1.5);
// An empty input counts as left-to-right, which would put the dots that end an Arabic placeholder at its start.
createSheet().insert(':where([dir=rtl]) ::placeholder{unicode-bidi:plaintext}', 1.5);

export type Direction = 'ltr' | 'rtl';

export const isRightToLeft = () => document.documentElement.dir === 'rtl';

type Props = { direction: Direction; children: ReactNode };

/** Sets the layout direction of its children. */
export function LayoutDirection({ direction, children }: Props) {
  // Set during render rather than in an effect, because the children read it while they render.
  document.documentElement.dir = direction;
  // react-native-web takes the direction of its styles from `dir`, which React Native's types lack.
  const attributes: object = { dir: direction };
  return (
    <View {...attributes} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
