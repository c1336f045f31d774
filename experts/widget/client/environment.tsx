/*
 * Holds the fixed settings of each target and hands the chosen ones down through a React context.
 * The provider looks its `target` up in a table that is built once at load, and `useEnvironment`
 * reads the result, for example to find the API host for a request.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { settings } from '@/core/config';

type Deployment = keyof typeof settings.expertService;

const environment = (target: Deployment, disabled: { disableAnalytics: boolean; disableStripe: boolean }) => ({
  targetApiHost: settings.expertService[target].api,
  /** Hosts the terms and the video page. */
  targetCdnHost: settings.expertService[target].cdn,
  targetIframeHost: settings.expertService[target].iframe,
  widgetVersion: '4.0.0',
  widgetHash: '6b2e44151caed297e9266a37ee4fd781dfa5f078',
  target,
  ...disabled,
});

export type WidgetEnvironment = ReturnType<typeof environment>;

/**
 * `norvale-dev-gov` uses the hosts of `norvale-dev` and differs in having analytics off. Its
 * `target` field therefore reads `norvale-dev`, not its own key.
 */
const injectedEnvironmentsByTarget = {
  'norvale-dev': environment('norvale-dev', { disableAnalytics: false, disableStripe: false }),
  'norvale-dev-gov': environment('norvale-dev', { disableAnalytics: true, disableStripe: false }),
  'connect-prod-us': environment('connect-prod-us', { disableAnalytics: false, disableStripe: false }),
  'connect-fed-prod-us-gov': environment('connect-fed-prod-us-gov', { disableAnalytics: true, disableStripe: true }),
};

export type Target = keyof typeof injectedEnvironmentsByTarget;

/**
 * The type rejects an unknown name but not a forgotten one, so a new target must be added here
 * too.
 */
export const ALL_TARGETS: readonly Target[] = [
  'norvale-dev',
  'norvale-dev-gov',
  'connect-prod-us',
  'connect-fed-prod-us-gov',
];

/**
 * Without a provider above them, components get the `connect-prod-us` settings.
 */
const EnvironmentContext = createContext<WidgetEnvironment>(injectedEnvironmentsByTarget['connect-prod-us']);

/** Every start of the app loads this file: keep the rest of the widget out of it. */
export function EnvironmentProvider({ target, children }: { target: Target; children?: ReactNode }) {
  return <EnvironmentContext value={injectedEnvironmentsByTarget[target]}>{children}</EnvironmentContext>;
}

export const useEnvironment = () => useContext(EnvironmentContext);
