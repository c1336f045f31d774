import { type ReactNode, useEffect } from 'react';
import { I18nManager } from 'react-native';

export type Direction = 'ltr' | 'rtl';

export const isRightToLeft = () => I18nManager.isRTL;

type Props = {
  /** The side from which the system's language is written, unless given. A phone takes it up at its next start. */
  direction?: Direction;
  children: ReactNode;
};

/** Lays out all that is below it. */
export function LayoutDirection({ direction, children }: Props) {
  useEffect(() => {
    if (direction) I18nManager.forceRTL(direction === 'rtl');
  }, [direction]);
  return children;
}
