/*
 * Opens the screens that explain weekly winners and challenges. Each explainer builds a topic, a
 * text and an optional link, and passes them to the router's routeToWhatIsThis. The link comes
 * from learnMore, which both share, so a change there affects both screens.
 */
import type { SocialRouter } from '@/circles';
import { intl } from '@/common/social-ui/intl';
import { App, currentApp, settings } from '@/core/config';
import { t } from '@/core/i18n';
import { device } from '@/platform/device/device';

/** Only the fasting app advertises the longevity app, in which users earn more points. */
function learnMore({ routeToURL }: SocialRouter) {
  // In any other app the result is undefined, and the explanation is opened without a link.
  if (currentApp() !== App.Tarvel) return undefined;
  return {
    linkTitle: intl.formatMessage({
      id: 'whatIsThis.weeklyCircleWinners.linkTitle',
      defaultMessage: 'Not a Solvane user?',
    }),
    linkText: intl.formatMessage({ id: 'whatIsThis.weeklyCircleWinners.linkText', defaultMessage: 'Learn More' }),
    // Runs only when the link is pressed. Every system other than iOS is sent to the android
    // listing.
    onClickLearnMore: () => routeToURL(settings.storeListings[device.os === 'ios' ? 'ios' : 'android']),
  };
}

/**
 * The texts are looked up inside the function, not once when the module loads, so each opening
 * uses the messages active at that moment.
 */
export const explainWeeklyWinners = (router: SocialRouter) =>
  router.routeToWhatIsThis({
    topic: intl.formatMessage({
      id: 'whatIsThis.weeklyCircleWinners.topic',
      defaultMessage: 'Weekly OVRA Points winners',
    }),
    explanation: intl.formatMessage({
      id: 'whatIsThis.weeklyCircleWinners.explainer',
      defaultMessage:
        'Users in our free Solvane app earn points every day for doing healthy habits such as eating healthy plants, being active, practicing mindfulness, getting enough sleep and intermittent fasting. Every week we tally up the total points and announce a winner for each Circle. The same Circles are shared across both apps, however Tarvel users only gain points from fasting.',
    }),
    learnMore: learnMore(router),
  });

/**
 * Differs from the weekly explainer in its texts, which come from t with default values here,
 * while the shared link's texts still come from intl.
 */
export const explainChallenges = (router: SocialRouter) =>
  router.routeToWhatIsThis({
    topic: t('whatIsThis.challengeEvent.topic', { defaultValue: 'Challenges' }),
    explanation: t('whatIsThis.challengeEvent.explainer', {
      defaultValue:
        'Users in our free Solvane app earn points every day for doing healthy habits such as eating healthy plants, being active, practicing mindfulness, getting enough sleep and intermittent fasting. Circle admins can create challenges with optional rewards. The same Circles are shared across both apps, however Tarvel users only gain points from fasting.',
    }),
    learnMore: learnMore(router),
  });
