import { useEffect, useSyncExternalStore } from 'react';
import { currentAppState, onAppStateChange, onForeground } from '@/platform/device/appState';

/** Re-renders the component whenever the app leaves the foreground ("active") or returns to it. */
export const useCurrentAppState = () => ({ currentAppState: useSyncExternalStore(onAppStateChange, currentAppState) });

/** Runs the callback each time the app returns to the foreground while the component is mounted. */
export const useOnAppStateChange = (callback: () => void) => useEffect(() => onForeground(callback), [callback]);
