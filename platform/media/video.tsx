import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from './picture';

export type VideoHandle = {
  /** To a time in seconds. */
  seek(time: number): void;
};

export type VideoProps = {
  ref?: Ref<VideoHandle>;
  source: PictureSource;
  /** Seen until playback starts. */
  poster?: PictureSource;
  paused: boolean;
  muted?: boolean;
  /** How the picture fills its place; "none" shows all of it. */
  resizeMode?: 'none' | 'contain' | 'cover' | 'stretch';
  /** Subtitles that the video brings along. */
  selectedTextTrack?: { type: 'language'; value: string };
  /** Times in seconds. */
  onLoad: (event: { duration: number; currentTime: number }) => void;
  onProgress: (event: { currentTime: number }) => void;
  onEnd: () => void;
  /** The device doesn't let it play by itself. */
  onRefused: () => void;
  /** The file doesn't come, or can't be read. */
  onError: () => void;
  style?: StyleProp<ImageStyle>;
};

const fits = { none: 'contain', contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

export function Video(props: VideoProps) {
  const { ref, source, poster, paused, muted = false, resizeMode = 'none', selectedTextTrack, style } = props;
  const player = useVideoPlayer({ uri: source.uri, headers: source.headers }, (player) => {
    player.timeUpdateEventInterval = 0.25;
  });
  const progress = useEvent(player, 'timeUpdate');

  useImperativeHandle(ref, () => ({
    seek(time) {
      player.currentTime = time;
    },
  }));
  useEffect(() => {
    player.muted = muted;
  }, [player, muted]);
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  useEventListener(player, 'sourceLoad', ({ duration, availableSubtitleTracks }) => {
    player.subtitleTrack =
      availableSubtitleTracks.find(({ language }) => language === selectedTextTrack?.value) ?? null;
    props.onLoad({ duration, currentTime: player.currentTime });
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => props.onProgress({ currentTime }));
  useEventListener(player, 'playToEnd', () => props.onEnd());
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && props.onError());

  return (
    <View style={style}>
      <VideoView player={player} nativeControls={false} contentFit={fits[resizeMode]} style={StyleSheet.absoluteFill} />
      {poster && !progress?.currentTime && (
        <Picture source={poster} resizeMode="contain" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}
