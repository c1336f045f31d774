import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isKeyboardFocus } from './keyboardFocus';
import type { SliderProps } from './slider';

const thumb = 16;
/** Values increase to the right in every language, as on a timeline. React Native's types lack `dir`. */
const leftToRight: object = { dir: 'ltr' };

/** A custom track under an invisible range input, which provides mouse, keyboard and screen reader support. */
export function Slider({ value, minimum, maximum, step, colors, onChange, ...props }: SliderProps) {
  const input = useRef<HTMLInputElement>(null);
  const isSliding = useRef(false);
  const [hasFocus, setHasFocus] = useState(false);

  function start() {
    if (isSliding.current) return;
    isSliding.current = true;
    props.onStart();
  }
  const complete = useEffectEvent(() => {
    if (!isSliding.current) return;
    isSliding.current = false;
    props.onComplete();
  });
  useEffect(() => {
    // The DOM's "change" fires at the end of a drag and after each key; React's `onChange` fires on every step.
    const element = input.current;
    const finish = () => complete();
    element?.addEventListener('change', finish);
    return () => element?.removeEventListener('change', finish);
  }, []);

  const share = maximum > minimum ? Math.min(1, Math.max(0, (value - minimum) / (maximum - minimum))) : 0;
  const reached = `calc(${100 * share}% + ${thumb * (0.5 - share)}px)` as `${number}%`;
  return (
    <View {...leftToRight} style={styles.slider}>
      <View style={[styles.track, { backgroundColor: colors.rest }]} />
      <View style={[styles.track, { width: reached, backgroundColor: colors.reached }]} />
      <View style={[styles.thumb, { left: reached, backgroundColor: colors.thumb }, hasFocus && styles.focused]} />
      <input
        ref={input}
        type="range"
        min={minimum}
        max={maximum}
        step={step}
        value={value}
        aria-label={props.accessibilityLabel}
        aria-valuetext={props.accessibilityValue}
        onPointerDown={start}
        onPointerUp={complete}
        onPointerCancel={complete}
        onChange={({ currentTarget }) => {
          start();
          onChange(Number(currentTarget.value));
        }}
        // A click on the track must not press the slider's parent.
        onClick={(event) => event.stopPropagation()}
        onFocus={() => setHasFocus(isKeyboardFocus())}
        onBlur={() => setHasFocus(false)}
        style={control}
      />
    </View>
  );
}

const control: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%', margin: 0, opacity: 0 };

const styles = StyleSheet.create({
  slider: { height: 40, justifyContent: 'center' },
  track: { position: 'absolute', left: 0, width: '100%', height: 4, borderRadius: 2 },
  thumb: { position: 'absolute', width: thumb, height: thumb, borderRadius: thumb / 2, marginLeft: -thumb / 2 },
  focused: { boxShadow: '0 0 0 3px white' },
});
