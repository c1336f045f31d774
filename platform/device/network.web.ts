/*
 * Derives the network state from `navigator.onLine`, which can't tell the kind of connection.
 */
import type { NetworkReport } from './network';

const report = (): NetworkReport => ({
  type: navigator.onLine ? 'unknown' : 'none',
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
  details: null,
});

export const fetchNetworkState = async () => report();

export function onNetworkChange(listener: (report: NetworkReport) => void) {
  const notify = () => listener(report());
  // Delivers the current state after the caller has its unsubscribe function, which cancels this
  // if called first.
  const first = setTimeout(notify);
  window.addEventListener('online', notify);
  window.addEventListener('offline', notify);
  return () => {
    clearTimeout(first);
    window.removeEventListener('online', notify);
    window.removeEventListener('offline', notify);
  };
}
