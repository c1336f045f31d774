/*
 * Binds the fee screen's route to `usePushOnce`, which supplies the function that opens it.
 */
import { type CircleSubscriptionFeeParams, circleSubscriptionFeeRoute } from '../../routes';
import { usePushOnce } from '../../usePushOnce';

export const useCircleSubscriptionFeeRoute = (params: CircleSubscriptionFeeParams) =>
  usePushOnce(circleSubscriptionFeeRoute(params));
