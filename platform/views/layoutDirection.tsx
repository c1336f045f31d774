import { type ReactNode, useEffect } from 'react';
import { I18nManager } from 'react-native';
import { forceRightToLeft } from './forceRightToLeft';

export type Direction = 'ltr' | 'rtl';

export const isRightToLeft = () => I18nManager.isRTL;

type Props = { direction: Direction; children: ReactNode };

/** Sets the layout direction of its children. On native a change takes effect at the app's next start. */
export function LayoutDirection({ direction, children }: Props) {
  useEffect(() => forceRightToLeft(direction === 'rtl'), [direction]);
  return children;
}
