import { Alert } from 'react-native';
import { openDialogWindow } from './DialogWindow';
import { createNativeDialogs } from './nativeDialogs';

export type DialogButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
  /** On web, it gets the focus in place of the cancel button. */
  isPreferred?: boolean;
};

export type DialogOptions = {
  /** Whether a tap on the backdrop, or the back button, dismisses the dialog. */
  cancelable?: boolean;
  onDismiss?: () => void;
};

/** Without `buttons`, the alert has a single "OK" button. */
export function showAlert(title: string, message?: string, buttons?: DialogButton[], options?: DialogOptions) {
  Alert.alert(title, message, buttons, options);
}

/** For what React Native's `Alert` can't do: coloured buttons and lists of options. */
export const nativeDialogs = createNativeDialogs(openDialogWindow);
