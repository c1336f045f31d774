import { recordCall } from '@/platform/services/serviceCalls';

export type ExtensionEvent = { type: string; [field: string]: unknown };

/** The bridge to app extensions, such as a widget for the running fast. This build has none. */
export const extensionBridge = {
  sendEvent: (event: ExtensionEvent): void => recordCall('extensionBridge', 'sendEvent', event),
  addListener: (_name: string, _listener: (event: ExtensionEvent) => void) => ({ remove() {} }),
  getFastToEdit: async (): Promise<unknown> => null,
};
