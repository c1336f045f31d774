import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureSource } from '@/platform/media/picture';
import type { VideoPlayerProps } from './VideoPlayer';
import { VideoThumbnail } from './VideoThumbnail';

const VideoPlayer = lazy(() => import('./VideoPlayer').then((module) => ({ default: module.VideoPlayer })));

export interface LoadingVideoProps extends Omit<VideoPlayerProps, 'source' | 'poster'> {
  source?: PictureSource;
  thumbnailSource?: PictureSource;
  loading?: boolean;
  /** The host shows the thumbnail or the player. */
  videoThumbnail?: { showThumbnail?: boolean; onThumbnailPressed?: (showThumbnail: boolean) => void };
}

export function LoadingVideo({ source, thumbnailSource, loading, videoThumbnail, ...props }: LoadingVideoProps) {
  const { showThumbnail = true, onThumbnailPressed } = videoThumbnail ?? {};
  const placeholder = <View testID="loading-video-place-holder" style={[styles.placeholder, props.style]} />;
  if (loading || !source) return placeholder;
  if (showThumbnail)
    // A video without a thumbnail is played from a black box.
    return (
      <VideoThumbnail source={thumbnailSource ?? {}} onPress={() => onThumbnailPressed?.(false)} style={props.style} />
    );
  return (
    <Suspense fallback={placeholder}>
      <VideoPlayer {...props} source={source} poster={thumbnailSource} />
    </Suspense>
  );
}

const styles = StyleSheet.create({ placeholder: { backgroundColor: 'black' } });
