/** A browser asks by itself when a page lets the user choose a picture. */
export const arePhotosAllowed = async () => true;

export const askForPhotos = async () => true;
