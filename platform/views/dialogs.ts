import { Alert } from 'react-native';
import { onForeground } from '@/platform/device/appState';
import { onBackButton } from '@/platform/device/backButton';
import { openDialogWindow } from './DialogWindow';
import { createDialogQueue } from './dialogQueue';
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

const alerts = createDialogQueue<() => void>((open) => open());
// Android never shows an alert that is opened in the background.
onForeground(alerts.showFirst);

/** Without `buttons`, the alert has a single "OK" button. */
export function showAlert(
  title: string,
  message?: string,
  buttons: DialogButton[] = [{ text: 'OK' }],
  { cancelable, onDismiss }: DialogOptions = {},
) {
  // Until the alert shows, the app gets the presses. A quick second one would ask the same question again.
  const releaseBackButton = onBackButton(() => true);
  let lastOpening = 0;
  alerts.open(() => {
    lastOpening += 1;
    const opening = lastOpening;
    const closeWith = (act?: () => void) => () => {
      // Opening an alert again dismisses the one that may still show.
      if (opening !== lastOpening) return;
      releaseBackButton();
      alerts.showNext();
      act?.();
    };
    Alert.alert(
      title,
      message,
      buttons.map((button) => ({ ...button, onPress: closeWith(button.onPress) })),
      { cancelable, onDismiss: cancelable ? closeWith(onDismiss) : undefined },
    );
  });
}

/** For what React Native's `Alert` can't do: coloured buttons and lists of options. */
export const nativeDialogs = createNativeDialogs(openDialogWindow);
