import type { MouseEvent } from 'react';
import { View, type ViewProps } from 'react-native';
import { createListeners } from '@/platform/listeners';

// Browsers report no keyboard, so it counts as shown while a text field has the focus.
const textField = ':is(textarea, input:not([type=checkbox], [type=radio], [type=range], [type=file])):not([readonly])';
/** As on Android, the keyboard stays while an alert is open. It also stays for a Tab into the field's controls. */
const keepsKeyboard = 'dialog, [data-keyboard-accessory]';

const { subscribe, notify } = createListeners<[isShown: boolean]>();
let field = document.activeElement?.matches(textField) ? document.activeElement : null;

/** A field that is unmounted while focused may fire no event. */
export const isKeyboardShown = () => field?.isConnected ?? false;

// Hiding the keyboard moves the layout. If that happened between mouse-down and mouse-up, the click would miss its
// target.
let isMouseDown = false;
let isHidePending = false;

function pressMouse({ button }: globalThis.MouseEvent) {
  isMouseDown = button === 0;
}

function releaseMouse() {
  isMouseDown = false;
  // Wait for the click event, whose handler may focus the field again.
  setTimeout(() => isHidePending && followFocus(document.activeElement));
}

document.addEventListener('mousedown', pressMouse, true);
document.addEventListener('mouseup', releaseMouse, true);
document.addEventListener('dragend', releaseMouse, true);

function followFocus(target: EventTarget | null) {
  const focused = target instanceof Element ? target : null;
  const next = focused?.matches(textField) ? focused : focused?.closest(keepsKeyboard) ? field : null;
  isHidePending = isMouseDown && next === null;
  if (next === field || isHidePending) return;
  field = next;
  notify(next !== null);
}

// In the capture phase, so that the state is current when React calls `onFocus` and `onBlur`.
document.addEventListener('focusin', ({ target }) => followFocus(target), true);
document.addEventListener(
  'focusout',
  ({ target, relatedTarget }) => {
    // The element stays active when only the window loses the focus, to a file chooser or another tab.
    if (target === document.activeElement) return;
    // A closing dialog drops the focus before it returns it to the field.
    if (!relatedTarget && target instanceof Element && target.closest('dialog')) return;
    followFocus(relatedTarget);
  },
  true,
);

export const onKeyboardChange = subscribe;

const accessoryProps: object = {
  dataSet: { keyboardAccessory: true },
  onMouseDown(event: MouseEvent<HTMLElement>) {
    // React also bubbles the events of a `Modal` that is rendered inside, and those must keep their default.
    if (event.target instanceof Node && event.currentTarget.contains(event.target)) event.preventDefault();
  },
};

/** Mouse-down would move the focus, and controls that show only with the keyboard would vanish before the click. */
export const KeyboardAccessory = (props: ViewProps) => <View {...accessoryProps} {...props} />;
