/*
 * Draws a round, bordered avatar whose picture starts out invisible and fades in when `Picture`
 * reports the end of its load. The opacity lives in component state, so the load callback and the
 * animated wrapper share one value. Without `src`, just the coloured circle shows.
 */
import { useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewProps } from 'react-native';
import { AppColors } from '@/common/theme';
import { Picture } from '@/platform/media/picture';

type Props = Pick<ViewProps, 'style' | 'testID'> & {
  src?: string;
  size: number;
  borderWidth: number;
  backgroundColor: string;
};

/** An expert's picture in a circle. It fades in once it has loaded. */
export function Avatar({ src, size, borderWidth, backgroundColor, style, testID }: Props) {
  // The initializer function runs on the first render only, so re-renders keep the same value.
  // Nothing sets it back to 0: if `src` changes after a fade, the next picture appears at full
  // opacity.
  const [opacity] = useState(() => new Animated.Value(0));
  const fadeIn = () =>
    Animated.timing(opacity, { toValue: 1, duration: 200, easing: Easing.linear, useNativeDriver: false }).start();
  return (
    <View
      testID={testID}
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2, borderWidth, backgroundColor },
        style,
      ]}
    >
      {src && (
        <Animated.View style={[styles.fill, { opacity }]}>
          <Picture
            testID="personalized-advice-avatar-image"
            source={{ uri: src }}
            onLoadEnd={fadeIn}
            style={styles.fill}
          />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { overflow: 'hidden', borderColor: AppColors.ovraGradientLightBlue },
  fill: { width: '100%', height: '100%' },
});
