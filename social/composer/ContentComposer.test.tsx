/*
 * Drives the composer the way a user does: through its labels, its buttons and a faked keyboard,
 * picker and dialogs. Most tests open it with `open` or `write`, which also bring up the keyboard,
 * and then hold a send or a pick pending with `deferred` to look at the state in between. The main
 * subjects are when content can be posted, how it returns after a failure, and when the writing
 * counts as ended.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { PickedFile } from '@/platform/media/pickedFile';
import { mediaRequests, pickedFiles } from '@/platform/media/pickers.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { hideKeyboard, showKeyboard } from '@/platform/views/keyboard.fake';
import { passTapGuard } from '@/testing/passTapGuard';
import { ContentComposer, type ContentComposerProps } from './ContentComposer';

const photo = { url: 'file:///lake.jpg', mimeType: 'image/jpeg', fileName: 'lake.jpg' };
const insets = { top: 0, bottom: 0, left: 0, right: 0 };

const field = () => screen.getByLabelText<HTMLTextAreaElement>('Compose message');
const button = (name: string) => screen.queryByRole('button', { name });
const press = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name })));
const type = (value: string) => fireEvent.change(field(), { target: { value } });
/**
 * Also true if there is no Post button at all. To check that it is gone, use `button('Post')`.
 */
const canPost = () => button('Post')?.getAttribute('aria-disabled') !== 'true';

/**
 * The toolbar with the help button is absent until the field has focus and the keyboard is up, so
 * both are simulated before a test goes on.
 */
function write(composer: React.ReactElement) {
  render(<SafeAreaInsetsContext value={insets}>{composer}</SafeAreaInsetsContext>);
  expect(button('Text info')).toBeNull();
  act(() => field().focus());
  act(showKeyboard);
}

/**
 * A send stays pending until `fail` resolves it with false. All submits of one composer share that
 * promise, so a test that needs separate results passes its own `onSubmit`, which wins because
 * `props` are spread last.
 */
function open(props: Partial<ContentComposerProps> = {}) {
  const sending = deferred<boolean>();
  const onSubmit = jest.fn(() => sending.promise);
  const onBlur = jest.fn();
  write(<ContentComposer onSubmit={onSubmit} onBlur={onBlur} {...props} />);
  return { onSubmit, onBlur, fail: () => act(async () => sending.resolve(false)) };
}

/**
 * A promise runs its callback synchronously, so `resolve` is already the real function when it is
 * returned.
 */
function deferred<Value>() {
  let resolve = (_: Value) => {};
  const promise = new Promise<Value>((settle) => {
    resolve = settle;
  });
  return { promise, resolve };
}

/**
 * Pass a promise to keep the picker open until the test resolves it. The file is queued before the
 * dialog's button is pressed.
 */
async function pick(file: PickedFile | Promise<PickedFile> = photo) {
  pickedFiles.push(file);
  await press('Choose image');
  await act(async () => shownDialogs.at(-1)?.press('Choose from Library'));
}

test('up to 650 characters or an image can be posted, and backspace in the empty field removes the image', async () => {
  open({ showMaxCharacters: true, imageDimensions: { width: 300, height: 200 } });
  expect(canPost()).toBe(false);
  type('a'.repeat(650));
  expect(canPost()).toBe(true);
  type('a'.repeat(651));
  expect(canPost()).toBe(false);
  screen.getByText('651/650');

  await pick();
  expect(shownDialogs[0]?.texts).toEqual(['Choose from Library', 'Take Photo']);
  expect(mediaRequests).toMatchObject([{ mediaType: 'photo', image: { size: { width: 300, height: 200 } } }]);
  // A key event alone doesn't change the value in this environment, so `type('')` does the
  // deleting. This first backspace meets a field with text and must leave the image alone; only
  // the second one, in the empty field, removes it.
  fireEvent.keyDown(field(), { key: 'Backspace' });
  type('');
  expect(canPost()).toBe(true);
  fireEvent.keyDown(field(), { key: 'Backspace' });
  expect(button('Remove image')).toBeNull();
  expect(canPost()).toBe(false);
});

test('the content waits for a file that is being picked, then goes at once, and comes back if it was not stored', async () => {
  const { onSubmit, fail } = open();
  type('Look');
  const picker = deferred<PickedFile>();
  await pick(picker.promise);
  // Neither losing the keyboard nor opening and closing the help may drop the pending file.
  // Posting stays blocked meanwhile, although there is text.
  await act(async () => hideKeyboard());
  await press('Text info');
  await press('Close');
  expect(canPost()).toBe(false);
  await act(async () => picker.resolve(photo));
  await press('Post');
  expect(onSubmit).toHaveBeenCalledWith({ message: 'Look', attachment: { ...photo, type: 'IMAGE', subType: 's3' } });
  // The send is still pending here: the composer empties before it knows the result.
  expect([field().value, button('Remove image')]).toEqual(['', null]);

  await fail();
  expect(field().value).toBe('Look');
  expect(button('Remove image')).not.toBeNull();
});

test('texts that fail while the user writes another one come back one by one, as soon as the field is empty', async () => {
  // Keeps a resolver per text, so that the sends can finish separately. Sending a text again
  // replaces its resolver.
  const results = new Map<string, (isStored: boolean) => void>();
  open({ onSubmit: ({ message }) => new Promise((resolve) => results.set(message, resolve)) });
  const finish = (message: string, isStored: boolean) => act(async () => results.get(message)?.(isStored));
  for (const text of ['First', 'Second', 'Third']) {
    type(text);
    passTapGuard();
    await press('Post');
  }
  type('Fourth');
  await finish('First', false);
  await finish('Second', false);
  expect(field().value).toBe('Fourth');
  // The first press sends "Fourth" and brings back "First", the second sends "First" and brings
  // back "Second". The third leaves the field empty, because "Third" hasn't failed.
  for (const next of ['First', 'Second', '']) {
    passTapGuard();
    await press('Post');
    expect(field().value).toBe(next);
  }
});

/** Leaves edit mode on submit, and returns to it after the failure. */
function Editor({ failure }: { failure: Promise<void> }) {
  const [edited, setEdited] = useState('Helo');
  async function submit() {
    setEdited('');
    await failure;
    // Restores the original text, not the changed one. When the field shows "Hello" afterwards,
    // the composer itself must have kept it.
    setEdited('Helo');
    return false;
  }
  return <ContentComposer messageToEdit={edited} onCloseEdit={() => setEdited('')} onSubmit={submit} />;
}

test('a failed edit comes back with the changed text, and cancelling ends it', async () => {
  const sending = deferred<void>();
  write(<Editor failure={sending.promise} />);
  expect([field().value, button('Choose image')]).toEqual(['Helo', null]);
  type('Hello');
  await press('Post');
  await act(async () => sending.resolve());
  expect(field().value).toBe('Hello');

  await press('Cancel edit');
  expect([field().value, button('Cancel edit')]).toEqual(['', null]);
});

test('the picker and the help take the keyboard without ending the writing, but dismissing it does', async () => {
  const { onBlur } = open();
  // Blurs the field before the keyboard goes down. The same events end the writing unless the
  // picker or the help caused them.
  const loseKeyboard = () => {
    act(() => field().blur());
    act(hideKeyboard);
  };

  const picker = deferred<PickedFile>();
  await pick(picker.promise);
  loseKeyboard();
  await act(async () => picker.resolve(photo));
  expect(document.activeElement).toBe(field());
  await press('Remove image');

  act(showKeyboard);
  await press('Text info');
  loseKeyboard();
  screen.getByText('Formatting Overview:');
  await press('Close');
  // The focus may return some time after the help has closed, hence the waiting.
  await waitFor(() => expect(document.activeElement).toBe(field()));
  expect(onBlur).not.toHaveBeenCalled();

  act(showKeyboard);
  // Nothing else is open this time, so the writing ends: `onBlur` is called and the Post button
  // disappears.
  act(hideKeyboard);
  expect(onBlur).toHaveBeenCalledTimes(1);
  expect(button('Post')).toBeNull();
});

test('a keyboard that goes down after a failed post does not count as leaving again', async () => {
  const { onBlur, fail } = open();
  type('Hello');
  await press('Post');
  await fail();
  act(hideKeyboard);
  // The one call covers the whole run, from the submit through the failure to the keyboard going
  // down.
  expect(onBlur).toHaveBeenCalledTimes(1);
});
