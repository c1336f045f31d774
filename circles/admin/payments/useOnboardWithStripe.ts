import { useScreenNavigation } from '@/common/navigation';
import { errors, presentKWError } from '@/core/errors';
import { onboardWithStripeRoute } from '../../routes';
import { useCreateCircleOwnerOnboardingLinkMutation } from './paidCircles.generated';

/** `request` resolves with a link to the payments provider's onboarding pages, which works only once. */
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

/**
 * Opens the onboarding pages. When the user returns, it closes `popScreenCount` screens, including the onboarding
 * screen.
 */
export function useOnboardWithStripe({ popScreenCount = 1 } = {}) {
  const navigation = useScreenNavigation();
  const { request, loading } = useOnboardingLink();
  async function onboard() {
    try {
      const uri = await request();
      // If the user has left this screen, the pages would open over another one, and close that on return.
      if (navigation.isFocused()) navigation.push(...onboardWithStripeRoute({ popScreenCount, source: { uri } }));
    } catch (failure) {
      void presentKWError(errors.ERROR_ONBOARDING_WITH_STRIPE(failure));
    }
  }
  return { onboard, loading };
}
