import { useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/buttons/Touchable';
import { colors } from '@/common/theme/socialTokens';
import { isKeyboardFocus } from '@/platform/keyboardFocus';
import type { PictureSource } from '@/platform/picture';
import { Video, type VideoHandle, type VideoProps } from '@/platform/video';
import { t } from '../texts';
import { PlayerControls } from './PlayerControls';
import { ProgressBar } from './ProgressBar';
import { backwardTime, forwardTime } from './videoTimes';

export interface VideoPlayerProps extends Pick<VideoProps, 'muted' | 'resizeMode' | 'selectedTextTrack' | 'style'> {
  source: PictureSource;
  /** Seen until playback starts. */
  poster?: PictureSource;
  controls?: boolean;
  /** At the start. */
  paused?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const fadeTime = 300;
const idleTime = 3000;

/** Controls over the video, which fade in with a tap and out by themselves while it plays. */
function useOverlay() {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isVisible, setIsVisible] = useState(false);

  // An animation that is stopped on its way isn't followed by anything.
  const fade = (toValue: number, delay: number, then: () => void) =>
    Animated.timing(opacity, { toValue, delay, duration: fadeTime, useNativeDriver: false }).start(
      ({ finished }) => finished && then(),
    );
  const hide = (delay = 0) => fade(0, delay, () => setIsVisible(false));
  const show = (autoHide: boolean) => {
    setIsVisible(true);
    fade(1, 0, () => autoHide && hide(idleTime));
  };
  const keep = () => {
    opacity.setValue(1);
    setIsVisible(true);
  };
  return {
    opacity,
    isVisible,
    show,
    keep,
    hideLater: () => hide(idleTime),
    toggle: (autoHide: boolean) => opacity.stopAnimation((reached) => (reached === 0 ? show(autoHide) : hide())),
  };
}

export function VideoPlayer({ source, controls = false, containerStyle, style, ...props }: VideoPlayerProps) {
  const video = useRef<VideoHandle>(null);
  const overlay = useOverlay();
  const [paused, setPaused] = useState(props.paused ?? false);
  const [currentTime, setCurrentTime] = useState(0);
  const [duration, setDuration] = useState(0);
  const [hasFocus, setHasFocus] = useState(false);

  function seek(time: number) {
    video.current?.seek(time);
    setCurrentTime(time);
  }
  /** After each use of the controls. */
  function settle(isPaused: boolean) {
    overlay.keep();
    if (!isPaused) overlay.hideLater();
  }
  function setPlaying(isPlaying: boolean) {
    setPaused(!isPlaying);
    settle(!isPlaying);
  }
  function skipTo(time: number) {
    seek(time);
    settle(paused);
  }
  function end() {
    if (controls) overlay.show(false);
    setPaused(true);
    seek(0);
  }

  return (
    <View style={[styles.container, containerStyle]}>
      <Touchable
        testID="video-player"
        accessibilityRole="button"
        accessibilityLabel={t('videoPlayerId', { defaultValue: 'Video player' })}
        activeOpacity={1}
        onPress={() => controls && overlay.toggle(!paused)}
        onFocus={() => setHasFocus(isKeyboardFocus())}
        onBlur={() => setHasFocus(false)}
      >
        <Video
          {...props}
          ref={video}
          source={source}
          paused={paused}
          onLoad={(loaded) => {
            setDuration(loaded.duration);
            setCurrentTime(loaded.currentTime);
          }}
          onProgress={(progress) => setCurrentTime(progress.currentTime)}
          onEnd={end}
          onRefused={() => setPaused(true)}
          style={[styles.video, style]}
        />
      </Touchable>
      {/* The picture covers a browser's own sign. */}
      {hasFocus && <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.focused]} />}
      {/* Beside the player, not in it: what lies within a button can't be reached by keyboard or screen reader. */}
      <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { opacity: overlay.opacity }]}>
        {overlay.isVisible && (
          <View
            testID="Controls"
            role="group"
            accessibilityLabel={t('videoControlsId', { defaultValue: 'Video controls' })}
            pointerEvents="box-none"
            onFocus={() => settle(paused)}
            style={styles.controls}
          >
            <PlayerControls
              playing={!paused}
              showSkip
              onPlay={() => setPlaying(true)}
              onPause={() => setPlaying(false)}
              skipBackwards={() => skipTo(backwardTime(currentTime, 0))}
              skipForwards={() => skipTo(forwardTime(currentTime, duration))}
            />
            <ProgressBar
              currentTime={currentTime}
              duration={duration}
              onSlideStart={() => {
                setPaused(true);
                overlay.keep();
              }}
              onSlideCapture={({ seekTime }) => seek(seekTime)}
              onSlideComplete={() => setPlaying(true)}
            />
          </View>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: 'black', overflow: 'hidden' },
  video: { width: '100%' },
  focused: { borderWidth: 3, borderColor: colors.primary },
  controls: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: 15, backgroundColor: '#000000c4' },
});
