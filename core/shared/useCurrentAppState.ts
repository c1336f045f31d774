import { useSyncExternalStore } from 'react';
import { currentAppState, onAppStateChange } from '@/platform/device/appState';

/** Re-renders the component whenever the app leaves the foreground ("active") or returns to it. */
export const useCurrentAppState = () => ({ currentAppState: useSyncExternalStore(onAppStateChange, currentAppState) });
