import { closeScreen, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/views/dialogs';
import type { EditProfileParams } from '../routes';

/** Closes the profile editor, after a confirmation if that would discard changes. Does nothing during a save. */
export function cancelEditing({ navigation, route }: ScreenProps<EditProfileParams>) {
  const { isDirty, saveInProgress } = route.params ?? {};
  const close = () => closeScreen(navigation, route);
  if (saveInProgress) return;
  if (!isDirty) return close();
  // Here the cancel-style button discards the changes, so neither Enter nor Escape may press it.
  showAlert(
    t('You Have Unsaved Changes'),
    t('Are you sure you want to discard your changes?'),
    [
      {
        text: t('Discard Changes'),
        style: 'cancel',
        onPress: close,
      },
      {
        text: t('Keep Editing'),
        style: 'default',
        isPreferred: true,
      },
    ],
    { cancelable: true },
  );
}
