import RangeSlider from '@react-native-community/slider';

export type SliderProps = {
  value: number;
  minimum: number;
  maximum: number;
  step: number;
  /** Of the part below the value, the rest and the thumb. */
  colors: { reached: string; rest: string; thumb: string };
  onStart: () => void;
  onChange: (value: number) => void;
  onComplete: () => void;
  accessibilityLabel: string;
  /** The value in words. */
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
    // Values grow to the right in every language, as on a time line.
    style={{ height: 40, direction: 'ltr' }}
  />
);
