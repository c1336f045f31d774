import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { DialogButton, DialogOptions } from './dialogs';
import { createNativeDialogs, type Dialog } from './nativeDialogs';

export type ShownDialog = {
  title: string;
  message: string;
  /** The texts of the items and buttons, in order. */
  texts: string[];
  press(text: string): void;
  /** Closes the dialog without a choice, like a tap on the backdrop. */
  dismiss(): void;
};

/** Every dialog of the running test, newest last. */
export const shownDialogs: ShownDialog[] = [];

export function showAlert(title: string, message?: string, buttons?: DialogButton[], options: DialogOptions = {}) {
  open({
    title,
    message,
    buttons: (buttons ?? [{ text: 'OK' }]).map(({ text, onPress }) => ({ text, onPress: () => onPress?.() })),
    onDismiss() {
      if (!options.cancelable) throw new Error(`"${title}" can't be dismissed`);
      options.onDismiss?.();
    },
  });
}

export const nativeDialogs = createNativeDialogs(open);

function open({ title = '', message = '', items = [], buttons, onDismiss }: Dialog) {
  const answers = [...items.map(({ label, onPress }) => ({ text: label, onPress })), ...buttons];
  const texts = answers.map(({ text }) => text);
  shownDialogs.push({
    title,
    message,
    texts,
    press(text) {
      const answer = answers.find((one) => one.text === text);
      if (!answer) throw new Error(`"${title}" has no "${text}", only: ${texts.join(', ')}`);
      answer.onPress();
    },
    dismiss: onDismiss,
  });
}

resetBeforeTest(() => {
  shownDialogs.length = 0;
});
