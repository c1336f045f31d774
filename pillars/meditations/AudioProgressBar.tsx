/*
 * Shows how far the current track has played, as a bar in two colours above the remaining and the
 * full time. The position comes from the player, while the length is the listed one that the
 * parent passes.
 */
import { StyleSheet, View } from 'react-native';
import { AppColors, Caption, ZQSpacing } from '@/common/theme';
import { formatSecondsToDurationTime } from './trackDuration';
import { usePlayback } from './usePlayback';

type Props = { id: string; duration: number; progressBarHeight?: number };

/** Both the listed duration and the position are in seconds. */
export function AudioProgressBar({ id, duration, progressBarHeight = 6 }: Props) {
  // Rounded down inside the selector, so the selected value stays the same within a second.
  const position = usePlayback((playback) => Math.floor(playback.position));
  // The listed length can be a little short: at second 333 of 331 the rest is 0, not -2. The two
  // parts share the width as flex, so 31 and 300 fill about a tenth.
  const rest = Math.max(duration - position, 0);
  return (
    <View testID={`progressBar-${id}`} style={styles.progress}>
      <View style={[styles.bar, { height: progressBarHeight }]}>
        <View style={{ flex: position, backgroundColor: AppColors.pillar.mindful }} />
        <View style={{ flex: rest, backgroundColor: AppColors.mediumGray }} />
      </View>
      <View style={styles.times}>
        <Caption>{`-${formatSecondsToDurationTime(rest)}`}</Caption>
        <Caption>{formatSecondsToDurationTime(duration)}</Caption>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  progress: { marginTop: ZQSpacing.s },
  bar: { flexDirection: 'row', borderRadius: 3, overflow: 'hidden' },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: ZQSpacing.xs },
});
