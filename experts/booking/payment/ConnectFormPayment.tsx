import type { WizardState } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import type { ConsentProps, ExpertBookingProps } from '../stepProps';
import { isScheduled } from '../steps';
import { Payment } from './Payment';
import { priceSummary } from './priceSummary';

type Props = ExpertBookingProps &
  ConsentProps & {
    wizardState: WizardState;
    scheduledDate: string;
    handleError: (message: string) => void;
  };

/** The payment step of a call or video with one expert. */
export function ConnectFormPayment({ wizardState, scheduledDate, ...props }: Props) {
  const { expertiseSourceData: expert, selectedConversationType } = props.widgetState;
  const booking = { expert, isScheduled: isScheduled(selectedConversationType), date: scheduledDate };
  return (
    <Payment
      {...wizardState}
      {...props}
      paymentMetadata={{ stripePublishableKey: expert.pricing?.stripePublishableKey ?? '' }}
      layoutOptions={priceSummary(booking, useTranslation())}
    />
  );
}
