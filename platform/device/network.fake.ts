import { createListeners } from '@/platform/listeners';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { NetworkReport } from './network';

const initial: NetworkReport = { type: 'wifi', isConnected: true, isInternetReachable: true, details: null };
let report = initial;
const { subscribe, notify } = createListeners<[NetworkReport]>();

/** Notifies all listeners synchronously. Without an argument it restores the default state. */
export function setNetwork(changed: Partial<NetworkReport> = initial) {
  report = { ...report, ...changed };
  notify(report);
}

export const fetchNetworkState = async () => report;

/** Unlike NetInfo, this doesn't call the listener until something changes. */
export const onNetworkChange = subscribe;

resetBeforeTest(() => {
  report = initial;
});
