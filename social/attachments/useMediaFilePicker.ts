import { choosePhotoWithPermission } from '@/common/inputs';
import { useIntl } from '@/common/social-ui/intl';
import { device } from '@/platform/device/device';
import type { MediaRequest, MediaType, PickedFile, Size } from '@/platform/media/pickedFile';
import { pickMedia } from '@/platform/media/pickers';
import { nativeDialogs } from '@/platform/views/dialogs';
import { type PickedAttachment, SUBTYPES } from './pickedAttachment';
import { postImageDimensions } from './postImageSize';

export type PickerCallbacks = {
  onMediaSelection: (attachment: PickedAttachment) => void;
  onCancel?: () => void;
  onError?: (error: unknown) => void;
};

export type MediaPickerOptions = PickerCallbacks & {
  mediaType?: MediaType;
  /** The size to which an image is cropped. */
  imageDimensions?: Size;
};

function imageOptions(size: Size | undefined): MediaRequest['image'] {
  const { width, height } = size ?? postImageDimensions;
  return { size, maxSize: { width: 4 * width, height: 4 * height }, quality: 0.9 };
}

const toAttachment = (file: PickedFile): PickedAttachment =>
  file.mimeType.includes('image')
    ? { ...file, type: 'IMAGE', subType: SUBTYPES.S3 }
    : { ...file, type: 'VIDEO', subType: SUBTYPES.Cloudflare };

/**
 * Returns a function that offers the library and the camera, and resolves when the user is back. `onError` also gets a
 * `PickerCancelledError` when they leave the picker without a file.
 */
export function useMediaFilePicker({ mediaType = 'any', imageDimensions, ...callbacks }: MediaPickerOptions) {
  const { formatMessage } = useIntl();

  return async () => {
    const image = imageOptions(imageDimensions);
    const isPhotoOnly = mediaType === 'photo';
    const library = () => pickMedia({ source: 'library', mediaType: isPhotoOnly ? 'photo' : 'any', image });
    const camera = (kind: MediaType) => () => pickMedia({ source: 'camera', mediaType: kind, image });
    const items = [
      {
        label: formatMessage({ id: 'DUcguC', defaultMessage: 'Choose from Library' }),
        pick: () => choosePhotoWithPermission(library),
      },
      { label: formatMessage({ id: 'bylW74', defaultMessage: 'Take Photo' }), pick: camera('photo') },
      ...(isPhotoOnly
        ? []
        : [{ label: formatMessage({ id: 'wteshj', defaultMessage: 'Record Video' }), pick: camera('video') }]),
    ];

    // On Android a list has no button: the backdrop or the back button closes it.
    const negativeText = device.os === 'ios' ? formatMessage({ id: '47FYwb', defaultMessage: 'Cancel' }) : undefined;
    const { selectedItem } = await nativeDialogs.showPicker(undefined, undefined, { items, negativeText });
    if (!selectedItem) return negativeText ? callbacks.onCancel?.() : undefined;
    try {
      const file = await selectedItem.pick();
      if (file) callbacks.onMediaSelection(toAttachment(file));
    } catch (error) {
      callbacks.onError?.(error);
    }
  };
}
