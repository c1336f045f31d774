/*
 * Slides between numbered steps by animating one shared position towards the current index. Each
 * step derives its horizontal offset from that position, so the leaving and the arriving step move
 * together.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { onNativeDriver } from '@/platform/views/animation';

/** Shows one step; the next one pushes it out to the left. */
export function Steps({ index, renderStep }: { index: number; renderStep: (index: number) => ReactNode }) {
  const { width } = useWindowDimensions();
  const [position] = useState(() => new Animated.Value(index));
  // The step at which the last animation ended. It lags behind `index` while a slide is running.
  const [arrivedAt, setArrivedAt] = useState(index);
  useEffect(() => {
    const timing = {
      toValue: index,
      duration: 200,
      easing: Easing.inOut(Easing.ease),
      ...onNativeDriver,
    };
    Animated.timing(position, timing).start(() => setArrivedAt(index));
  }, [position, index]);
  // Going from 0 to 1 renders both steps: step 0 moves from 0 to `-width` and step 1 from `width`
  // to 0. When the animation ends, only step 1 remains, and its key keeps it mounted with its
  // state.
  const shown = arrivedAt === index ? [index] : [arrivedAt, index];
  return (
    <View style={styles.frame}>
      {shown.map((step) => (
        <Animated.View
          key={step}
          aria-hidden={step !== index}
          pointerEvents={step === index ? 'auto' : 'none'}
          style={[
            StyleSheet.absoluteFill,
            {
              transform: [
                {
                  translateX: position.interpolate({
                    inputRange: [step - 1, step, step + 1],
                    outputRange: [width, 0, -width],
                  }),
                },
              ],
            },
          ]}
        >
          {renderStep(step)}
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * Clips the steps that are outside the frame during a slide.
 */
const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
