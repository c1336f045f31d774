import RangeSlider from '@react-native-community/slider';

export type SliderProps = {
  value: number;
  minimum: number;
  maximum: number;
  step: number;
  /** The colours of the track up to the value, the rest of the track, and the thumb. */
  colors: { reached: string; rest: string; thumb: string };
  onStart: () => void;
  onChange: (value: number) => void;
  onComplete: () => void;
  accessibilityLabel: string;
  /** The value as screen readers announce it. */
  accessibilityValue: string;
};

export const Slider = ({ minimum, maximum, colors, onStart, onChange, onComplete, ...props }: SliderProps) => (
  <RangeSlider
    {...props}
    accessibilityValue={{ text: props.accessibilityValue }}
    minimumValue={minimum}
    maximumValue={maximum}
    minimumTrackTintColor={colors.reached}
    maximumTrackTintColor={colors.rest}
    thumbTintColor={colors.thumb}
    onSlidingStart={onStart}
    onValueChange={onChange}
    onSlidingComplete={onComplete}
    tapToSeek
    // Values increase to the right in every language, as on a timeline.
    style={{ height: 40, direction: 'ltr' }}
  />
);
