/*
 * Passes each network report from the device to the store and then records it as a breadcrumb for
 * error reports.
 */
import { errorClient } from '@/core/monitoring';
import { networkStateChange, type Store } from '@/core/store';
import { device } from '@/platform/device/device';
import { type NetworkReport, onNetworkChange } from '@/platform/device/network';

export function subscribeNetworkState(store: Store) {
  onNetworkChange((report) => {
    store.dispatch(networkStateChange(report));
    onNetworkStateChange(report);
  });
}

/**
 * Fields not named here, such as `isConnected`, are copied unchanged. Only a null or undefined
 * reachability becomes "N/A"; false stays false.
 */
export function onNetworkStateChange({ type, isInternetReachable, details, ...others }: NetworkReport) {
  errorClient.leaveBreadcrumb(
    'Network State Change',
    {
      connectionType: type,
      isInternetReachable: isInternetReachable ?? 'N/A',
      ...connectionDetails(type, details),
      ...others,
    },
    'state',
  );
}

/**
 * Picks the details that suit the connection type. Wi-Fi with strength 80 reports 80 on Android
 * and "N/A" elsewhere, and other types such as ethernet report only the cost.
 */
function connectionDetails(type: string, details: NetworkReport['details']) {
  if (type === 'none' || type === 'unknown') return {};
  const cost = { isConnectionExpensive: details?.isConnectionExpensive };
  if (type === 'wifi') return { ...cost, strength: device.os === 'android' ? details?.strength : 'N/A' };
  if (type === 'cellular') return { ...cost, cellularGeneration: details?.cellularGeneration };
  return cost;
}
