/*
 * Draws a grey block or circle whose opacity swings between 1 and 0.4, for as long as it is
 * mounted. One animated value lives in state and drives the view without a render for each frame.
 * The loop starts in an effect and stops when that is cleaned up.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { onNativeDriver } from '@/platform/views/animation';
import { makeStyles } from '../theme';

interface Props extends ViewProps {
  width: number | `${number}%`;
  height?: number;
  variant?: 'rect' | 'circle';
}

/** A pulsing block in place of content that is still loading. */
export function Skeleton({ width, height = 16, variant = 'rect', style, ...props }: Props) {
  const styles = useStyles();
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration: 750, ...onNativeDriver });
    const pulse = Animated.loop(Animated.sequence([fade(0.4), fade(1)]));
    pulse.start();
    return () => {
      pulse.stop();
      opacity.setValue(1);
    };
  }, [opacity]);
  // A circle ignores `width` and uses `height` for both sides: 40 gives 40 by 40.
  const shape = variant === 'circle' ? { width: height, borderRadius: height * 2 } : { width };
  // The pulse comes last, so that an opacity in the caller's style can't replace it.
  return <Animated.View {...props} style={[styles[variant], { height }, shape, style, { opacity }]} />;
}

const useStyles = makeStyles(({ palette, shape, spacing }) => ({
  rect: {
    backgroundColor: palette.grey[400],
    borderRadius: shape.borderRadius.large,
    marginVertical: spacing(0.75),
  },
  circle: { backgroundColor: palette.grey[400] },
}));
