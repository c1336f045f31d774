import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { isInBackground, onBackground } from '@/platform/device/appState';
import { Picture, type PictureSource } from './picture';

export type VideoHandle = {
  /** The time is in seconds. */
  seek(time: number): void;
};

export type VideoProps = {
  ref?: Ref<VideoHandle>;
  source: PictureSource;
  /** Shown until playback starts. */
  poster?: PictureSource;
  paused: boolean;
  muted?: boolean;
  /** How the video fills its frame. "none" behaves like "contain". */
  resizeMode?: 'none' | 'contain' | 'cover' | 'stretch';
  /** Selects one of the video's embedded subtitle tracks. */
  selectedTextTrack?: { type: 'language'; value: string };
  /** Shows the platform's own controls, with which the user starts and stops the video. */
  controls?: boolean;
  /** Times in seconds. */
  onLoad?: (event: { duration: number; currentTime: number }) => void;
  onProgress?: (event: { currentTime: number }) => void;
  onEnd?: () => void;
  /** Called when the device blocks autoplay, and when a call or leaving the app has paused the video. */
  onRefused?: () => void;
  /** Called when the video can't be loaded or decoded. */
  onError: () => void;
  style?: StyleProp<ImageStyle>;
};

const fits = { none: 'contain', contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

export function Video(props: VideoProps) {
  const {
    ref,
    source,
    poster,
    paused,
    muted = false,
    resizeMode = 'none',
    selectedTextTrack,
    controls = false,
    style,
  } = props;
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
  // Expo pauses only a video that is playing. One that is still loading would start in the background.
  const leave = useEffectEvent(() => {
    if (paused) return;
    player.pause();
    props.onRefused?.();
  });
  useEffect(() => onBackground(() => leave()), []);
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
    // The user may have left the app right after pressing "Play".
    if (isInBackground()) leave();
  }, [player, paused]);

  useEventListener(player, 'sourceLoad', ({ duration, availableSubtitleTracks }) => {
    player.subtitleTrack =
      availableSubtitleTracks.find(({ language }) => language === selectedTextTrack?.value) ?? null;
    props.onLoad?.({ duration, currentTime: player.currentTime });
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => props.onProgress?.({ currentTime }));
  useEventListener(player, 'playToEnd', () => {
    // A jump while the player is still meant to play would keep the screen on from then on.
    player.pause();
    props.onEnd?.();
  });
  useEventListener(player, 'playingChange', () => {
    // A video also stops playing while it loads, and at its end.
    if (!paused && !player.playing && player.status === 'readyToPlay') props.onRefused?.();
  });
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && props.onError());

  return (
    <View style={style}>
      <VideoView
        player={player}
        nativeControls={controls}
        contentFit={fits[resizeMode]}
        style={StyleSheet.absoluteFill}
      />
      {poster && !progress?.currentTime && (
        <Picture source={poster} resizeMode="contain" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}
