import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useIsMyTabActive } from '@/circles';

/** Whether a video shows its thumbnail instead of playing. Playback ends when the post changes or leaves the view. */
export function useThumbnailControls(post: object) {
  const isFocused = useIsFocused();
  const isTabActive = useIsMyTabActive();
  const [playing, setPlaying] = useState<object>();
  const isPlaying = playing === post && isFocused && isTabActive;
  if (playing && !isPlaying) setPlaying(undefined);
  const setShowThumbnail = (show: boolean) => setPlaying(show ? undefined : post);
  return [!isPlaying, setShowThumbnail] as const;
}
