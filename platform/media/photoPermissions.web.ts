import type { PermissionStatus } from './photoPermissions';

/** The browser prompts for permission itself when a page opens the file picker. */
export const arePhotosAllowed = async () => true;

export const askForPhotos = async () => true;

export const checkPhotoLibrary = async (): Promise<PermissionStatus> => 'granted';

export const requestPhotoLibrary = checkPhotoLibrary;

/** Never needed, because the permission is never blocked. */
export async function openAppSettings() {}
