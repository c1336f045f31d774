import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { NetworkReport } from './network';

const initial: NetworkReport = { type: 'wifi', isConnected: true, isInternetReachable: true, details: null };
let report = initial;
const listeners = new Set<(report: NetworkReport) => void>();

/** Notifies all listeners synchronously. Without an argument it restores the default state. */
export function setNetwork(changed: Partial<NetworkReport> = initial) {
  report = { ...report, ...changed };
  for (const listener of listeners) listener(report);
}

export const fetchNetworkState = async () => report;

/** Unlike NetInfo, this doesn't call the listener until something changes. */
export function onNetworkChange(listener: (report: NetworkReport) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

resetBeforeTest(() => {
  report = initial;
});
