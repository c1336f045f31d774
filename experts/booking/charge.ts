import { ConversationType, type Expert, type GroupSessionPricing } from '../widget/state';
import { costOf } from './group-sessions/groupSession';

export const isScheduled = (type: ConversationType) =>
  type === ConversationType.scheduleCall || type === ConversationType.scheduleVideo;

type Cents = number | null | undefined;

/** What a booking can cost. */
type Charge = {
  price: Cents;
  /** Due if the user stays away. */
  noShowFee: Cents;
  /** The payment provider's key. Without it the user can't enter a card, and the service sends a bill. */
  stripePublishableKey: string | null | undefined;
};

export const chargeOfCall = ({ pricing, noShowFee }: Expert, type: ConversationType): Charge => ({
  price: pricing?.costPerMinute ?? 0,
  noShowFee: isScheduled(type) ? noShowFee : null,
  stripePublishableKey: pricing?.stripePublishableKey,
});

export const chargeOfSession = (pricing: GroupSessionPricing | null): Charge => ({
  price: costOf(pricing),
  noShowFee: pricing?.noShowFee,
  stripePublishableKey: pricing?.stripePublishableKey,
});

export const isCharged = ({ price, noShowFee }: Charge) => price !== 0 || Boolean(noShowFee);

/** Whether the booking has a payment step, and sends the card that the user has entered there. */
export const needsCard = (charge: Charge) => Boolean(charge.stripePublishableKey) && isCharged(charge);
