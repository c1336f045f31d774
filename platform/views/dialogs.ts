import { Alert } from 'react-native';
import { openDialogWindow } from './DialogWindow';
import { createNativeDialogs } from './nativeDialogs';

export type DialogButton = { text: string; onPress?: () => void; style?: 'default' | 'cancel' | 'destructive' };

export type DialogOptions = {
  /** Whether a touch beside the dialog, or going back, closes it without an answer. */
  cancelable?: boolean;
  onDismiss?: () => void;
};

/** Without buttons, there is one that says "OK". */
export function showAlert(title: string, message?: string, buttons?: DialogButton[], options?: DialogOptions) {
  Alert.alert(title, message, buttons, options);
}

/** What the system's own dialogs can't do: a button in a colour, a list to choose from. */
export const nativeDialogs = createNativeDialogs(openDialogWindow);
