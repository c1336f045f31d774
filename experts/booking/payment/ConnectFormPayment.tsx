/*
 * Prepares the general card step for one expert. It takes the expert and the conversation type out
 * of the widget's state, has `priceSummary` turn them into texts, and passes these on to `Payment`
 * with the expert's Stripe key.
 */
import type { ComponentProps } from 'react';
import type { WizardState } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import { isScheduled } from '../charge';
import type { ConsentProps, ExpertBookingProps } from '../stepProps';
import { Payment } from './Payment';
import { priceSummary } from './priceSummary';

type Props = Pick<ExpertBookingProps, 'widgetState'> &
  ConsentProps &
  Pick<ComponentProps<typeof Payment>, 'onTokenCreated' | 'handleError'> & {
    wizardState: WizardState;
    scheduledDate: string;
  };

/** The payment step of a call or video with one expert. */
export function ConnectFormPayment({ wizardState, scheduledDate, ...props }: Props) {
  const { expertiseSourceData: expert, selectedConversationType } = props.widgetState;
  // `isScheduled` decides whether the expert's no-show fee counts; the date is shown either way.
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
