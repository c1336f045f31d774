/*
 * Holds the fee limits and turns a circle's fee settings into the subscription input.
 */
import type { CircleSubscriptionInput } from '@/graphql/schemaTypes.generated';

export const CIRCLE_SUBSCRIPTION_MINIMUM_FEE_CENTS = 200;
/**
 * Both limits are in cents: 200 is $2.00 and 100_000 is $1,000.00.
 */
export const CIRCLE_SUBSCRIPTION_MAXIMUM_FEE_CENTS = 100_000;

/** Null creates a free circle. */
export const subscriptionFeeToInput = (
  feeCents: number,
  stripeConnectAccountId: string | undefined,
  enabled: boolean,
): CircleSubscriptionInput | null =>
  enabled && feeCents && stripeConnectAccountId ? { currency: 'usd', fee: feeCents, stripeConnectAccountId } : null;
