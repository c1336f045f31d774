/*
 * Draws a play or pause button, optionally between two skip buttons. It holds no state: `playing`
 * decides which of the two middle buttons exists, and a press only runs a callback, so the button
 * changes once the parent passes a new `playing` value.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme/socialTokens';
import { Touchable } from '@/platform/views/touchable';
import { KitIcon } from '../KitIcon';
import { t } from '../texts';
import { leftToRight } from './leftToRight';

type Props = {
  playing: boolean;
  showSkip: boolean;
  onPlay: () => void;
  onPause: () => void;
  skipForwards: () => void;
  skipBackwards: () => void;
};

type ButtonProps = {
  /**
   * Taken from the icon component's own props, so the accepted names follow that component.
   */
  icon: Parameters<typeof KitIcon>[0]['name'];
  size?: number;
  label: string;
  onPress: () => void;
};

/**
 * The default of 35 is for the skip buttons; the middle button asks for 70, twice that size.
 */
const ControlButton = ({ icon, size = 35, label, onPress }: ButtonProps) => (
  <Touchable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.button}>
    <KitIcon name={icon} size={size} color={colors.white} />
  </Touchable>
);

/**
 * With `box-none`, presses between the buttons reach whatever lies behind the row. The direction
 * is read on each render, whereas the style sheet below is built just once, when the module loads.
 */
export const PlayerControls = ({ playing, showSkip, onPlay, onPause, skipForwards, skipBackwards }: Props) => (
  <View pointerEvents="box-none" style={[styles.row, { flexDirection: leftToRight() }]}>
    {showSkip && (
      <ControlButton
        icon="ClockRewind"
        label={t('skipBackwardId', { defaultValue: 'Skip backward' })}
        onPress={skipBackwards}
      />
    )}
    {playing ? (
      <ControlButton icon="PauseCircle" size={70} label={t('pauseId', { defaultValue: 'Pause' })} onPress={onPause} />
    ) : (
      <ControlButton icon="PlayCircle" size={70} label={t('playId', { defaultValue: 'Play' })} onPress={onPlay} />
    )}
    {showSkip && (
      <ControlButton
        icon="ClockForward"
        label={t('skipForwardId', { defaultValue: 'Skip forward' })}
        onPress={skipForwards}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-evenly' },
  button: { padding: 5 },
});
