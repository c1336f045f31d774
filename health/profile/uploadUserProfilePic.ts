/*
 * Decodes a picture and uploads its bytes, turning failures into a translated error.
 */
import { isSessionEnded } from '@/core/errors';
import { t } from '@/core/i18n';
import { restApiClient } from '@/core/rest';
import { fromBase64 } from '@/platform/device/crypto';

/** Returns the new picture's URL. */
export async function uploadUserProfilePic(base64Image: string) {
  try {
    const { data } = await restApiClient.uploadUserProfilePic(fromBase64(base64Image).buffer);
    return data.downloadUrl;
  } catch (failure) {
    // Passed on unchanged, so that callers can still recognise an ended session.
    if (isSessionEnded(failure)) throw failure;
    throw new Error(t('Failed to Upload Profile Picture'), {
      cause: failure,
    });
  }
}
