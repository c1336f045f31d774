import { t } from '@/core/i18n';
import { showAlert } from '@/platform/views/dialogs';

const showDisabledSetting = (title?: string, message?: string) =>
  showAlert(title ?? t("This Circle's settings do not allow this"), message);

/** Returns a function that tells the user that the circle's settings forbid an action. */
export const useDisabledCircleSettingAlert = () => showDisabledSetting;
