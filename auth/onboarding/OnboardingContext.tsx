/*
 * Gives the signed-out screens one shared way to confirm an account and sign in, and connects it
 * to the links in e-mails. The provider keeps a set of listeners that screens add themselves to,
 * and passes that set with its own confirm function to the link observer, which decides between
 * them for each link. Consumers get the value through the hook or as props through the wrapper
 * component, and both need the provider above them.
 */
import { type ComponentType, createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { Analytics, Events } from '@/core/analytics';
import { accountIsAlreadyConfirmedError } from '@/core/errors';
import { getHOCDisplayName } from '@/core/hocs';
import { useAuthorizer } from '@/core/session';
import { routeForSessionStatus } from '../routes';
import { type ConfirmSignupLinkListener, observeEmailLinks } from './emailLinks';
import { navigateTo } from './navigationRef';

type OnboardingContextValue = {
  /** While any listener is registered, a confirmation link only passes its code to the listeners. */
  addConfirmSignupLinkListener: (listener: ConfirmSignupLinkListener) => void;
  /**
   * Pass the same function object that was added, since the set finds it by identity.
   */
  removeConfirmSignupLinkListener: (listener: ConfirmSignupLinkListener) => void;
  signInAndRedirect: (username: string, password: string) => Promise<void>;
  /** Also succeeds for an account that is already confirmed. */
  confirmSignUp: (code: string, username: string) => Promise<void>;
};

export const OnboardingContext = createContext<OnboardingContextValue | null>(null);

export function OnboardingContextProvider({ children }: { children: ReactNode }) {
  const authorizer = useAuthorizer();
  // Memoized so that the value keeps its identity between renders and effects that depend on it
  // don't run again. Adding a listener changes the set in place and renders nothing.
  const { listeners, value } = useMemo(() => {
    const listeners = new Set<ConfirmSignupLinkListener>();
    const value: OnboardingContextValue = {
      addConfirmSignupLinkListener: (listener) => void listeners.add(listener),
      removeConfirmSignupLinkListener: (listener) => void listeners.delete(listener),
      async signInAndRedirect(username, password) {
        navigateTo(routeForSessionStatus(await authorizer.signIn(username, password)));
      },
      async confirmSignUp(code, username) {
        try {
          await authorizer.confirmSignUp(username, code.trim());
          void Analytics.track(Events.auth.accountConfirmed);
        } catch (failure) {
          // An account confirmed earlier, for example by pressing the link twice, counts as
          // success with its own event. Other failures reach the caller, who has to show them.
          if (!accountIsAlreadyConfirmedError(failure)) throw failure;
          void Analytics.track(Events.auth.accountAlreadyConfirmed);
        }
      },
    };
    return { listeners, value };
  }, [authorizer]);
  // The observer returns its own cleanup, so a new authorizer stops the old subscription before
  // another one starts.
  useEffect(() => observeEmailLinks(listeners, value.confirmSignUp), [listeners, value]);
  return <OnboardingContext value={value}>{children}</OnboardingContext>;
}

export function useOnboardingContext() {
  const onboarding = useContext(OnboardingContext);
  if (!onboarding) throw new Error('Onboarding context consumer was used outside of a provider');
  return onboarding;
}

export function withOnboardingContext<Props extends object>(Component: ComponentType<Props & OnboardingContextValue>) {
  // The context's members are spread last, so they win over props of the same name.
  const WithOnboardingContext = (props: Props) => <Component {...props} {...useOnboardingContext()} />;
  const displayName = getHOCDisplayName(Component, 'WithOnboardingContext');
  return Object.assign(WithOnboardingContext, Component, { displayName });
}
