/** The browser prompts for permission itself when a page opens the file picker. */
export const arePhotosAllowed = async () => true;

export const askForPhotos = async () => true;
