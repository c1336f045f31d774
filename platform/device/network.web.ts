import type { NetworkReport } from './network';

const report = (): NetworkReport => ({
  type: navigator.onLine ? 'unknown' : 'none',
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
  details: null,
});

export const fetchNetworkState = async () => report();

export function onNetworkChange(listener: (report: NetworkReport) => void) {
  const tell = () => listener(report());
  const first = setTimeout(tell);
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    clearTimeout(first);
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
