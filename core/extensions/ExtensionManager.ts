import { device } from '@/platform/device/device';
import { type ExtensionEvent, extensionBridge } from '@/platform/device/extensionBridge';

/** Events that the app sends to its extensions, such as the widget for a running fast. */
type AppEvent =
  | { type: 'FAST_UPDATED'; id: string; start: string | null; end?: string | null; goalDuration: number | null }
  | { type: 'AUTH_STATUS_CHANGED'; status: 'SIGNED_IN' | 'SIGNED_OUT' };

const accepted = ['FAST_STARTED', 'FAST_UPDATED', 'FAST_DELETED', 'AUTH_STATUS_CHANGED', 'ERRORS'];

export const ExtensionManager = {
  sendEvent: (event: AppEvent) => extensionBridge.sendEvent(event),

  addListener: (name: string, listener: (event: ExtensionEvent) => void) =>
    extensionBridge.addListener(name, (event) => {
      if (accepted.includes(event.type)) listener(event);
      else console.warn(`Unexpected extension event: ${event.type}`);
    }),

  /** The fast that the user chose to edit from an extension. Only Android offers that. */
  getFastToEdit: async () => (device.os === 'android' ? extensionBridge.getFastToEdit() : null),
};
