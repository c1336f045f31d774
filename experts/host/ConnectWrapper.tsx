import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import { type CoachCategory, useCurrentTheme } from '@/common/theme';
import { experiments, useFeatureBasedExperiment } from '@/core/experiments';
import { errorClient } from '@/core/monitoring';
import { requestOwner, useAuthorizer, whileSignedIn } from '@/core/session';
import { Connect, type ConnectProps, ConsentType, WidgetVariant } from '../widget';
import type { Purchase } from '../widget/display';
import { handleAnalyticsEvent } from './handleAnalyticsEvent';
import { useCurrentUser } from './useCurrentUser';
import { useTovrikCoupons } from './useTovrikCoupons';
import { authData, ZRT_SESSION_STORAGE_KEY } from './webSession';
import { whitelistedURLs, widgetConfigForCategory } from './widgetConfig';

interface ConnectWrapperProps extends Omit<ConnectProps, 'account' | 'nativePreCallData'> {
  /** The expert service's account, for experts that don't belong to a category. */
  account?: string;
  category?: CoachCategory;
  /** Sent with each analytics event. */
  sourceScreen: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The expert widget for the signed-in user. It disappears when it finds nobody who is available, except for a
 * transparent one, whose host renders that state too.
 */
export function ConnectWrapper({ account = '', category, sourceScreen, style, ...props }: ConnectWrapperProps) {
  const selection = category ? widgetConfigForCategory[category] : { account };
  const [isHidden, setIsHidden] = useState(false);
  const { primaryColor } = useCurrentTheme();
  const profile = useCurrentUser()?.profile;
  const authorizer = useAuthorizer();
  const coupons = useTovrikCoupons();
  // The caller's coupon decides even if it is undefined, because the caller shows its own prices without one then.
  const [isCouponKnown, setIsCouponKnown] = useState('coupon' in props);
  if (!isCouponKnown && !coupons.isLoading) setIsCouponKnown(true);
  const skipInitialQuestion = useFeatureBasedExperiment(experiments.skipInitialQuestion);

  const preCallData = useMemo(() => {
    const data = async () => ({ [ZRT_SESSION_STORAGE_KEY]: JSON.stringify(await authData(authorizer)) });
    return whitelistedURLs.map((url) => ({ url, data }));
  }, [authorizer]);

  // A booking may end after its user has signed out.
  const [user] = useState(requestOwner);
  const finishPurchase = useStableCallback((purchase: Purchase) => {
    props.onPurchase?.(purchase);
    // The coupon is used up, so load the next one.
    if (purchase.coupon) whileSignedIn(() => coupons.refetch(), user).catch(errorClient.notify);
  });

  return (
    <View testID="ConnectWrapper" style={[styles.container, style]}>
      {!isHidden && (
        <Connect
          {...selection}
          variant={WidgetVariant.expertCard}
          primaryColor={primaryColor}
          consentType={ConsentType.oem}
          customerEmail={profile?.email || undefined}
          customerName={profile?.displayName || undefined}
          onAnalyticsEvent={(event) => handleAnalyticsEvent(event, { ...selection, 'Source Screen': sourceScreen })}
          skipInitialQuestion={skipInitialQuestion}
          coupon={coupons.coupon?.id}
          isWaiting={!isCouponKnown}
          {...props}
          onPurchase={finishPurchase}
          onInitializationEvent={(event) => {
            const isTransparent = props.variant === WidgetVariant.transparent;
            if (!event.error && !event.targetSource && !isTransparent) setIsHidden(true);
            props.onInitializationEvent?.(event);
          }}
          nativePreCallData={preCallData}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ container: { alignItems: 'center' } });
