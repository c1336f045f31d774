import { AppColors } from '@/common/theme/AppColors';
import { t } from '@/core/i18n';
import { nativeDialogs } from '@/platform/views/dialogs';

/** Shows "Cancel" beside a red button, and resolves with whether the red one was pressed. */
export async function confirmDestructive(title: string, message: string, positiveText: string) {
  const { action } = await nativeDialogs.alert(title, message, {
    negativeText: t('cancel-destructive-action-button', { defaultValue: 'Cancel' }),
    positiveText,
    positiveColor: AppColors.destructiveRed,
  });
  return action === nativeDialogs.actionPositive;
}
