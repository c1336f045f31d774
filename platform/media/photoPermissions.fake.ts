import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

const initial = { areAllowed: true, answer: true, asked: 0 };

/** The current permission, the result of the next prompt, and the number of prompts so far. */
export const photoPermissions = { ...initial };

export const arePhotosAllowed = async () => photoPermissions.areAllowed;

export async function askForPhotos() {
  photoPermissions.asked += 1;
  photoPermissions.areAllowed = photoPermissions.answer;
  return photoPermissions.answer;
}

resetBeforeTest(() => {
  Object.assign(photoPermissions, initial);
});
