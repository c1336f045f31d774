/*
 * Lets a picker run only with access to the photo library. The current status is checked first,
 * and the user is asked only if it is `denied`. If it is `blocked`, an alert offers the way to the
 * app settings instead.
 */
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { device } from '@/platform/device/device';
import { checkPhotoLibrary, openAppSettings, requestPhotoLibrary } from '@/platform/media/photoPermissions';
import { showAlert } from '@/platform/views/dialogs';

/** Runs `picker` if the user allows access to the photo library, and otherwise resolves with nothing. */
export async function choosePhotoWithPermission<Result>(picker: () => Promise<Result>) {
  const status = await checkPhotoLibrary();
  // `status` keeps the answer of the check, so a request that ends in `blocked` shows no alert.
  if (status === 'granted' || (status === 'denied' && (await requestPhotoLibrary()) === 'granted')) return picker();
  if (status === 'blocked') showMissingPermission();
  return undefined;
}

/**
 * Nothing waits for the user's choice here: the caller gets `undefined` at once, and the picker
 * does not resume after a visit to the settings.
 */
function showMissingPermission() {
  showAlert(
    t('Missing Permissions'),
    device.os === 'ios'
      ? t('05291328dcc1e09f2aaf33c89877d3f1', {
          defaultValue: 'This feature requires allowing the Photos permission in app settings.',
        })
      : t('1009d2a5312e2ac9437048046d21d8b3', {
          defaultValue: 'This feature requires allowing the Files and media permission in app settings.',
        }),
    [
      { text: t('Okay') },
      {
        text: t('Take me there'),
        // No caller awaits this promise, so a failure has to be caught here or it would be an
        // unhandled rejection.
        onPress: () => void openAppSettings().catch(errorClient.notify),
      },
    ],
    { cancelable: true },
  );
}
