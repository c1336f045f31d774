import { choosePhotoWithPermission } from '@/common/inputs';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { device } from '@/platform/device/device';
import type { MediaRequest, PickedFile } from '@/platform/media/pickedFile';
import { pickMedia } from '@/platform/media/pickers';
import { nativeDialogs } from '@/platform/views/dialogs';

type Options = Partial<MediaRequest['image']> & Pick<MediaRequest, 'withBase64'>;

export const ImagePickerSheet = {
  /** Offers the camera and the photo library. `receive` isn't called if the user picks nothing. */
  async open({ withBase64, ...image }: Options, receive: (picture: PickedFile) => void) {
    const pickFrom = (source: MediaRequest['source']) =>
      pickMedia({
        source,
        mediaType: 'photo',
        image: { maxSize: { width: 1920, height: 1920 }, quality: 0.6, ...image },
        withBase64,
      });
    const isIos = device.os === 'ios';
    const color = AppColors.text.dark;
    const items = [
      { label: t('camera-action-sheet-option', { defaultValue: 'Camera' }), color, pick: () => pickFrom('camera') },
      {
        label: isIos
          ? t('photo-library-action-sheet-option', { defaultValue: 'Photo Library' })
          : t('photo-library-show-picker-label', { defaultValue: 'Photo Gallery' }),
        color,
        pick: () => choosePhotoWithPermission(() => pickFrom('library')),
      },
    ];
    // On Android a list has no button: the backdrop or the back button closes it.
    const negativeText = isIos ? t('cancel-destructive-action-button', { defaultValue: 'Cancel' }) : undefined;
    const { selectedItem } = await nativeDialogs.showPicker(undefined, undefined, { items, negativeText });
    // A picker that fails is like one that was cancelled: the user sees the old picture and can try again.
    const picture = await selectedItem?.pick().catch(() => undefined);
    if (picture) receive(picture);
  },
};
