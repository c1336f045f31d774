/*
 * Simulates the app's state for tests with one variable and one set of listeners, which the
 * foreground and background subscriptions filter by the state they find.
 */
import { createListeners } from '@/platform/listeners';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

const { subscribe, notify } = createListeners();
let state = 'active';

export const currentAppState = () => state;

export const onAppStateChange = subscribe;

export const onForeground = (listener: () => void) =>
  onAppStateChange(() => {
    if (state === 'active') listener();
  });

export const isInBackground = () => currentAppState() === 'background';

export const onBackground = (listener: () => void) =>
  onAppStateChange(() => {
    if (isInBackground()) listener();
  });

export const goToBackground = () => change('background');
export const returnToForeground = () => change('active');

function change(next: string) {
  // Must come before `notify`, because the listeners get no argument and read the new state from
  // here.
  state = next;
  notify();
}

// Restores the state without notifying, so a test that ended in the background doesn't affect the
// next one.
resetBeforeTest(() => {
  state = 'active';
});
