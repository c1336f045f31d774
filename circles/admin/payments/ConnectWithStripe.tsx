/*
 * Turns the result of the accounts query into one of several panels, chosen by the account's
 * status. The parent runs the query and passes in its account, loading flag and error, so nothing
 * is fetched here. An error takes precedence over the account. The restricted panel can start the
 * onboarding again, while the complete one links to the terms. The panels share `Block` for their
 * layout, and those for accounts that aren't complete end with `ContactUs`.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Landmark from 'lucide-react-native/icons/landmark';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { useScreenNavigation } from '@/common/navigation';
import { AppColors, Margin, P1, Padding } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { errors, presentKWError } from '@/core/errors';
import { Trans, t } from '@/core/i18n';
import { generateSupportEmail, SupportEmailType } from '@/core/support';
import { circleConditionsRoute } from '../../routes';
import { Bold, Link } from './PaymentsText';
import type { ConnectWithStripe_StripeConnectAccountFragment } from './paidCircles.generated';
import { useOnboardWithStripe } from './useOnboardWithStripe';

type Account = ConnectWithStripe_StripeConnectAccountFragment;
type Props = { account?: Account; isLoading: boolean; error?: Error };

/** The state of the owner's payments account, and what to do about it. */
export function ConnectWithStripe({ account, isLoading, error }: Props) {
  // Presenting the error is a side effect, so it happens after the render and only when the error
  // object changes. Done during render, it would repeat on each update of the parent.
  useEffect(() => {
    if (error) void presentKWError(errors.ERROR_FETCHING_STRIPE_DETAILS(error));
  }, [error]);

  // Checked before the status, so an account left over from an earlier load is not shown next to a
  // failure.
  if (error) {
    return (
      <P1>
        {t('there-was-an-error-fetching-your-stripe', {
          defaultValue: 'There was an error fetching your Stripe account details. Please try again later.',
        })}
      </P1>
    );
  }
  switch (account?.status) {
    // There is no account, or it has not loaded yet. Nothing is shown, and the footer's button
    // leads to the terms, where an account can be connected.
    case undefined:
      return null;
    case 'COMPLETE':
      return <CompleteAccount lastFour={account?.lastFour} />;
    case 'PENDING':
      return <PendingAccount />;
    // Both statuses get the same panel, since the remedy is the same: going through the provider's
    // pages again.
    case 'RESTRICTED':
    case 'RESTRICTED_SOON':
      return <RestrictedAccount isLoading={isLoading} />;
    // Any other status gets the bare illustration and the contact link, so an unfamiliar value
    // still leaves the owner a way forward.
    default:
      return (
        <View style={styles.section}>
          <Block />
          <ContactUs />
        </View>
      );
  }
}

/**
 * The row with the digits is left out when `lastFour` is empty or null. The terms open without the
 * onboarding button because this account is already connected.
 */
function CompleteAccount({ lastFour }: Pick<Account, 'lastFour'>) {
  const navigation = useScreenNavigation();
  return (
    <View style={styles.section}>
      <Block
        icon={<CircleCheck color={AppColors.ovraBlue} />}
        message={
          <>
            <P1>
              {t('the-subscription-payments-will-be-deposited-to-your-account-ending-in', {
                defaultValue: 'The subscription payments will be deposited to your account ending in:',
              })}
            </P1>
            {lastFour ? (
              <P1>
                <Bold>{`· · · ·  ${lastFour}`}</Bold>
              </P1>
            ) : null}
          </>
        }
      >
        <P1>
          <Trans
            i18nKey="you-can-edit-your-stripe-information-note"
            defaults="<bold>Note:</bold> You can edit your Stripe information by going to your Profile / Settings / My Stripe Account"
            components={{ bold: <Bold /> }}
          />
        </P1>
      </Block>
      <P1>
        <Link onPress={() => navigation.push(...circleConditionsRoute({ includeOnboardingButton: false }))}>
          {t('review-subscription-circle-terms', { defaultValue: 'Review Subscription Circle Terms' })}
        </Link>
      </P1>
    </View>
  );
}

/**
 * It offers no action on the account because the owner can only wait. Meanwhile the footer keeps
 * its button disabled, as the status isn't `COMPLETE`.
 */
const PendingAccount = () => (
  <View style={styles.section}>
    <Block
      message={
        <P1>
          <Trans
            i18nKey="stripe-is-in-the-process-of-verifying-your-account-this-could-take-up-to-24-hours"
            defaults="<bold>Stripe is in the process of verifying your account.</bold> This could take up to 24 hours."
            components={{ bold: <Bold /> }}
          />
        </P1>
      }
    />
    <P1>
      {t('come-back-later-to-check-if-you-have-been-successfully-approved', {
        defaultValue:
          'Come back later to check if you have been successfully approved and you will be able to continue creating your Circle.',
      })}
    </P1>
    <ContactUs />
  </View>
);

/**
 * Calls the onboarding hook without a `popScreenCount`, unlike the terms screen: here no terms lie
 * between this screen and the onboarding, so there is no extra screen to close.
 */
function RestrictedAccount({ isLoading }: Pick<Props, 'isLoading'>) {
  const { onboard, loading: isRequestingLink } = useOnboardWithStripe();
  // Covers both a reload of the account and a request for a link, so onboarding can't start from a
  // status that is just being refreshed.
  const isBusy = isLoading || isRequestingLink;
  function review() {
    // The tracking is not awaited, and its `Source` separates this tap from the one on the terms
    // screen.
    void Analytics.track(Events.circle.subscription.connectWithStripeTapped, { Source: 'Pre Create Circle Screen' });
    void onboard();
  }
  return (
    <View style={styles.section}>
      <Block
        icon={<CircleAlert color={restrictedRed} />}
        message={
          <P1>
            {t('there-is-an-issue-with-your-stripe-account', {
              defaultValue: 'There is an issue with your Stripe account.',
            })}
          </P1>
        }
      >
        <ZQButton
          type={ZQButtonType.outlined}
          size={ZQButtonSize.lg}
          tintColor={AppColors.ovraBlue}
          title={t('review-stripe-info', { defaultValue: 'Review Stripe Info' })}
          disabled={isBusy}
          isLoading={isBusy}
          debounceTime={1000}
          onPress={review}
        />
      </Block>
      <ContactUs />
    </View>
  );
}

/**
 * Declared below its use, which works because `RestrictedAccount` reads it while rendering, after
 * the module has been evaluated.
 */
const restrictedRed = '#EB5757';

/**
 * The icon belongs to the status row, so it appears only together with a `message`. Without one,
 * as in the fallback panel, only the illustration and any children remain.
 */
const Block = ({ icon, message, children }: { icon?: ReactNode; message?: ReactNode; children?: ReactNode }) => (
  <View style={styles.block}>
    <Landmark size={40} color={AppColors.text.dark} style={styles.illustration} />
    {message ? (
      <View style={styles.status}>
        {icon}
        <View style={styles.message}>{message}</View>
      </View>
    ) : null}
    {children}
  </View>
);

/**
 * The link is written without children because `Trans` fills it with the text between the
 * `contactUs` tags.
 */
const ContactUs = () => (
  <P1>
    <Trans
      i18nKey="contact-us-message"
      defaults="If you think something is wrong, feel free to <contactUs>contact us</contactUs>"
      components={{
        contactUs: <Link onPress={() => void generateSupportEmail(SupportEmailType.SUBSCRIPTION_HELP)} />,
      }}
    />
  </P1>
);

/**
 * In the status row, `message` takes the width that the icon leaves, so long texts wrap beside it
 * instead of running past the edge.
 */
const styles = StyleSheet.create({
  section: { gap: Margin.standard },
  block: { padding: Padding.standard, gap: Margin.standard, backgroundColor: AppColors.backgroundLightGray },
  illustration: { alignSelf: 'center' },
  status: { flexDirection: 'row', gap: Margin.medium },
  message: { flex: 1, gap: Margin.medium },
});
