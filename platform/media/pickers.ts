import { getDocumentAsync } from 'expo-document-picker';
import { Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerOptions, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { documentTypes, type MediaRequest, type PickedFile, PickerCancelledError, planCrop } from './pickedFile';

const mediaTypes = {
  photo: ['images'],
  video: ['videos'],
  any: ['images', 'videos'],
} satisfies Record<string, ImagePickerOptions['mediaTypes']>;

/**
 * In bytes. With less free space, Android deletes files from the apps' caches. If the cropper's result is among them,
 * Expo ends the app.
 */
const spaceForCropper = 1_000_000_000;

/** Lets the user choose or take one photo or video. Rejects with a `PickerCancelledError` if they don't. */
export async function pickMedia({ source, mediaType, image, withBase64 }: MediaRequest): Promise<PickedFile> {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({
    mediaTypes: mediaTypes[mediaType],
    // Opens the cropper after an image has been chosen. Without it, the image is cropped around its centre.
    allowsEditing: Paths.availableDiskSpace >= spaceForCropper,
    aspect: image.size && [image.size.width, image.size.height],
  });
  const asset = assets?.[0];
  if (!asset) throw new PickerCancelledError();

  const fileName = asset.fileName ?? undefined;
  if (asset.type === 'video') return { url: asset.uri, fileName, mimeType: asset.mimeType ?? 'video/mp4' };

  const { region, result } = planCrop(asset, image);
  const rendered = await ImageManipulator.manipulate(asset.uri).crop(region).resize(result).renderAsync();
  const { uri, base64 } = await rendered.saveAsync({
    format: SaveFormat.JPEG,
    compress: image.quality,
    base64: withBase64,
  });
  return { url: uri, fileName, mimeType: asset.mimeType ?? 'image/jpeg', base64 };
}

/** Android's name for the type `text/csv`. */
const androidCsv = 'text/comma-separated-values';

let isPickingDocument = false;

/** Rejects with a `PickerCancelledError` if the user cancels. Resolves with nothing while a picker is already open. */
export async function pickDocument(): Promise<PickedFile | undefined> {
  if (isPickingDocument) return undefined;
  isPickingDocument = true;
  try {
    const { assets } = await getDocumentAsync({ type: [...documentTypes, androidCsv], copyToCacheDirectory: true });
    const asset = assets?.[0];
    if (!asset) throw new PickerCancelledError();
    const mimeType = asset.mimeType === androidCsv ? 'text/csv' : (asset.mimeType ?? '');
    return { url: asset.uri, fileName: asset.name, mimeType };
  } finally {
    isPickingDocument = false;
  }
}
