/*
 * Chooses between a black placeholder, a thumbnail with a play icon, and the player. The player
 * sits behind a dynamic import, with the same placeholder as its fallback. Which of them appears
 * depends on the props alone, as no state is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { lazyPart } from '@/common/navigation/lazy';
import type { PictureSource } from '@/platform/media/picture';
import type { VideoPlayerProps } from './VideoPlayer';
import { VideoThumbnail } from './VideoThumbnail';

const Placeholder = ({ style }: Pick<VideoPlayerProps, 'style'>) => (
  <View testID="loading-video-place-holder" style={[styles.placeholder, style]} />
);

/**
 * The module has a named export, so it is rewrapped under `default`, the shape that lazy
 * components are loaded from.
 */
const VideoPlayer = lazyPart<VideoPlayerProps>(
  () => import('./VideoPlayer').then((module) => ({ default: module.VideoPlayer })),
  Placeholder,
);

export interface LoadingVideoProps extends Omit<VideoPlayerProps, 'source' | 'poster'> {
  source?: PictureSource;
  thumbnailSource?: PictureSource;
  loading?: boolean;
  /** Lets the host switch between the thumbnail and the player. */
  videoThumbnail?: { showThumbnail?: boolean; onThumbnailPressed?: (showThumbnail: boolean) => void };
}

export function LoadingVideo({ source, thumbnailSource, loading, videoThumbnail, ...props }: LoadingVideoProps) {
  // The thumbnail is on by default. A press only calls the host, which must answer with
  // `showThumbnail: false`, or the player doesn't appear.
  const { showThumbnail = true, onThumbnailPressed } = videoThumbnail ?? {};
  // Comes before the thumbnail check, so no play icon is offered while there is nothing to play.
  if (loading || !source) return <Placeholder style={props.style} />;
  if (showThumbnail)
    // A video without a thumbnail shows a black box with the play button.
    return (
      <VideoThumbnail source={thumbnailSource ?? {}} onPress={() => onThumbnailPressed?.(false)} style={props.style} />
    );
  // The thumbnail doubles as the poster, so the same picture stays in view until playback starts.
  return <VideoPlayer {...props} source={source} poster={thumbnailSource} />;
}

const styles = StyleSheet.create({ placeholder: { backgroundColor: 'black' } });
