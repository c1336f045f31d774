import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

const initial = { areAllowed: true, answer: true, asked: 0 };

/** What the user has allowed, what they answer next, and how often they were asked. */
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
