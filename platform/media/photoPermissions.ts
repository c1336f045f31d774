import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';

/** Whether pages and screens may use the camera and the photo library. */
export async function arePhotosAllowed() {
  const answers = await Promise.all([getCameraPermissionsAsync(), getMediaLibraryPermissionsAsync()]);
  return answers.every(({ granted }) => granted);
}

/** Requests the camera and photo library permissions, and returns whether both are granted. */
export async function askForPhotos() {
  const camera = await requestCameraPermissionsAsync();
  const library = await requestMediaLibraryPermissionsAsync();
  return camera.granted && library.granted;
}
