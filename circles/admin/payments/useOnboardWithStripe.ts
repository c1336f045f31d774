import { useScreenNavigation } from '@/common/navigation';
import { errors, presentKWError } from '@/core/errors';
import { onboardWithStripeRoute } from '../../routes';
import { useCreateCircleOwnerOnboardingLinkMutation } from './paidCircles.generated';

/** Requests a link to the payments provider's onboarding pages, which works once, and rejects without one. */
export function useOnboardingLink() {
  const [requestLink, { loading }] = useCreateCircleOwnerOnboardingLinkMutation();
  async function request() {
    const { data } = await requestLink();
    const url = data?.createCircleOwnerOnboardingLink?.url;
    if (!url) throw new Error('The server returned no onboarding link');
    return url;
  }
  return { request, loading };
}

/** Opens the onboarding pages. When the user returns, `popScreenCount` screens close, theirs included. */
export function useOnboardWithStripe({ popScreenCount = 1 } = {}) {
  const navigation = useScreenNavigation();
  const { request, loading } = useOnboardingLink();
  async function onboard() {
    try {
      const uri = await request();
      // Once the user has left, the pages would open over another screen and close it on return.
      if (navigation.isFocused()) navigation.push(...onboardWithStripeRoute({ popScreenCount, source: { uri } }));
    } catch (failure) {
      void presentKWError(errors.ERROR_ONBOARDING_WITH_STRIPE(failure));
    }
  }
  return { onboard, loading };
}
