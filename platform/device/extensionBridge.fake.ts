/*
 * Plays the extensions' side of the bridge. Events from the app collect in `sentEvents`, while
 * `emitExtensionEvent` sends one the other way, to the listeners; the two directions never mix.
 * The reset clears the sent events and the fast, but leaves subscriptions in place.
 */
import { createListeners } from '@/platform/listeners';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { ExtensionEvent } from './extensionBridge';

/** The events that the app has sent to the extensions, newest last. */
export const sentEvents: ExtensionEvent[] = [];

const { subscribe, notify } = createListeners<[name: string, event: ExtensionEvent]>();
let fastToEdit: unknown = null;

export const extensionBridge = {
  sendEvent: (event: ExtensionEvent) => void sentEvents.push(event),
  // All listeners share one channel, so each is wrapped to ignore events with another name.
  addListener: (wanted: string, listener: (event: ExtensionEvent) => void) => ({
    remove: subscribe((name, event) => name === wanted && listener(event)),
  }),
  getFastToEdit: async () => fastToEdit,
};

export const emitExtensionEvent = notify;

export function setFastToEdit(fast: unknown) {
  fastToEdit = fast;
}

resetBeforeTest(() => {
  sentEvents.length = 0;
  fastToEdit = null;
});
