import { ConversationType } from '../../widget/state';
import { stepsLabel, type WidgetT } from '../../widget/text';
import { isScheduled } from '../charge';

/** The button names the commitment if it books, and reads "Next" on earlier steps. */
export function getFooterButtonText(t: WidgetT, conversationType: ConversationType, isLastStep: boolean) {
  if (conversationType === ConversationType.groupCall) return stepsLabel(t, 'Submit');
  if (!isLastStep) return stepsLabel(t, 'Next');
  return isScheduled(conversationType)
    ? t('scheduleNow', { defaultValue: 'Schedule Now' })
    : t('connectNow', { defaultValue: 'Connect Now' });
}
