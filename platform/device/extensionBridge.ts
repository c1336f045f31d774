import { recordCall } from '@/platform/services/serviceCalls';

export type ExtensionEvent = { type: string; [field: string]: unknown };

/** Parts of the app outside its screens, such as a display of the running fast. This build has none. */
export const extensionBridge = {
  sendEvent: (event: ExtensionEvent): void => recordCall('extensionBridge', 'sendEvent', event),
  addListener: (_name: string, _listener: (event: ExtensionEvent) => void) => ({ remove() {} }),
  getFastToEdit: async (): Promise<unknown> => null,
};
