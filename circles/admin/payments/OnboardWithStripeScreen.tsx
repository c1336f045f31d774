import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { leadingDebounce, useStableCallback } from '@/common/helpers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { PageLoading, PageView } from '@/common/web-page';
import { Analytics, Events } from '@/core/analytics';
import { errors, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import type { OnboardWithStripeParams } from '../../routes';
import { useOnboardingLink } from './useOnboardWithStripe';

// The payments provider redirects to `return` when the user has finished or left, and to `refresh` if the link was
// already used or has expired.
const paths = { return: '/connect-account/return', refresh: '/connect-account/refresh' };

export default function OnboardWithStripeScreen({ navigation, route }: ScreenProps<OnboardWithStripeParams>) {
  const { source, popScreenCount = 1 } = route.params ?? {};
  const { request, loading } = useOnboardingLink();
  const { cache } = useApolloClient();

  useEffect(
    () => () => {
      // The accounts' status may have changed, however the user left.
      cache.evict({ id: 'ROOT_QUERY', fieldName: 'getStripeConnectAccounts' });
    },
    [cache],
  );

  const close = useStableCallback(() => {
    void Analytics.track(Events.circle.subscription.returnRouteUsed);
    closeScreen(navigation, route, popScreenCount);
  });
  const renew = useStableCallback(async () => {
    void Analytics.track(Events.circle.subscription.refreshRouteUsed);
    try {
      navigation.setParams({ source: { uri: await request() } });
    } catch (failure) {
      void presentKWError(errors.ERROR_ONBOARDING_WITH_STRIPE(failure));
      closeScreen(navigation, route);
    }
  });
  // The web view can report one navigation several times.
  const [closeOnce] = useState(() => leadingDebounce(close, 1000));
  const [renewOnce] = useState(() => leadingDebounce(renew, 1000));

  if (loading || !source) return <PageLoading />;
  return (
    <PageView
      key={source.uri}
      testID="stripe-onboard-webview"
      title={t('connect-with-stripe', { defaultValue: 'Connect with Stripe' })}
      source={source}
      onNavigation={({ url }) => {
        if (url.includes(paths.return)) closeOnce();
        if (url.includes(paths.refresh)) renewOnce();
      }}
    />
  );
}
