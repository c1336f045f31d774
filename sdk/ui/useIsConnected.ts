/*
 * Keeps the latest connection report in state. Each component that uses the hook subscribes on its
 * own, and what `onNetworkChange` returns is the effect's cleanup.
 */
import { useEffect, useState } from 'react';
import { onNetworkChange } from '@/platform/device/network';

/** Null until the device knows. */
export function useIsConnected() {
  const [isConnected, setIsConnected] = useState<boolean | null>(null);
  useEffect(() => onNetworkChange((report) => setIsConnected(report.isConnected)), []);
  return isConnected;
}
