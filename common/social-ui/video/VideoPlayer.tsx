/*
 * Plays a video and lays optional controls over it, which a press on the video shows or hides. The
 * paused, time, duration and failure state lives here: the platform player reports into it through
 * callbacks, and the controls change it and seek through a ref. `useOverlay` holds the controls'
 * visibility and hiding timer, which has to be kept in step with the paused state. A failure
 * unmounts the platform player, and a press on play mounts a new one.
 */
import { useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme/socialTokens';
import type { PictureSource } from '@/platform/media/picture';
import { Video, type VideoHandle, type VideoProps } from '@/platform/media/video';
import { isKeyboardFocus } from '@/platform/views/keyboardFocus';
import { Touchable } from '@/platform/views/touchable';
import { t } from '../texts';
import { PlayerControls } from './PlayerControls';
import { ProgressBar } from './ProgressBar';
import { useOverlay } from './useOverlay';
import { backwardTime, forwardTime } from './videoTimes';

export interface VideoPlayerProps extends Pick<VideoProps, 'muted' | 'resizeMode' | 'selectedTextTrack' | 'style'> {
  source: PictureSource;
  /** Shown until playback starts. */
  poster?: PictureSource;
  /**
   * Without controls, a press on the video does nothing, and a stop doesn't bring up the overlay.
   */
  controls?: boolean;
  /** The initial state only. */
  paused?: boolean;
  /** Whether another screen or tab hides the video. It pauses meanwhile, and continues only if it was playing. */
  isCovered?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function VideoPlayer({
  source,
  controls = false,
  isCovered = false,
  containerStyle,
  style,
  ...props
}: VideoPlayerProps) {
  // Null while no player is mounted, as after a failure.
  const video = useRef<VideoHandle>(null);
  const overlay = useOverlay();
  // Read only for the first render. The prop is still part of `props`, so the player's own
  // `paused` must stay after the `{...props}` spread, or the prop would override this state.
  const [paused, setPaused] = useState(props.paused ?? false);
  const [currentTime, setCurrentTime] = useState(0);
  // Stays 0 until the file has loaded.
  const [duration, setDuration] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  // True only for focus that came from the keyboard, so pressing the video with a pointer doesn't
  // draw the frame.
  const [hasFocus, setHasFocus] = useState(false);

  function seek(time: number) {
    // Sets the state at once instead of waiting for the next progress report, so the slider and
    // clocks follow a drag. With no player mounted, only the state changes.
    video.current?.seek(time);
    setCurrentTime(time);
  }
  /** Restarts the timer that hides the controls. They stay visible while the video is paused. */
  function settle(isPaused: boolean) {
    // The old timer goes first in either case, so an earlier action can't hide the controls too
    // soon after this one.
    overlay.keep();
    if (!isPaused) overlay.hideLater();
  }
  function setPlaying(isPlaying: boolean) {
    // After a failure, this is what replaces the empty box with a new player. Otherwise it changes
    // nothing.
    setHasFailed(false);
    setPaused(!isPlaying);
    // Passes the new value on, because `paused` keeps this render's value until React renders
    // again.
    settle(!isPlaying);
  }
  function skipTo(time: number) {
    seek(time);
    // A skip leaves the paused state as it is, so a paused video stays paused with its controls in
    // view.
    settle(paused);
  }
  /** When playback stops by itself, the controls appear and stay visible. */
  function stop() {
    // Both the end of the film and a refused or failed playback come through here.
    if (controls) overlay.show(false);
    setPaused(true);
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
        {/* Unmounted after a failure, so that "Play" mounts a new player and requests the file again. */}
        {hasFailed ? (
          <View style={[styles.video, style]} />
        ) : (
          <Video
            {...props}
            ref={video}
            source={source}
            paused={paused || isCovered}
            onLoad={(loaded) => {
              // The position is taken from the player as well, because after a failure the state
              // may still hold the time of the player that was unmounted.
              setDuration(loaded.duration);
              setCurrentTime(loaded.currentTime);
            }}
            onProgress={(progress) => setCurrentTime(progress.currentTime)}
            onEnd={() => {
              // Pausing and rewinding together leave a finished video resting at 0, so the next
              // press on play starts it over.
              stop();
              seek(0);
            }}
            onRefused={stop}
            onError={() => {
              // Pausing makes the middle button show play, and pressing that is how the user tries
              // again after the failure message.
              stop();
              setHasFailed(true);
            }}
            style={[styles.video, style]}
          />
        )}
      </Touchable>
      {/* The video covers the browser's own focus ring. */}
      {hasFocus && <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.focused]} />}
      {/* A sibling of the player: keyboards and screen readers can't reach controls inside a button. */}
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
            {hasFailed && (
              <Text role="alert" accessibilityLiveRegion="assertive" style={styles.failure}>
                {t('The video could not be loaded.')}
              </Text>
            )}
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
                // Playback rests during the drag, and the hiding timer is cancelled so that the
                // slider can't vanish mid-slide. Each captured time seeks at once, and the end of
                // the slide starts playback, even if the video was paused before.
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

/**
 * The caller's `style` follows `video` both on the player and on the empty box that replaces it
 * after a failure, so the box keeps the same size.
 */
const styles = StyleSheet.create({
  container: { backgroundColor: 'black', overflow: 'hidden' },
  video: { width: '100%' },
  focused: { borderWidth: 3, borderColor: colors.primary },
  failure: { fontSize: fontSize.med, color: colors.white, textAlign: 'center' },
  controls: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: 15, backgroundColor: '#000000c4' },
});
