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
    t('d7c36273d17437557d212ee09a93abf0', { defaultValue: 'You Have Unsaved Changes' }),
    t('5f972036fb924e92ecbe7e47a5f4d7a5', { defaultValue: 'Are you sure you want to discard your changes?' }),
    [
      {
        text: t('4b0cf762c3ea866548fa781d2616752d', { defaultValue: 'Discard Changes' }),
        style: 'cancel',
        onPress: close,
      },
      {
        text: t('2199472d685d3b90df180760ea665a71', { defaultValue: 'Keep Editing' }),
        style: 'default',
        isPreferred: true,
      },
    ],
    { cancelable: true },
  );
}
