import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerOptions, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { documentTypes, type MediaRequest, type PickedFile, PickerCancelledError, planCrop } from './pickedFile';

const mediaTypes = {
  photo: ['images'],
  video: ['videos'],
  any: ['images', 'videos'],
} satisfies Record<string, ImagePickerOptions['mediaTypes']>;

/** Lets the user choose or take one photo or video. Rejects with a `PickerCancelledError` if they don't. */
export async function pickMedia({ source, mediaType, image, withBase64 }: MediaRequest): Promise<PickedFile> {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({
    mediaTypes: mediaTypes[mediaType],
    // Opens the cropper after an image has been chosen.
    allowsEditing: true,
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

let isPickingDocument = false;

/** Rejects with a `PickerCancelledError` if the user cancels. Resolves with nothing while a picker is already open. */
export async function pickDocument(): Promise<PickedFile | undefined> {
  if (isPickingDocument) return undefined;
  isPickingDocument = true;
  try {
    const { assets } = await getDocumentAsync({ type: documentTypes, copyToCacheDirectory: true });
    const asset = assets?.[0];
    if (!asset) throw new PickerCancelledError();
    return { url: asset.uri, fileName: asset.name, mimeType: asset.mimeType ?? '' };
  } finally {
    isPickingDocument = false;
  }
}
