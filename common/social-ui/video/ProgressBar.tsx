/*
 * Shows the playback position as a slider with two clocks below it, the current time first and the
 * length second. It keeps no state: a slide is reported through the three callbacks, and the
 * clocks follow only when the parent passes a new `currentTime`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, fontSize } from '@/common/theme/socialTokens';
import { Slider } from '@/platform/views/slider';
import { useIntl } from '../intl';
import { t } from '../texts';
import { leftToRight } from './leftToRight';
import { getTimeFromSeconds } from './videoTimes';

type Props = {
  currentTime: number;
  /** Infinite if the length is unknown, as in many recordings. */
  duration: number;
  onSlideStart: () => void;
  onSlideComplete: () => void;
  /**
   * Both fields carry the same time when called from here.
   */
  onSlideCapture: (seek: { seekTime: number; currentTime: number }) => void;
};

const red = '#F44336';

export function ProgressBar({ currentTime, duration, onSlideStart, onSlideComplete, onSlideCapture }: Props) {
  const { formatNumber } = useIntl();
  // An infinite or NaN duration becomes 0, so the slider's maximum and the second clock stay
  // finite.
  const length = Number.isFinite(duration) ? duration : 0;
  // Pads each part to two digits, so 5 seconds read as 05 in English. Grouping is off to keep a
  // separator out of a large number of minutes. The slider's spoken value uses the same string as
  // the first clock.
  const clock = (time: number) => {
    const { minutes, seconds } = getTimeFromSeconds(time);
    const digits = (value: number) => formatNumber(value, { minimumIntegerDigits: 2, useGrouping: false });
    return `${digits(minutes)}:${digits(seconds)}`;
  };
  return (
    <View pointerEvents="box-none">
      <Slider
        minimum={0}
        maximum={length}
        step={1}
        value={currentTime}
        colors={{ reached: red, rest: '#FFFFFF', thumb: red }}
        accessibilityLabel={t('videoPlayerId', { defaultValue: 'Video player' })}
        accessibilityValue={clock(currentTime)}
        onStart={onSlideStart}
        onComplete={onSlideComplete}
        onChange={(time) => onSlideCapture({ seekTime: time, currentTime: time })}
      />
      <View pointerEvents="none" style={[styles.times, { flexDirection: leftToRight() }]}>
        <Text style={styles.time}>{clock(currentTime)}</Text>
        <Text style={styles.time}>{clock(length)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  times: { justifyContent: 'space-between' },
  time: { fontSize: fontSize.lg, color: colors.white },
});
