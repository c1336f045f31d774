import { choosePhotoWithPermission } from '@/common/inputs';
import { errors, presentKWError } from '@/core/errors';
import { PickerCancelledError } from '@/platform/media/pickedFile';
import { pickMedia } from '@/platform/media/pickers';

const size = { width: 700, height: 500 };

/** Resolves with the local URL of a photo from the library, or with nothing. The user has seen any failure by then. */
export async function choosePhoto() {
  try {
    const photo = await choosePhotoWithPermission(() =>
      pickMedia({ source: 'library', mediaType: 'photo', image: { size, quality: 0.9 } }),
    );
    return photo?.url;
  } catch (failure) {
    if (!(failure instanceof PickerCancelledError)) void presentKWError(errors.ERROR_SELECTING_PHOTO(failure));
    return undefined;
  }
}
