import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners';

const heights = new Map<string, number>();
const { subscribe, notify } = createListeners();

/** Tells the toasts how high a composer at the bottom of a screen is. Call it without a height when it unmounts. */
export function setComposerHeight(id: string, height?: number) {
  if (height === undefined) heights.delete(id);
  else heights.set(id, height);
  notify();
}

export const useComposerHeight = () => useSyncExternalStore(subscribe, () => Math.max(0, ...heights.values()));
