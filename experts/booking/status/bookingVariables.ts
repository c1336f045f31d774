import { getTimeZone } from '@/platform/device/locale';
import type { ExpertBookingProps } from '../stepProps';
import { isScheduled } from '../steps';

/** A coupon counts only if it lowers this expert's price. */
export const usedCoupon = ({ coupon, expertiseSourceData }: ExpertBookingProps['widgetState']) =>
  expertiseSourceData.pricing?.discount ? coupon : undefined;

/** The service checks the expert's own rate, whatever the user's coupon makes of it. */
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
