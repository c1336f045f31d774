import { isInBackground, onBackground } from '@/platform/device/appState';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { within } from './within';

type Save = () => unknown;

const saves = new Set<Save>();
resetBeforeTest(() => saves.clear());

let isLoggingOut = false;

/** Whether whatever is still unsaved must be sent now, because there may be no time to wait for a response. */
export const isLastMoment = () => isLoggingOut || isInBackground();

/** In milliseconds. Without a connection, the user can still log out. */
const longestDelay = 3000;

/**
 * Calls `save` when the app goes to the background, from which it may never return, and before the user is logged out,
 * which waits for the promise that it returns. Returns a function that cancels this.
 */
export function onLastMoment(save: Save) {
  const unsubscribe = onBackground(save);
  saves.add(save);
  return () => {
    unsubscribe();
    saves.delete(save);
  };
}

/** Lets a log-out wait for a save that can outlive the screen which started it. */
export const holdLogOut = <Result>(saving: Promise<Result>) => saving.finally(onLastMoment(() => saving));

/** Resolves once everything is saved, or after a few seconds. */
export async function saveBeforeLogOut() {
  isLoggingOut = true;
  await within(longestDelay, Promise.allSettled([...saves].map(async (save) => save())));
  isLoggingOut = false;
}

/** Waits for a read on which a write depends, but not past the last moment: the write must still be sent. */
export async function beforeLastMoment(read: () => Promise<unknown>) {
  if (isLastMoment()) return;
  let cancel = () => {};
  const isLast = new Promise<void>((resolve) => {
    cancel = onLastMoment(resolve);
  });
  await Promise.race([read(), isLast]).finally(cancel);
}
