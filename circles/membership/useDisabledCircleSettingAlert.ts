import { t } from '@/common/social-ui/texts';
import { showAlert } from '@/platform/views/dialogs';

const showDisabledSetting = (title?: string, message?: string) =>
  showAlert(
    title ?? t('3777c4968de8a54daa156c5b12e7993e', { defaultValue: "This Circle's settings do not allow this" }),
    message,
  );

/** Returns a function that tells the user that the circle's settings forbid an action. */
export const useDisabledCircleSettingAlert = () => showDisabledSetting;
