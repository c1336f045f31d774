/*
 * Sets the answers of a fake photo library, runs the function with a picker that gives 'photo',
 * and reads which dialogs were shown.
 */
import { photoLibrary } from '@/platform/media/photoPermissions.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { choosePhotoWithPermission } from './choosePhotoWithPermission';

// In the first row a request would be denied, so the photo proves that a granted check is enough.
// In the last row the block comes from the request, which shows no alert.
test.each([
  ['granted', 'denied', 'photo'],
  ['denied', 'granted', 'photo'],
  ['denied', 'denied', undefined],
  ['denied', 'blocked', undefined],
] as const)('%s, and %s on request, gives %s without an alert', async (checked, requested, result) => {
  Object.assign(photoLibrary, { checked, requested });
  expect(await choosePhotoWithPermission(async () => 'photo')).toBe(result);
  expect(shownDialogs).toEqual([]);
});

test('a blocked permission leads to the settings', async () => {
  photoLibrary.checked = 'blocked';
  expect(await choosePhotoWithPermission(async () => 'photo')).toBeUndefined();
  expect(shownDialogs[0]?.message).toContain('Files and media');
  shownDialogs[0]?.press('Take me there');
  expect(photoLibrary.settingsOpened).toBe(1);
});
