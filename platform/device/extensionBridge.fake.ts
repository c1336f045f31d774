import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { ExtensionEvent } from './extensionBridge';

/** The events that the app has sent to the extensions, newest last. */
export const sentEvents: ExtensionEvent[] = [];

const listeners = new Set<{ name: string; listener: (event: ExtensionEvent) => void }>();
let fastToEdit: unknown = null;

export const extensionBridge = {
  sendEvent: (event: ExtensionEvent) => void sentEvents.push(event),
  addListener(name: string, listener: (event: ExtensionEvent) => void) {
    const subscription = { name, listener };
    listeners.add(subscription);
    return { remove: () => void listeners.delete(subscription) };
  },
  getFastToEdit: async () => fastToEdit,
};

export function emitExtensionEvent(name: string, event: ExtensionEvent) {
  for (const subscription of listeners) if (subscription.name === name) subscription.listener(event);
}

export function setFastToEdit(fast: unknown) {
  fastToEdit = fast;
}

resetBeforeTest(() => {
  sentEvents.length = 0;
  fastToEdit = null;
});
