/** What the user has allowed, what they answer next, and how often they were asked. */
export const photoPermissions = { areAllowed: true, answer: true, asked: 0 };

export const arePhotosAllowed = async () => photoPermissions.areAllowed;

export async function askForPhotos() {
  photoPermissions.asked += 1;
  photoPermissions.areAllowed = photoPermissions.answer;
  return photoPermissions.answer;
}
