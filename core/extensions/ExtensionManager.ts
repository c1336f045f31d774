import { device } from '@/platform/device/device';
import { type ExtensionEvent, extensionBridge } from '@/platform/device/extensionBridge';

/** What the app tells its extensions outside the screens, such as the display of a running fast. */
type AppEvent =
  | { type: 'FAST_UPDATED'; id: string; start: string; end?: string; goalDuration: number }
  | { type: 'AUTH_STATUS_CHANGED'; status: 'SIGNED_IN' | 'SIGNED_OUT' };

const accepted = ['FAST_STARTED', 'FAST_UPDATED', 'FAST_DELETED', 'AUTH_STATUS_CHANGED', 'ERRORS'];

export const ExtensionManager = {
  sendEvent: (event: AppEvent) => extensionBridge.sendEvent(event),

  addListener: (name: string, listener: (event: ExtensionEvent) => void) =>
    extensionBridge.addListener(name, (event) => {
      if (accepted.includes(event.type)) listener(event);
      else console.warn(`Unexpected extension event: ${event.type}`);
    }),

  /** The fast that the user asked to edit outside the app. Only Android's display offers that. */
  getFastToEdit: async () => (device.os === 'android' ? extensionBridge.getFastToEdit() : null),
};
