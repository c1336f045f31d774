import { getTimeZone } from '@/platform/device/locale';
import { chargeOfCall, needsCard } from '../charge';
import type { StatusProps } from '../stepProps';

/** The booking uses the coupon only if it lowers this expert's price. */
export const usedCoupon = ({ coupon, expertiseSourceData: { pricing } }: StatusProps['widgetState']) =>
  pricing?.costPerMinute && pricing.discount ? coupon : undefined;

/** `expectedCostPerMinute` is the price without the user's discount, because the service compares it with that. */
export function bookingVariables({ widgetState, stripeToken }: Pick<StatusProps, 'widgetState' | 'stripeToken'>) {
  const { account, expertiseSourceData: expert, screenPopParams } = widgetState;
  // Without `pricing` the user has seen no price, so the service must refuse to charge one.
  const expectedCost = (expert.pricing && expert.costPerMinute) ?? 0;
  const charge = chargeOfCall(expert, widgetState.selectedConversationType);
  const stripeSourceToken = needsCard(charge) ? stripeToken : undefined;
  return {
    account,
    expert: expert.id,
    name: widgetState.nameInputValue,
    email: widgetState.emailInputValue,
    expectedCostPerMinute: expectedCost,
    stripeSourceToken,
    timezone: getTimeZone(),
    screenPopParams,
    pricing: {
      stripeSourceToken,
      expectedCost,
      expectedCostBillingUnit: 'PER_MINUTE' as const,
      expectedNoShowFee: charge.noShowFee,
      coupon: usedCoupon(widgetState),
    },
  };
}
