/*
 * Connects the store's sign-in state to the marketing service and forwards a short list of events
 * to it. Every call waits for the service to start, and events also wait until currentUserId holds
 * a user. That subject is therefore the gate between the sign-in handler, the time zone updates
 * and track. Accepted deep links take a separate path, from the start options to
 * deepLinkObservable$.
 */
import {
  BehaviorSubject,
  combineLatest,
  distinctUntilChanged,
  filter,
  firstValueFrom,
  map,
  type Observable,
  ReplaySubject,
  Subscription,
} from 'rxjs';
import { errorClient } from '@/core/monitoring';
import { appStateObservable$, signedInStateObservable$, signedOutStateObservable$ } from '@/core/store';
import { marketing } from '@/platform/services/marketing';
import { Events } from './events';
import type { AnalyticsService } from './TestableAnalytics';

const { progress } = Events.tiles;

/** Only these events are sent to the marketing service. */
const allowedEvents: readonly string[] = [
  progress.opened,
  progress.weight.targetSet,
  progress.breathKetones.targetSet,
  progress.glucose.targetSet,
  progress.ketones.targetSet,
  progress.waistCircumference.targetSet,
  progress.weight.logged,
  progress.breathKetones.logged,
  progress.glucose.logged,
  progress.ketones.logged,
  progress.waistCircumference.logged,
  Events.application.launched,
  Events.circle.subscription.connectWithStripeTapped,
  Events.circle.subscription.subscribeToCircleTapped,
  Events.auth.signUp,
  Events.auth.signUpCompleted,
  Events.fast.start,
  Events.circle.created,
  Events.circle.joined,
  Events.marketplace.marketplaceOpened,
  Events.fast.end,
  Events.circle.social.postToFeed,
];

const schemes = ['kw-zq', 'kw-ovra'];

/** The marketing service: receives a few events of signed-in users, and emits the deep links in its messages. */
export function IterableService(
  apiKey: string,
): AnalyticsService & { deepLinkObservable$: Observable<string>; _cleanup(): void } {
  // Keeps the latest link for late subscribers, because a link may arrive before the app listens
  // for it.
  const links = new ReplaySubject<string>(1);
  // An empty string means that no user is signed in.
  const currentUserId = new BehaviorSubject('');
  const subscriptions = new Subscription();

  const started = marketing.start(apiKey, {
    allowedSchemes: schemes,
    onLink(url) {
      // Comparing up to and including :// rejects a longer scheme that merely begins with an
      // accepted one.
      const isAccepted = schemes.some((scheme) => url.startsWith(`${scheme}://`));
      if (isAccepted) links.next(url);
      return isAccepted;
    },
  });
  // Reports a failed start as well as an error thrown by the step, so neither becomes an unhandled
  // rejection.
  const afterStart = (step: () => void) => void started.then(step).catch(errorClient.notify);

  subscriptions.add(
    signedInStateObservable$.subscribe(({ userId, email }) =>
      afterStart(() => {
        // The user is identified by email if there is one, and the user ID then becomes a profile
        // field. Otherwise the user ID identifies the user.
        if (email) {
          marketing.setEmail(email);
          marketing.updateProfile({ userId });
        } else {
          marketing.setUserId(userId);
        }
        marketing.track(Events.auth.signedInSessionBegan);
        // Must come last: it releases the waiting events, which should follow the identification
        // and the session event.
        currentUserId.next(userId);
      }),
    ),
  );
  subscriptions.add(
    signedOutStateObservable$.subscribe(() =>
      afterStart(() => {
        marketing.setEmail(undefined);
        marketing.setUserId(undefined);
        // Closes the gate again, so later events wait for the next sign-in.
        currentUserId.next('');
      }),
    ),
  );
  // The app state can emit for unrelated changes; only a new time zone passes.
  const timeZone$ = appStateObservable$.pipe(
    map(({ localeState }) => localeState.preferredTimeZone),
    distinctUntilChanged(),
  );
  // Sends the time zone when a user signs in and whenever it changes during the session. While
  // signed out, the filter holds it back.
  subscriptions.add(
    combineLatest([timeZone$, currentUserId.pipe(distinctUntilChanged())])
      .pipe(filter(([, userId]) => userId !== ''))
      .subscribe(([timeZone]) => marketing.updateProfile({ timeZone })),
  );

  return {
    deepLinkObservable$: links.asObservable(),
    // Events outside the list resolve at once. For an allowed event the promise stays pending
    // until a user signs in, so awaiting it while signed out can block the caller.
    async track(event, properties = {}) {
      if (!allowedEvents.includes(event)) return;
      await started;
      await firstValueFrom(currentUserId.pipe(filter(Boolean)));
      marketing.track(event, properties);
    },
    _cleanup: () => subscriptions.unsubscribe(),
  };
}
