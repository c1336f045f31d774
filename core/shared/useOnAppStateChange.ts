import { useEffect } from 'react';
import { onForeground } from '@/platform/device/appState';

/** Runs the callback each time the app returns to the foreground while the component is mounted. */
export const useOnAppStateChange = (callback: () => void) => useEffect(() => onForeground(callback), [callback]);
