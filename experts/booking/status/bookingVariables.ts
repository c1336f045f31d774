import { getTimeZone } from '@/platform/device/locale';
import type { ExpertBookingProps } from '../stepProps';
import { isScheduled } from '../steps';

/** The booking uses the coupon only if it lowers this expert's price. */
export const usedCoupon = ({ coupon, expertiseSourceData }: ExpertBookingProps['widgetState']) =>
  expertiseSourceData.pricing?.discount ? coupon : undefined;

/** `expectedCostPerMinute` is the price without the user's discount, because the service compares it with that. */
export function bookingVariables(widgetState: ExpertBookingProps['widgetState']) {
  const { account, expertiseSourceData: expert, stripeToken, screenPopParams } = widgetState;
  const expectedCost = expert.costPerMinute ?? 0;
  return {
    account,
    expert: expert.id,
    name: widgetState.nameInputValue,
    email: widgetState.emailInputValue,
    expectedCostPerMinute: expectedCost,
    stripeSourceToken: stripeToken,
    timezone: getTimeZone(),
    screenPopParams,
    pricing: {
      stripeSourceToken: stripeToken,
      expectedCost,
      expectedCostBillingUnit: 'PER_MINUTE' as const,
      expectedNoShowFee: isScheduled(widgetState.selectedConversationType) ? expert.noShowFee : null,
      coupon: usedCoupon(widgetState),
    },
  };
}
