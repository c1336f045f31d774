/*
 * Renders the button that starts a reaction, and the icon it shows unless the host supplies an
 * element. The press handler decides between the two callbacks at the moment of the press, so a
 * read-only button still looks and responds like a normal one.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, G, Path, Svg } from 'react-native-svg';
import { colors } from '@/common/theme/socialTokens';
import { Touchable } from '@/platform/views/touchable';
import { t } from '../texts';

type Props = {
  openReactionPicker: () => void;
  /** A press prompts the user to join the circle instead of opening the picker. */
  isReadOnly?: boolean;
  /**
   * Without it, a press on a read-only button does nothing.
   */
  joinCircleAlert?: () => void;
  /** Replaces the icon. */
  emojiPickerButton?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export const AddReactionButton = ({
  openReactionPicker,
  isReadOnly,
  joinCircleAlert,
  emojiPickerButton,
  style,
}: Props) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={t('addReactionId', { defaultValue: 'Add a reaction' })}
    hitSlop={{ top: 7, bottom: 7, left: 8, right: 8 }}
    onPress={() => (isReadOnly ? joinCircleAlert?.() : openReactionPicker())}
    style={style}
  >
    {emojiPickerButton ?? <AddReactionIcon color={colors.text3} />}
  </Touchable>
);

type IconProps = {
  /**
   * Colours the lines and the eyes alike. The group's opacity then halves its strength.
   */
  color: string;
  /**
   * The defaults equal the size of the view box, so one drawing unit is one layout unit. At 72 by
   * 88 everything grows fourfold, and the strokes of 2 become 8.
   */
  width?: number;
  height?: number;
};

/** A smiling face, open at the upper right for a plus sign. */
export const AddReactionIcon = ({ color, width = 18, height = 22 }: IconProps) => (
  <Svg width={width} height={height} viewBox="0 -1 18 22">
    <G opacity={0.5} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" fill="none">
      <Path d="M9.2 4.1A7.5 7.5 0 1 0 15.9 10.7" />
      <Path d="M5.4 13.7a4 4 0 0 0 6.2 0" />
      <Path d="M14 2v6M11 5h6" />
      <G fill={color} stroke="none">
        <Circle cx={6} cy={9.6} r={1.2} />
        <Circle cx={10.6} cy={9.6} r={1.2} />
      </G>
    </G>
  </Svg>
);
