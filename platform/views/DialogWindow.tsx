/*
 * Keeps the open dialogs in a module-level array and draws the first one in a `Modal`. Opening a
 * dialog appends it and notifies `DialogHost`, which reads the array through
 * `useSyncExternalStore`. A press or a dismissal removes the first entry, and the same
 * notification brings up the next. A dialog that is opened before the host has mounted waits in
 * the array.
 */
import { type ReactNode, useSyncExternalStore } from 'react';
import { Modal, ScrollView, StyleSheet, Text, View } from 'react-native';
import { createListeners } from '@/platform/listeners';
import type { Dialog } from './nativeDialogs';
import { Pressable } from './touchable';

/**
 * Replace this array, never change it in place: `useSyncExternalStore` compares snapshots by
 * identity, so a `push` wouldn't draw anything.
 */
let dialogs: Dialog[] = [];
const { subscribe, notify } = createListeners();

/**
 * The assignment must come first, because the listeners read `dialogs` as soon as they are
 * notified.
 */
function setDialogs(changed: Dialog[]) {
  dialogs = changed;
  notify();
}

/** Queues the dialog, so that only one shows at a time. */
export const openDialogWindow = (dialog: Dialog) => setDialogs([...dialogs, dialog]);

/** Wraps the root component, so that code outside components can open a dialog. */
export function DialogHost({ children }: { children: ReactNode }) {
  // Undefined when the queue is empty, which unmounts the window. If another dialog follows, the
  // mounted `DialogWindow` gets its props instead.
  const [dialog] = useSyncExternalStore(subscribe, () => dialogs);
  return (
    <>
      {children}
      {dialog && <DialogWindow {...dialog} />}
    </>
  );
}

function DialogWindow({ title, message, items = [], buttons, onDismiss }: Dialog) {
  // Removes the dialog before it runs the action, so the dialog is gone even if the action throws.
  // With A and B queued, a press in A leaves B; if its action opens C, the queue is B, C.
  const closeWith = (action: () => void) => () => {
    setDialogs(dialogs.slice(1));
    action();
  };
  // Shared by the system's request to close and a tap on the backdrop.
  const dismiss = closeWith(onDismiss);
  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={dismiss}>
      <View style={styles.backdrop}>
        <Pressable style={StyleSheet.absoluteFill} onPress={dismiss} accessible={false} focusable={false} />
        <View style={styles.window} accessibilityViewIsModal accessibilityRole="alert">
          {title ? <Text style={styles.title}>{title}</Text> : null}
          {message ? <Text style={styles.message}>{message}</Text> : null}
          <ScrollView style={styles.items}>
            {items.map(({ label, color = textColor, checked, testID, onPress }) => (
              <Pressable
                key={label}
                testID={testID}
                style={styles.item}
                accessibilityRole={checked === undefined ? 'button' : 'radio'}
                aria-checked={checked}
                onPress={closeWith(onPress)}
              >
                {checked !== undefined && (
                  <View style={[styles.radio, { borderColor: color }]}>
                    {checked && <View style={[styles.radioDot, { backgroundColor: color }]} />}
                  </View>
                )}
                <Text style={[styles.itemText, { color }]}>{label}</Text>
              </Pressable>
            ))}
          </ScrollView>
          <View style={styles.buttons}>
            {buttons.map(({ text, color, onPress }) => (
              <Pressable key={text} style={styles.button} accessibilityRole="button" onPress={closeWith(onPress)}>
                <Text style={[styles.buttonText, color ? { color } : null]}>{text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

/**
 * Must stay above `styles`, which reads it while the module loads.
 */
const textColor = '#1C1B1F';

/**
 * The radio's 20 points less a border of 2 and padding of 3 on either side leave 10 for the dot,
 * so its radius of 5 makes it a circle.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  window: {
    width: '85%',
    maxWidth: 400,
    maxHeight: '80%',
    paddingVertical: 20,
    borderRadius: 28,
    backgroundColor: 'white',
  },
  title: { paddingHorizontal: 24, paddingBottom: 12, fontSize: 22, color: textColor },
  message: { paddingHorizontal: 24, paddingBottom: 8, fontSize: 15, lineHeight: 21, color: '#49454F' },
  items: { flexGrow: 0 },
  item: { minHeight: 48, paddingHorizontal: 24, flexDirection: 'row', alignItems: 'center', gap: 16 },
  itemText: { flex: 1, fontSize: 16 },
  radio: { width: 20, height: 20, padding: 3, borderWidth: 2, borderRadius: 10 },
  radioDot: { flex: 1, borderRadius: 5 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', paddingHorizontal: 16 },
  button: { minWidth: 48, minHeight: 48, paddingHorizontal: 12, justifyContent: 'center' },
  buttonText: { fontSize: 15, fontWeight: '600', color: '#3C5BD8' },
});
