import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { PermissionStatus } from './photoPermissions';

const initial = { areAllowed: true, answer: true, asked: 0 };

/** The current permission, the result of the next prompt, and the number of prompts so far. */
export const photoPermissions = { ...initial };

export const arePhotosAllowed = async () => photoPermissions.areAllowed;

export async function askForPhotos() {
  photoPermissions.asked += 1;
  photoPermissions.areAllowed = photoPermissions.answer;
  return photoPermissions.answer;
}

const initialLibrary: { checked: PermissionStatus; requested: PermissionStatus; settingsOpened: number } = {
  checked: 'granted',
  requested: 'granted',
  settingsOpened: 0,
};

/** The photo library's status for a check and for a request, and how often the app's settings were opened. */
export const photoLibrary = { ...initialLibrary };

export const checkPhotoLibrary = async () => photoLibrary.checked;

export const requestPhotoLibrary = async () => photoLibrary.requested;

export async function openAppSettings() {
  photoLibrary.settingsOpened += 1;
}

resetBeforeTest(() => {
  Object.assign(photoLibrary, initialLibrary);
  Object.assign(photoPermissions, initial);
});
