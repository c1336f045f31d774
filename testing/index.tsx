import { act, render, waitFor } from '@testing-library/react';
import type { ReactElement } from 'react';
import { navigationRef } from '@/auth/onboarding/navigationRef';
import type { RouteMap, RouteTuple } from '@/common/navigation';
import { loadPreferences } from '@/core/preferences';
import { reset, store } from '@/core/store';
import { getApollo } from '@/graphql/client';
import { setNetwork } from '@/platform/device/network.fake';
import { AppRoot } from '@/src/AppRoot';
import { TestStack, type TestStackProps } from '@/src/dev/TestStack';
import { startApp } from '@/src/startApp';
import { subscribeStore } from '@/src/watchers';
import { type AppCloud, type CloudSetup, openCloud } from './openCloud';

export { type AppCloud, openCloud } from './openCloud';
export { passTapGuard } from './passTapGuard';

/** What a fresh stand-in starts with, or one that the test has opened with `openCloud` to prepare it. */
type Setup = CloudSetup | { cloud: AppCloud };
type StackSetup = Setup & Omit<TestStackProps, 'children'>;

subscribeStore(store);
startApp();

const cloudOf = (setup: Setup) => ('cloud' in setup ? setup.cloud : openCloud(setup));

async function open(app: ReactElement, cloud: AppCloud) {
  // Responses arrive whenever they do, so React's warning about updates outside `act` would tell nothing.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // The store is new, and a device tells it these two when the app starts.
  setNetwork({});
  await store.dispatch(loadPreferences());
  const { unmount } = render(app);
  return { cloud, client: await getApollo(), unmount };
}

export { navigationRef as navigation };

export const currentRouteName = () => navigationRef.getCurrentRoute()?.name;

/** The whole app, as a user starts it. */
export async function openApp(setup: Setup = {}) {
  const cloud = await cloudOf(setup);
  // It finds out by itself who is signed in.
  store.dispatch(reset());
  return open(<AppRoot />, cloud);
}

/** A component as the first screen of a stack, under the app's providers. `routeMaps` are the screens it leads to. */
export async function openComponent(component: ReactElement | null, setup: StackSetup = {}) {
  const stack = <TestStack {...setup}>{component}</TestStack>;
  const opened = await open(<AppRoot>{stack}</AppRoot>, await cloudOf(setup));
  await waitFor(() => expect(navigationRef.isReady()).toBe(true), { interval: 5 });
  return opened;
}

/** The screen of `route` in a stack of all screens of the maps. Going back leads to an empty screen called "app". */
export async function openScreens(routeMaps: RouteMap[], route: RouteTuple, setup: StackSetup = {}) {
  const [name] = route;
  if (!routeMaps.some((map) => name in map)) throw new Error(`None of the route maps has the screen "${name}"`);
  const opened = await openComponent(null, { ...setup, routeMaps });
  await act(async () => navigationRef.navigate(...route));
  return opened;
}

function HookCaller<Value>({ useHook, onValue }: { useHook: () => Value; onValue: (value: Value) => void }) {
  onValue(useHook());
  return null;
}

/** A hook under the app's providers; `result.current` is what it returned last. */
export async function openHook<Value>(useHook: () => Value, setup: StackSetup = {}) {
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
