import { useApolloClient } from '@apollo/client/react';
import { act, render, waitFor } from '@testing-library/react';
import type { ReactElement } from 'react';
import { AppRoot } from '@/app/AppRoot';
import { TestStack, type TestStackProps } from '@/app/dev/TestStack';
import { RootNavigator } from '@/app/navigation/RootNavigator';
import { startApp } from '@/app/startApp';
import { subscribeStore } from '@/app/watchers';
import { navigationRef } from '@/auth/onboarding/navigationRef';
import type { RouteMap, RouteTuple } from '@/common/navigation';
import { loadPreferences } from '@/core/preferences';
import { reset, store } from '@/core/store';
import { getApollo } from '@/graphql/client';
import { setNetwork } from '@/platform/device/network.fake';
import { type AppCloud, type CloudSetup, openCloud } from './openCloud';

export { type AppCloud, openCloud } from './openCloud';
export { passTapGuard } from './passTapGuard';
export { settled } from './settled';
export { stopClock } from './stopClock';
export { travelTo } from './travelTo';

/** Options for a new local server, or a server that the test has already opened with `openCloud` to prepare it. */
type Setup = CloudSetup | { cloud: AppCloud };
type Options = Setup & Omit<TestStackProps, 'children'>;

subscribeStore(store);
startApp();

const cloudOf = (setup: Setup) => ('cloud' in setup ? setup.cloud : openCloud(setup));

/** The app creates its client only when a user signs in. */
function ClientUser() {
  useApolloClient();
  return null;
}

async function open(screens: ReactElement, cloud: AppCloud) {
  // Real responses can arrive at any time, so React's warning about updates outside `act` would only be noise.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // The store was reset, so give it the network state and preferences that it gets at a real start.
  setNetwork({});
  await store.dispatch(loadPreferences());
  const { unmount } = render(
    <AppRoot>
      <ClientUser />
      {screens}
    </AppRoot>,
  );
  return { cloud, client: await getApollo(), unmount };
}

export { navigationRef as navigation };

export const currentRouteName = () => navigationRef.getCurrentRoute()?.name;

/** Renders the whole app, as when a user starts it. */
export async function openApp(setup: Setup = {}) {
  const cloud = await cloudOf(setup);
  // Reset the auth status, so that the app resumes the session itself.
  store.dispatch(reset());
  return open(<RootNavigator />, cloud);
}

/**
 * Renders a component as the first screen of a stack, under the app's providers. `routeMaps` are the screens it opens.
 */
export async function openComponent(component: ReactElement | null, setup: Options = {}) {
  const stack = <TestStack {...setup}>{component}</TestStack>;
  const opened = await open(stack, await cloudOf(setup));
  await waitFor(() => expect(navigationRef.isReady()).toBe(true), { interval: 5 });
  return opened;
}

/** Renders `route` in a stack of all the maps' screens. Going back shows an empty screen called "app". */
export async function openScreens(routeMaps: RouteMap[], route: RouteTuple, setup: Options = {}) {
  const [name] = route;
  if (!routeMaps.some((map) => name in map)) throw new Error(`None of the route maps has the screen "${name}"`);
  const opened = await openComponent(null, { ...setup, routeMaps });
  await act(async () => navigationRef.navigate(...route));
  return opened;
}

const EmptyScreen = () => null;

/** Routes that a test only navigates to. */
export const emptyScreens = (...names: string[]): RouteMap =>
  Object.fromEntries(names.map((name) => [name, { screen: EmptyScreen }]));

function HookCaller<Value>({ useHook, onValue }: { useHook: () => Value; onValue: (value: Value) => void }) {
  onValue(useHook());
  return null;
}

/** Renders a hook under the app's providers. `result.current` is its latest return value. */
export async function openHook<Value>(useHook: () => Value, setup: Options = {}) {
  let last: { value: Value } | undefined;
  const keep = (value: Value) => {
    last = { value };
  };
  const opened = await openComponent(<HookCaller useHook={useHook} onValue={keep} />, setup);
  const result = {
    get current() {
      if (!last) throw new Error('The hook has not run');
      return last.value;
    },
  };
  return { ...opened, result };
}
