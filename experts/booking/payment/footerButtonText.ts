import { ConversationType } from '../../widget/state';
import { stepsLabel, type WidgetT } from '../../widget/text';
import { isCharged, isScheduled } from '../steps';

type Options = {
  /** In cents. */
  expertCostPerMinute?: number | null;
  /** In cents. */
  expertNoShowFee?: number | null;
  preCallSteps: number;
};

/** The button names the commitment on the last step before the booking, and reads "Next" on earlier ones. */
export function getFooterButtonText(
  t: WidgetT,
  conversationType: ConversationType,
  { expertCostPerMinute, expertNoShowFee, preCallSteps }: Options,
) {
  if (conversationType === ConversationType.groupCall) return stepsLabel(t, 'Submit');
  if (isCharged(conversationType, expertCostPerMinute, expertNoShowFee) || preCallSteps) return stepsLabel(t, 'Next');
  return isScheduled(conversationType)
    ? t('scheduleNow', { defaultValue: 'Schedule Now' })
    : t('connectNow', { defaultValue: 'Connect Now' });
}
