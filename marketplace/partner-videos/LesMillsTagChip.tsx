/*
 * Draws a tag as a pill-shaped button whose look follows its selected and disabled flags.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { AppColors, H6, Padding, shadow } from '@/common/theme';

type Props = {
  title: string;
  onPress: () => void;
  isSelected?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * `disabled` stays in the rest props because it is needed twice: the spread hands it to the
 * touchable, and the style list reads it to fade the chip. The caller's style comes last and so
 * wins over the chip's own. With a minimum height of 32, the hit slop of 6 above and below makes
 * the touch area at least 44 high.
 */
export const LesMillsTagChip = ({ title, isSelected, style, ...props }: Props) => (
  <TouchableOpacityDebounced
    {...props}
    accessibilityRole="button"
    accessibilityLabel={title}
    hitSlop={{ top: 6, bottom: 6 }}
    style={[styles.chip, isSelected && styles.selected, props.disabled && styles.disabled, style]}
  >
    <H6>{title}</H6>
  </TouchableOpacityDebounced>
);

const styles = StyleSheet.create({
  chip: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: Padding.standard,
    borderRadius: 16,
    backgroundColor: AppColors.lesMills.tag,
  },
  selected: { ...shadow(2, AppColors.boxShadow, 1, 3), backgroundColor: AppColors.white },
  disabled: { opacity: 0.3 },
});
