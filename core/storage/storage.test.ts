/*
 * Exercises failing writes and the wording of byte counts. The storage fake is told which error to
 * throw, and the recorded dialogs and crash reports show how the write dealt with it.
 */
import { storage } from '@/platform/device/storage.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { settled } from '@/testing/settled';
import { formatByteSize, setItemAsyncStorage } from '.';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

test('any value is stored as a string', async () => {
  await setItemAsyncStorage('count', 12);
  expect(await storage.getItem('count')).toBe('12');
});

test('an ordinary error shows no alert', async () => {
  storage.failWith(new Error('Database locked'));
  await setItemAsyncStorage('key', 'value');
  expect(shownDialogs).toEqual([]);
});

test.each([
  ['in its message', new Error('write failed: No space left on device')],
  ['by a database', new Error('database or disk is full (code 13 SQLITE_FULL)')],
  ['by a browser', new DOMException('The quota has been exceeded.', 'QuotaExceededError')],
  ['in its details', Object.assign(new Error('failed'), { userInfo: { message: 'The disk is out of space' } })],
])('a full disk (%s) shows an alert even when the storage size cannot be read', async (_, failure) => {
  storage.failWith(failure);
  // Held rather than awaited, because the write can stay pending until the dialog is answered; the
  // OK press below has to come first.
  const written = setItemAsyncStorage('key', 'value');
  await settled();
  expect(shownDialogs).toMatchObject([{ title: 'Device out of storage space' }]);
  // Looks for the original failure among the reports, since the failed size reading may be
  // reported as well.
  expect(callsTo('crashReporter', 'notify')).toContainEqual([
    expect.objectContaining({ failure: expect.objectContaining({ message: failure.message }) }),
  ]);
  shownDialogs[0]?.press('OK');
  await written;
});

// 1048575 is still below the MiB step, so 1023.999 KiB rounds up to 1024.00; sizes beyond GiB stay
// in GiB.
test.each([
  [0, '0 bytes'],
  [1023, '1023 bytes'],
  [1024, '1.00 KiB'],
  [1536, '1.50 KiB'],
  [1048575, '1024.00 KiB'],
  [1048576, '1.00 MiB'],
  [3 * 1024 ** 4, '3072.00 GiB'],
])('%d bytes', (count, text) => expect(formatByteSize(count)).toBe(text));
