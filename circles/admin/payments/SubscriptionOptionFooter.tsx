/*
 * Shows the "Next" button of the subscription option screen, with the agreement text above it. The
 * presenter turns the choice and the account into a target and an enabled state without touching
 * navigation, and the component then renders the button and opens the route. The account's id
 * travels to the form only for a paid circle.
 */
import { StyleSheet } from 'react-native';
import { StickyFooter } from '@/common/buttons';
import { useScreenNavigation } from '@/common/navigation';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, Caption } from '@/common/theme';
import { settings } from '@/core/config';
import { t } from '@/core/i18n';
import { type CreateCircleParams, circleConditionsRoute, createOrEditCircleRoute } from '../../routes';
import { PageLink } from './PaymentsText';
import type { ConnectWithStripe_StripeConnectAccountFragment } from './paidCircles.generated';

type Choice = {
  isSubscriptionCircle: boolean;
  loading: boolean;
  connectAccount?: ConnectWithStripe_StripeConnectAccountFragment;
};

/**
 * Where "Next" leads: to the form if the circle is free or the owner's payments account is complete, and to the terms
 * if there is no account yet. An incomplete account disables the button.
 */
function subscriptionOptionFooterPresenter({ isSubscriptionCircle, loading, connectAccount }: Choice) {
  // Decided before the account is looked at, so a slow or failed query can't hold up a free
  // circle. No account id is returned, even if the owner has a complete account.
  if (!isSubscriptionCircle) return { canContinue: true, leadsToForm: true };
  if (!connectAccount) return { canContinue: true, leadsToForm: false };
  const isComplete = connectAccount.status === 'COMPLETE';
  // For a `PENDING` account both flags are false, so the target doesn't matter: the button can't
  // be pressed. A `COMPLETE` account leads to the form, but only once a running reload has
  // finished, as its status might change.
  return { canContinue: isComplete && !loading, leadsToForm: isComplete, stripeConnectAccountId: connectAccount.id };
}

/**
 * The rest pattern leaves exactly the fields of `Choice` for the presenter, while
 * `onCircleCreated` is just passed on to the form.
 */
export function SubscriptionOptionFooter({ onCircleCreated, ...choice }: Choice & CreateCircleParams) {
  const navigation = useScreenNavigation();
  const { formatMessage } = useIntl();
  const { canContinue, leadsToForm, stripeConnectAccountId } = subscriptionOptionFooterPresenter(choice);
  return (
    <StickyFooter
      support={
        <Caption style={styles.agreement}>
          {formatMessage(
            {
              id: 'AM/kKw',
              defaultMessage:
                'By clicking the ”Next” button below, you agree to our <terms>Terms of Service</terms> and <privacy>Privacy Statement</privacy>',
            },
            {
              // `formatMessage` hands the text between the tags to a function, so the link
              // receives it as explicit children, whereas `Trans` fills the element by itself.
              terms: (text) => <PageLink url={settings.urls.termsOfUse}>{text}</PageLink>,
              privacy: (text) => <PageLink url={settings.urls.privacy}>{text}</PageLink>,
            },
          )}
        </Caption>
      }
      title={t('next-screen-action-button', { defaultValue: 'Next' })}
      disabled={!canContinue}
      onPress={() =>
        leadsToForm
          ? navigation.navigate(...createOrEditCircleRoute({ stripeConnectAccountId, onCircleCreated }))
          : navigation.push(...circleConditionsRoute({ includeOnboardingButton: true }))
      }
    />
  );
}

const styles = StyleSheet.create({ agreement: { color: AppColors.text.dark, textAlign: 'center' } });
