import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export type FullScreenDialogProps = {
  isShown: boolean;
  /** Called for the back button and the Escape key. */
  onRequestClose: () => void;
  children: ReactNode;
};

/**
 * A dialog above the whole app. In a browser its content stays mounted while the dialog is hidden. On native it unmounts,
 * because a native dialog window takes every touch even if it shows nothing.
 */
export const FullScreenDialog = ({ isShown, ...props }: FullScreenDialogProps) => (
  <Modal {...props} visible={isShown} transparent statusBarTranslucent navigationBarTranslucent />
);
