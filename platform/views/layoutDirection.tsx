import { type ReactNode, useEffect } from 'react';
import { I18nManager } from 'react-native';

export type Direction = 'ltr' | 'rtl';

export const isRightToLeft = () => I18nManager.isRTL;

type Props = {
  /** Defaults to the direction of the system language. On native a change takes effect at the next start. */
  direction?: Direction;
  children: ReactNode;
};

/** Sets the layout direction of its children. */
export function LayoutDirection({ direction, children }: Props) {
  useEffect(() => {
    if (direction) I18nManager.forceRTL(direction === 'rtl');
  }, [direction]);
  return children;
}
