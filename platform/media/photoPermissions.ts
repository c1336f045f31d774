import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import { Linking } from 'react-native';

/** "blocked" means that the system no longer prompts, and only the app's settings can grant the permission. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked';

/** Whether pages and screens may use the camera and the photo library. */
export async function arePhotosAllowed() {
  const permissions = await Promise.all([getCameraPermissionsAsync(), getMediaLibraryPermissionsAsync()]);
  return permissions.every(({ granted }) => granted);
}

/** Requests the camera and photo library permissions, and returns whether both are granted. */
export async function askForPhotos() {
  const camera = await requestCameraPermissionsAsync();
  const library = await requestMediaLibraryPermissionsAsync();
  return camera.granted && library.granted;
}

const statusOf = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }): PermissionStatus =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

/** Always granted from Android 13 on, whose photo picker needs no permission. Limited access on iOS counts too. */
export const checkPhotoLibrary = async () => statusOf(await getMediaLibraryPermissionsAsync());

export const requestPhotoLibrary = async () => statusOf(await requestMediaLibraryPermissionsAsync());

export const openAppSettings = () => Linking.openSettings();
