/*
 * Opens web dialogs and answers them through DOM events, as a user would. The dialogs' queue is
 * module state that outlasts a test, so each test has to close what it opened: a dialog left open
 * would keep those of later tests waiting.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { createElement } from 'react';
import { Modal } from 'react-native';
import { nativeDialogs, showAlert } from './dialogs.web';

// jsdom renders `<dialog>` but doesn't implement `showModal`.
HTMLDialogElement.prototype.showModal = function () {
  // Needs a `function`, not an arrow: `this` is the dialog.
  this.open = true;
};
HTMLDialogElement.prototype.close = function () {
  // Unlike a browser's, this dispatches no "close" event, so the listener that reopens a dialog
  // doesn't run here.
  this.open = false;
};

/**
 * Follows the browser's order: the key goes down, "cancel" may close the dialog, and the key comes
 * up. The last event goes to the body, as the dialog may be gone by then.
 */
function pressEscape() {
  const dialog = screen.getByRole('alertdialog');
  fireEvent.keyDown(dialog, { key: 'Escape' });
  fireEvent(dialog, new Event('cancel', { cancelable: true }));
  fireEvent.keyUp(document.body, { key: 'Escape' });
}

// "More" closes the first alert while the second one waits, so the third goes behind it. Only
// "Yes" is recorded: the first alert's "OK" is never pressed and the third's default button has no
// handler.
test('alerts are queued, and a button may open another one', () => {
  const answers: string[] = [];
  const answer = (text: string) => ({ text, onPress: () => void answers.push(text) });
  showAlert('First', 'Why', [{ text: 'More', onPress: () => showAlert('Third') }, answer('OK')]);
  showAlert('Second', '', [answer('Yes')]);
  expect(screen.getByRole('alertdialog', { name: 'First', description: 'Why' })).toBeTruthy();
  expect(document.activeElement?.textContent).toBe('OK');
  fireEvent.click(screen.getByText('More'));
  fireEvent.click(screen.getByText('Yes'));
  expect(screen.getByRole('alertdialog').textContent).toBe('ThirdOK');
  fireEvent.click(screen.getByText('OK'));
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(answers).toEqual(['Yes']);
});

test.each([
  ['presses the only button', [{ text: 'OK' }], {}, 'OK'],
  ['presses the one that cancels', [{ text: 'Cancel', style: 'cancel' as const }, { text: 'Delete' }], {}, 'Cancel'],
  ['closes what may be closed without an answer', [{ text: 'A' }, { text: 'B' }], { cancelable: true }, 'dismissed'],
  ['leaves a question that needs an answer', [{ text: 'A' }, { text: 'B' }], {}, undefined],
])('Escape %s', (_, buttons, options, expected) => {
  const onAnswer = jest.fn();
  showAlert(
    'Title',
    '',
    buttons.map((button) => ({ ...button, onPress: () => onAnswer(button.text) })),
    {
      ...options,
      onDismiss: () => onAnswer('dismissed'),
    },
  );
  pressEscape();
  // Compares the whole list of calls, so an answer that is given twice fails too.
  expect(onAnswer.mock.calls.flat()).toEqual(expected ? [expected] : []);
  // The last case leaves its dialog open. Close it here, after the check.
  for (const button of screen.queryAllByText('A')) fireEvent.click(button);
});

test.each([
  [false, 'Cancel'],
  [true, 'Keep'],
])('with isPreferred %s on the other button, "%s" has the focus', (isPreferred, expected) => {
  showAlert('Title', '', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Keep', isPreferred },
  ]);
  // The buttons' indexes are 0 and 1. Without a preferred one, the cancel button at 0 wins over
  // the default, which is the last.
  expect(document.activeElement?.textContent).toBe(expected);
  fireEvent.click(screen.getByText(expected));
});

test('Escape closes an alert, and only the next one the Modal under it', () => {
  const onRequestClose = jest.fn();
  render(createElement(Modal, { onRequestClose }));
  showAlert('Title');
  pressEscape();
  expect(onRequestClose).not.toHaveBeenCalled();
  // The listener that swallowed the first keyup was for one event only, so this one gets through.
  fireEvent.keyUp(document.body, { key: 'Escape' });
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

test('a picker resolves with the pressed item, or with none', async () => {
  const items = [
    { id: 'camera', label: 'Camera' },
    { id: 'gallery', label: 'Gallery' },
  ];
  const chosen = nativeDialogs.showPicker(undefined, undefined, { items });
  fireEvent.click(screen.getByText('Gallery'));
  expect(await chosen).toEqual({ selectedItem: items[1] });
  const left = nativeDialogs.showPicker(undefined, undefined, { items });
  // A click whose target is the dialog element itself counts as one on the backdrop.
  fireEvent.click(screen.getByRole('alertdialog'));
  expect(await left).toEqual({});
});
