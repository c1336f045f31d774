import type { WizardState } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import type { ConsentProps, ExpertBookingProps } from '../stepProps';
import { Payment } from './Payment';
import { priceSummary } from './priceSummary';

type Props = ExpertBookingProps &
  ConsentProps & {
    wizardState: WizardState;
    isScheduledFlow: boolean;
    scheduledDate: string;
    handleError: (message: string) => void;
  };

/** The payment step of a call or video with one expert. */
export function ConnectFormPayment({ wizardState, isScheduledFlow, scheduledDate, ...props }: Props) {
  const expert = props.widgetState.expertiseSourceData;
  const booking = { expert, isScheduled: isScheduledFlow, date: scheduledDate };
  return (
    <Payment
      {...wizardState}
      {...props}
      paymentMetadata={{ stripePublishableKey: expert.pricing?.stripePublishableKey ?? '' }}
      layoutOptions={priceSummary(booking, useTranslation())}
    />
  );
}
