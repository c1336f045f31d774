/*
 * Starts product analytics, keeps its identity and profile in step with the store, and forwards
 * every event without a filter. Store subscriptions and track both wait for the same start
 * promise, so nothing is sent before the service is ready.
 */
import { Subscription } from 'rxjs';
import { errorClient } from '@/core/monitoring';
import { isAppleUser, isFacebookUser, isGoogleUser, isTestUser } from '@/core/session/accounts';
import { signedOutStateObservable$, signInObservable$, userIdObservable$ } from '@/core/store';
import { getLocaleLanguageCode } from '@/core/units';
import { productAnalytics } from '@/platform/services/productAnalytics';
import { Events } from './events';
import type { AnalyticsService } from './TestableAnalytics';

/** Product analytics: receives every event and maintains the signed-in user's profile. */
export function MixpanelService(token: string): AnalyticsService & { _cleanup(): void } {
  const started = productAnalytics.start(token);
  // Step errors and a failed start go to the error client. A step may be async, since its promise
  // is part of the chain.
  const afterStart = (step: () => unknown) => void started.then(step).catch(errorClient.notify);
  const subscriptions = new Subscription();

  afterStart(() => productAnalytics.setProfile('Language', getLocaleLanguageCode()));

  subscriptions.add(
    userIdObservable$.subscribe((userId) =>
      afterStart(async () => {
        // Skips identify when the service already uses this ID, for example one it kept from an
        // earlier session.
        if (userId && (await productAnalytics.getDistinctId()) !== userId) productAnalytics.identify(userId);
        productAnalytics.setProfile('User ID', userId);
        productAnalytics.setProfile('Account Type', getAccountType(userId));
        productAnalytics.track(Events.auth.signedInSessionBegan);
      }),
    ),
  );
  subscriptions.add(
    signInObservable$.subscribe(({ userId, email }) =>
      afterStart(async () => {
        // Links the new user ID to the ID in use up to now, so the events from before the sign-in
        // belong to the same person.
        productAnalytics.alias(userId, await productAnalytics.getDistinctId());
        if (email) productAnalytics.setProfile('email', email);
      }),
    ),
  );
  // Drops the user's identity, so the next sign-in starts from a different ID.
  subscriptions.add(signedOutStateObservable$.subscribe(() => afterStart(() => productAnalytics.reset())));

  return {
    async track(event, properties) {
      // Unlike the subscriptions, track passes a failed start on to its caller.
      await started;
      productAnalytics.track(event, properties);
    },
    _cleanup: () => subscriptions.unsubscribe(),
  };
}

/**
 * The first matching check wins, and an ID that matches none counts as 'Email'.
 */
export function getAccountType(userId: string) {
  if (isFacebookUser(userId)) return 'Facebook';
  if (isAppleUser(userId)) return 'Apple';
  if (isGoogleUser(userId)) return 'Google';
  return isTestUser(userId) ? 'Test' : 'Email';
}
