/*
 * Shows the terms for paid circles as a scrolling text, and optionally a footer where the owner
 * accepts them and goes on to the payments provider. The route's `includeOnboardingButton` decides
 * between the two uses: the subscription option footer opens the screen with it, while the link
 * for reviewing the terms opens it without. The tick and the request for the onboarding link live
 * in `Agreement`, so the text itself holds no state.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StickyFooter } from '@/common/buttons';
import { CheckboxRow } from '@/common/inputs';
import type { ScreenProps } from '@/common/navigation';
import { AppColors, Margin, P1, Padding } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { settings } from '@/core/config';
import { Trans, t } from '@/core/i18n';
import type { CircleConditionsParams } from '../../routes';
import { Bold, BulletText, PageLink } from './PaymentsText';
import { useOnboardWithStripe } from './useOnboardWithStripe';

/**
 * Read once when the module loads, so a later change of `settings.urls` would not reach these
 * links.
 */
const { termsOfUse, pricingTerms, contentGuidelines } = settings.urls;

/** The terms for owners of circles that charge a fee. */
export default function CircleConditionsScreen({ route }: ScreenProps<CircleConditionsParams>) {
  // The footer is a sibling of the `ScrollView`, not part of its content, so it stays in view
  // while the terms scroll. Without params the screen is read-only.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <P1>
          <Trans
            i18nKey="subscription-circle-terms"
            defaults="By creating a Subscription Circle you are agreeing to the the <terms>Terms and Conditions.</terms>"
            components={{ terms: <PageLink url={termsOfUse} /> }}
          />
        </P1>
        <P1>
          <Bold>{t('You agree that:')}</Bold>
        </P1>
        <BulletText>
          {t(
            'Your Circle members are entering into a contract with you, the Circle owner. You are responsible for handling any disputes about payment.',
          )}
        </BulletText>
        <BulletText>{t('You are solely responsible for the content within the Circle.')}</BulletText>
        <BulletText>
          <Trans
            i18nKey="subscription-circle-pricing-terms"
            defaults="Norvale charges a percentage per transaction. For more information, see our <pricingTerms>pricing terms.</pricingTerms>"
            components={{ pricingTerms: <PageLink url={pricingTerms} /> }}
          />
        </BulletText>
        <BulletText>
          {t(
            'Circle members may leave at any time. When a Circle member leaves there is no refund automatically applied, they are simply not charged starting the next month.',
          )}
        </BulletText>
        <BulletText>
          <Trans
            i18nKey="content-guidelines-circle-subscription"
            defaults="All Circles must still abide by the app <contentGuidelines>Content Guidelines.</contentGuidelines>"
            components={{ contentGuidelines: <PageLink url={contentGuidelines} /> }}
          />
        </BulletText>
        <BulletText>
          {t(
            'Norvale retains the right to delete or disable any Circles violating the app guidelines without warning.',
          )}
        </BulletText>
        <P1>
          {t(
            'In order to process payments you will need to setup a Stripe account. This process usually takes up to 24 hours. Once you connect your Stripe account, you can edit your Stripe information by going to your Profile / Settings / My Stripe Account.',
          )}
        </P1>
      </ScrollView>
      {route.params?.includeOnboardingButton && <Agreement />}
    </View>
  );
}

/**
 * Being a component of its own, it calls the onboarding hook only when the footer is shown, and
 * ticking the box doesn't re-render the terms.
 */
function Agreement() {
  // The tick is kept only here. It starts unset on each mount and is not passed to `onboard`; its
  // one effect is to enable the button.
  const [hasAgreed, setHasAgreed] = useState(false);
  // The return from the payments provider closes the terms as well.
  const { onboard, loading } = useOnboardWithStripe({ popScreenCount: 2 });
  // Neither promise is awaited, so a slow tracking call can't delay the onboarding.
  function connect() {
    // `ConnectWithStripe` sends the same event with another `Source`, which is how the two entry
    // points are told apart.
    void Analytics.track(Events.circle.subscription.connectWithStripeTapped, { Source: 'Terms and Conditions' });
    void onboard();
  }
  // The button needs the tick and is blocked while a link is being requested. The debounce covers
  // quick double taps, which could otherwise arrive before `loading` has changed.
  return (
    <StickyFooter
      support={
        <CheckboxRow
          value={hasAgreed}
          onChange={() => setHasAgreed((before) => !before)}
          text={t('agree-text', { defaultValue: 'I agree' })}
          testID="agree-checkbox"
        />
      }
      title={t('connect-with-stripe', { defaultValue: 'Connect with Stripe' })}
      disabled={!hasAgreed || loading}
      isLoading={loading}
      debounceTime={1000}
      onPress={connect}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  content: { padding: Padding.standard, gap: Margin.medium },
});
