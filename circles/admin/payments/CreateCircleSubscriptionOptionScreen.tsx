/*
 * The step before the creation form, where the owner chooses between a free circle and one with a
 * fee. The screen owns that choice and the query for the user's payments accounts, and passes both
 * down: `ConnectWithStripe` explains the state of the account, and `SubscriptionOptionFooter`
 * decides whether and where the owner can go on. The account is reloaded after a visit to the
 * onboarding, so the panel and the footer change together.
 */
import { useFocusEffect } from '@react-navigation/native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { useStableCallback } from '@/common/helpers';
import { Divider, ListItemSelectable } from '@/common/lists';
import type { ScreenProps } from '@/common/navigation';
import { AppColors, H4, Margin, P1, Padding } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { reloadOnOpen } from '@/graphql/client';
import type { CreateCircleParams } from '../../routes';
import { ConnectWithStripe } from './ConnectWithStripe';
import { useUsersConnectedAccountsQuery } from './paidCircles.generated';
import { SubscriptionOptionFooter } from './SubscriptionOptionFooter';

/** Asks whether the new circle is free. One with a fee needs an account with the payments provider. */
export default function CreateCircleSubscriptionOptionScreen({ route }: ScreenProps<CreateCircleParams>) {
  // Starts as free, a choice that needs no account, so the owner can continue before the query has
  // finished.
  const [isSubscriptionCircle, setIsSubscriptionCircle] = useState(false);
  // `notifyOnNetworkStatusChange` makes `loading` true during a refetch too, not just the first
  // load. The fee option, the panel and the footer rely on this to block actions while the status
  // is being renewed.
  const { data, loading, error, refetch } = useUsersConnectedAccountsQuery({
    ...reloadOnOpen(),
    variables: { userId: getAuthUserId() },
    notifyOnNetworkStatusChange: true,
  });
  // Only the first account counts. The value is undefined while nothing has loaded and also when
  // the list is empty.
  const connectAccount = data?.getStripeConnectAccounts?.edges[0]?.node;

  // The onboarding screen evicts the accounts from the cache, which makes this query reload them. If they had failed to
  // load, there is nothing to evict, so refetch them here.
  const reloadAfterFailure = useStableCallback(() => {
    // The rejection is swallowed only to avoid an unhandled promise; the query's `error` still
    // reports the failure. The promise is not returned, because a focus effect may return nothing
    // but a cleanup function.
    if (error) refetch().catch(() => undefined);
  });
  // `useFocusEffect` runs again whenever the callback's identity changes while the screen has
  // focus. An inline function would therefore refetch after each render that has an error, and a
  // lasting failure would become a loop.
  useFocusEffect(reloadAfterFailure);

  // Tracks the tap, not a change of the choice, so tapping the selected option again may be
  // counted again.
  function chargeFee() {
    setIsSubscriptionCircle(true);
    void Analytics.track(Events.circle.subscription.chargeASubscriptionFeeTapped);
  }

  // `ConnectWithStripe` is mounted only for a paid circle. Since it also presents the query's
  // error, an owner who stays with the free option is not bothered by a failure that doesn't
  // concern them.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <H4>{t('Would you like to charge a monthly membership subscription fee for access to this Circle?')}</H4>
        <SubscriptionCircleExplainer />
        <View role="radiogroup" style={styles.options}>
          <ListItemSelectable
            title={t('This Circle Is Free To Join')}
            selected={!isSubscriptionCircle}
            onPress={() => setIsSubscriptionCircle(false)}
          />
          <Divider />
          <ListItemSelectable
            title={t('Charge a Subscription Fee')}
            selected={isSubscriptionCircle}
            disabled={loading}
            onPress={chargeFee}
          />
        </View>
        {isSubscriptionCircle && <ConnectWithStripe account={connectAccount} isLoading={loading} error={error} />}
      </ScrollView>
      <SubscriptionOptionFooter
        isSubscriptionCircle={isSubscriptionCircle}
        loading={loading}
        connectAccount={connectAccount}
        onCircleCreated={route.params?.onCircleCreated}
      />
    </View>
  );
}

/**
 * Holds its own open state, so expanding the text doesn't re-render the options or the footer.
 */
function SubscriptionCircleExplainer() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.explainer}>
      {isOpen && (
        <P1>
          {t(
            'You can create a Circle that charges users a monthly fee to be a member. You set the fee, connect it to a Stripe account (we will guide you through creating one if necessary), and create the Circle. Norvale takes a percentage of the monthly fees, and you get as many people as you’d like to join!',
          )}
        </P1>
      )}
      <ZQButton
        type={ZQButtonType.text}
        size={ZQButtonSize.sm}
        tintColor={AppColors.ovraBlue}
        title={isOpen ? t('See Less') : t('What is a subscription Circle?')}
        IconComponent={isOpen ? Less : More}
        aria-expanded={isOpen}
        shouldDebounce={false}
        onPress={() => setIsOpen(!isOpen)}
      />
    </View>
  );
}

/**
 * Defined at module level because they are passed as component types. Functions created inside the
 * render would be new types each time, and React would remount the icon.
 */
const Less = () => <ChevronUp size={18} color={AppColors.ovraBlue} />;
const More = () => <ChevronDown size={18} color={AppColors.ovraBlue} />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  content: { padding: Padding.standard, gap: Margin.standard },
  // The rows have a padding of their own.
  options: { marginHorizontal: -Padding.standard },
  explainer: { alignItems: 'flex-start', gap: Margin.half },
});
