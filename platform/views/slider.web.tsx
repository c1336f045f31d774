import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isKeyboardFocus } from './keyboardFocus';
import type { SliderProps } from './slider';

const thumb = 16;
/** Values grow to the right in every language, as on a time line. The toolkit's types lack the attribute. */
const leftToRight: object = { dir: 'ltr' };

/** A drawn track under the browser's own control, which is unseen and brings mouse, keyboard and screen readers. */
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
    // Comes at the end of a drag and after each key; the toolkit's `onChange` means every step on the way.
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
        // A click on the track isn't one on what lies around the slider.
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
