import { useSyncExternalStore } from 'react';
import { getPlayback, type Playback, watchPlayback } from '@/platform/media/playback';

/** Re-renders only when the selected value changes. The position changes all the time. */
export const usePlayback = <Value extends string | number | boolean | undefined>(
  select: (playback: Playback) => Value,
) => useSyncExternalStore(watchPlayback, () => select(getPlayback()));
