/*
 * Shows alerts, pickers and other dialogs as DOM `<dialog>` elements, one at a time. `showAlert`
 * and `nativeDialogs` translate their options to a `WebDialog` and pass it to the queue, which
 * calls `render` when its turn comes. Each answer goes through `closeWith` in `render`, which
 * removes the element and asks the queue for the next one. An element that closes in any other way
 * is shown again, since the queue would otherwise wait for it forever.
 */
import { createDialogQueue } from './dialogQueue';
import type { DialogButton, DialogOptions } from './dialogs';
import { createNativeDialogs, type Dialog } from './nativeDialogs';

/**
 * Has two handlers in place of `onDismiss`, as Escape can stand for a button where a click on the
 * backdrop does nothing.
 */
type WebDialog = Omit<Dialog, 'onDismiss'> & {
  /** Handles the Escape key. Without it, the user has to press a button. */
  onEscape?: () => void;
  /** Handles a click on the backdrop. */
  onTouchBeside?: () => void;
  /** The index of the button that is focused initially. Defaults to the last one. */
  focused?: number;
};

export function showAlert(
  title: string,
  message?: string,
  buttons: DialogButton[] = [{ text: 'OK' }],
  { cancelable, onDismiss }: DialogOptions = {},
) {
  // A function even if there is no `onDismiss`: its presence is what lets Escape and the backdrop
  // close the alert.
  const dismiss = cancelable ? () => onDismiss?.() : undefined;
  const cancel = buttons.findIndex(({ style }) => style === 'cancel');
  const preferred = buttons.findIndex(({ isPreferred }) => isPreferred);
  // The button that Escape presses if the alert isn't cancelable. With several buttons and no
  // cancel button, `cancel` is -1 and this is undefined, so Escape does nothing.
  const wayOut = buttons.length === 1 ? buttons[0] : buttons[cancel];
  open({
    title,
    message,
    buttons: buttons.map(({ text, style, onPress }) => ({
      text,
      color: style === 'destructive' ? '#B3261E' : undefined,
      onPress: () => onPress?.(),
    })),
    onEscape: dismiss ?? (wayOut && (() => wayOut.onPress?.())),
    onTouchBeside: dismiss,
    focused: preferred >= 0 ? preferred : cancel,
  });
}

export const nativeDialogs = createNativeDialogs(({ onDismiss, ...dialog }) =>
  open({ ...dialog, onEscape: onDismiss, onTouchBeside: onDismiss }),
);

/**
 * `render` can be passed here before its definition because function declarations are hoisted.
 */
const { open, showNext } = createDialogQueue(render);

/** Uses `<dialog>`, which renders above everything, traps the focus and restores it on close. */
function render({ title, message, items = [], buttons, onEscape, onTouchBeside, focused = -1 }: WebDialog) {
  addStyles();
  const dialog = element('dialog', { className: 'app-dialog' });
  // Tells a close by `closeWith` from one by the browser. It must be set before `dialog.close()`,
  // or the "close" listener would show the dialog again.
  let isClosed = false;
  const closeWith = (action: () => void) => {
    isClosed = true;
    dialog.close();
    dialog.remove();
    // The old dialog is closed by now, so the focus is back on the page before the next one takes
    // it. The action comes last: if it throws, the queue has already moved on.
    showNext();
    action();
  };

  const heading = title && element('h2', { id: 'app-dialog-title', textContent: title });
  const text = message && element('p', { id: 'app-dialog-message', textContent: message });
  // Made even without items, since the label and `show` refer to it, but then it isn't added to
  // the dialog.
  const list = element('div', { id: 'app-dialog-items', className: 'items' });
  list.append(
    ...items.map(({ label, color, checked, testID, onPress }) => {
      const item = button(label, () => closeWith(onPress), color);
      // An item with `checked`, true or false, is a radio button; one without it stays a plain
      // button.
      if (checked !== undefined) {
        list.setAttribute('role', 'radiogroup');
        item.setAttribute('role', 'radio');
        item.setAttribute('aria-checked', String(checked));
      }
      if (testID) item.dataset.testid = testID;
      return item;
    }),
  );
  const actions = element('div', { className: 'actions' });
  actions.append(...buttons.map(({ text, color, onPress }) => button(text, () => closeWith(onPress), color)));
  // Missing parts are undefined, an empty string or 0 here, and the filter drops them.
  dialog.append(
    ...[heading, text, items.length && list, buttons.length && actions].filter((part) => part instanceof Node),
  );
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-modal', 'true');
  // The first part that exists names the dialog. The fixed ids don't clash, because a dialog is
  // removed before the next is rendered.
  dialog.setAttribute('aria-labelledby', (heading || text || list).id);
  // Without a heading, the message is already the name and would be announced twice.
  if (heading && text) dialog.setAttribute('aria-describedby', text.id);

  dialog.addEventListener('cancel', (event) => {
    // Keeps the browser from closing the dialog itself, so that the queue learns of each close.
    event.preventDefault();
    if (onEscape) closeWith(onEscape);
  });
  // The browser closes the dialog on a second Escape even if "cancel" was prevented, so reopen it.
  dialog.addEventListener('close', () => {
    if (!isClosed) show();
  });
  // A `Modal` under the dialog would close as well, when the key is released.
  dialog.addEventListener('keydown', ({ key }) => {
    // Listens on the window, in the capture phase, to get the event before the page's other
    // listeners. It also works once the dialog has been removed.
    if (key === 'Escape') addEventListener('keyup', (event) => event.stopPropagation(), { capture: true, once: true });
  });
  dialog.addEventListener('click', (event) => {
    // Clicks on the content have a child as their target. Padding on `.app-dialog` would count as
    // backdrop, so the padding is on the parts inside.
    if (event.target === dialog && onTouchBeside) closeWith(onTouchBeside);
  });
  // Dispatched for the browser's Back button. As on Android, it closes only dialogs that a backdrop tap closes.
  dialog.addEventListener('back', () => onTouchBeside && closeWith(onTouchBeside));
  // `showModal` throws if the element isn't in the document.
  document.body.append(dialog);
  show();

  function show() {
    dialog.showModal();
    // The checked item comes first, then the requested button, the last button and the first item.
    // An index of -1 finds no child: with "More" and "OK", the focus goes to "OK".
    const first =
      list.querySelector('[aria-checked=true]') ??
      actions.children[focused] ??
      actions.lastElementChild ??
      list.firstElementChild;
    if (first instanceof HTMLElement) first.focus();
  }
}

/**
 * Sets DOM properties, not attributes. Text goes in as `textContent`, so markup in a title or
 * label shows as plain characters.
 */
const element = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: { id?: string; className?: string; textContent?: string },
) => Object.assign(document.createElement(tag), properties);

function button(text: string, onClick: () => void, color = '') {
  const made = element('button', { textContent: text });
  made.type = 'button';
  // An inline colour wins over those in `styles`.
  made.style.color = color;
  made.addEventListener('click', onClick);
  return made;
}

/**
 * Runs for each dialog, but the id makes sure that the page gets the styles once.
 */
function addStyles() {
  if (document.getElementById('app-dialog-styles')) return;
  document.head.append(element('style', { id: 'app-dialog-styles', textContent: styles }));
}

/**
 * `--app-width` has to be set by the page. At 360px a dialog is 304px wide; from 456px on, it
 * stays at 400px. Three or more buttons are stacked in a column. A radio's circle is 10px of
 * content plus padding and border, 20px in all, and the checked one fills only the content.
 */
const styles = `
.app-dialog { box-sizing: border-box; width: min(400px, var(--app-width) - 56px); max-height: min(80vh, 600px); margin: auto; padding: 0;
  border: 0; border-radius: 28px; background: #fff; color: #1c1b1f; overflow: auto; overscroll-behavior: contain;
  box-shadow: 0 8px 32px rgb(0 0 0 / 24%); font: 15px/1.45 -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif; }
.app-dialog::backdrop { width: var(--app-width); margin: auto; background: rgb(0 0 0 / 40%); }
.app-dialog h2 { margin: 0; padding: 24px 24px 0; font-size: 22px; font-weight: 500; line-height: 1.3; }
.app-dialog p { margin: 0; padding: 14px 24px 0; color: #49454f; }
.app-dialog :is(h2, p) { white-space: pre-line; overflow-wrap: anywhere; }
.app-dialog :is(h2, p):dir(rtl) { unicode-bidi: plaintext; text-align: right; }
.app-dialog p:first-child { padding-top: 24px; color: inherit; font-size: 16px; }
.app-dialog button { min-height: 48px; border: 0; background: none; color: #0277bd; font: inherit; font-weight: 600; cursor: pointer; }
.app-dialog button:hover { background: rgb(0 0 0 / 5%); }
.app-dialog button:active { background: rgb(0 0 0 / 10%); }
.app-dialog button:focus-visible { outline: 2px solid currentColor; outline-offset: -3px; }
.app-dialog .actions { display: flex; flex-wrap: wrap; justify-content: flex-end; padding: 14px 12px 12px; }
.app-dialog .actions:has(:nth-child(3)) { flex-direction: column; align-items: flex-end; }
.app-dialog .actions button { padding: 0 14px; border-radius: 24px; }
.app-dialog .items { padding: 12px 0; }
.app-dialog .items button:focus-visible { outline: 0; background: rgb(0 0 0 / 12%); }
.app-dialog .items button { display: block; width: 100%; padding: 8px 24px; color: inherit; font-size: 16px; font-weight: 400; text-align: start; }
.app-dialog .items [role=radio] { display: flex; align-items: center; gap: 16px; }
.app-dialog [role=radio]::before { content: ''; flex: none; width: 10px; height: 10px; padding: 3px; border: 2px solid; border-radius: 50%; }
.app-dialog [aria-checked=true]::before { background: currentColor content-box; }
.app-dialog .items + .actions { padding-top: 0; }
@media (prefers-reduced-motion: no-preference) {
  .app-dialog, .app-dialog::backdrop { animation: app-dialog-in 0.15s ease-out; }
  @keyframes app-dialog-in { from { opacity: 0; } }
}`;
