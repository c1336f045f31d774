import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

const listeners = new Set<() => void>();
let state = 'active';

export const currentAppState = () => state;

export function onAppStateChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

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
  state = next;
  for (const listener of listeners) listener();
}

resetBeforeTest(() => {
  state = 'active';
});
