/*
 * Lays out a list row: an image, the texts and an end element share one touchable, and a further
 * element can follow below it. `type` selects the style of the outer view, and `onPress` decides
 * whether the row acts as one button or leaves its children to be reached individually. Props that
 * the component does not unpack, such as `disabled` and `shouldDebounce`, are passed on to the
 * touchable.
 */
import { memo, type ReactNode } from 'react';
import {
  type AccessibilityProps,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { AppColors, B1, Margin, Subtitle2, shadow } from '@/common/theme';

/**
 * The values are also keys of `styles`, so a new type needs a style under the same value.
 */
export const ListItemType = {
  /** A card, inset from the screen's edges. */
  margin: 'margin',
  fullWidth: 'full-width',
} as const;
/**
 * Has the name of the constant, so one import brings both. It is the union of the values, so a
 * plain 'margin' fits as well.
 */
export type ListItemType = (typeof ListItemType)[keyof typeof ListItemType];

export interface ListItemBasicProps
  extends Pick<
    AccessibilityProps,
    'accessible' | 'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole' | 'aria-checked'
  > {
  /**
   * Only `undefined` leaves the title out, and the asterisk goes with it. The subtitle is left out
   * whenever it is falsy.
   */
  title?: string;
  subTitle?: string;
  /** Puts an asterisk before the title. */
  required?: boolean;
  /**
   * This and the other two elements are rendered only if truthy, so a bare number 0 would not
   * appear.
   */
  Image?: ReactNode;
  rightElement?: ReactNode;
  /** Rendered below the row, outside its touchable. */
  bottomElement?: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  /**
   * Dims the row only if there is an `onPress` as well.
   */
  disabled?: boolean;
  shouldDebounce?: boolean;
  type?: ListItemType;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  rightContainerStyles?: StyleProp<ViewStyle>;
  bottomContainerStyles?: StyleProp<ViewStyle>;
  /**
   * Goes to the outer view, not to the touchable inside it.
   */
  testID?: string;
}

/**
 * `memo` compares props by identity, so a caller that passes a new element or handler on each
 * render gets a new render of the row too.
 */
export const ListItemBasic = memo(function ListItemBasic({
  title,
  subTitle,
  required = false,
  Image,
  rightElement,
  bottomElement,
  onPress,
  type = ListItemType.fullWidth,
  titleStyle,
  subtitleStyle,
  containerStyles,
  rightContainerStyles,
  bottomContainerStyles,
  testID,
  ...touchable
}: ListItemBasicProps) {
  // A row without `onPress` is not a button, so screen readers and the keyboard reach its children individually. The
  // same goes for a row with `accessible={false}`, whose buttons do all that a press on the row does.
  const isButton = onPress && touchable.accessible !== false;
  // With `accessible={false}` and an `onPress`, the row gives up its button role but still reacts
  // to touch. `touchable` is spread after `role`, so a caller's `accessibilityRole`, such as one
  // for a checkbox row, replaces 'button'.
  const role = isButton ? ({ accessibilityRole: 'button' } as const) : { accessible: false, focusable: false };
  // An active opacity of 1 means that a row without `onPress` shows no feedback when touched.
  return (
    <View testID={testID} style={[styles[type], containerStyles]}>
      <TouchableOpacityDebounced
        activeOpacity={onPress ? 0.5 : 1}
        onPress={onPress}
        style={[styles.row, onPress && touchable.disabled && styles.disabled]}
        {...role}
        {...touchable}
      >
        {Image ? <View testID="action-cell-image">{Image}</View> : null}
        <View style={styles.texts}>
          {title !== undefined && (
            <B1 testID="action-cell-title" style={titleStyle}>
              {required && (
                <B1 testID="action-cell-required" style={styles.asterisk}>
                  *
                </B1>
              )}
              {title}
            </B1>
          )}
          {subTitle ? (
            <Subtitle2 testID={`${title}-action-cell-subtitle`} style={subtitleStyle}>
              {subTitle}
            </Subtitle2>
          ) : null}
        </View>
        {rightElement ? <View style={[styles.end, rightContainerStyles]}>{rightElement}</View> : null}
      </TouchableOpacityDebounced>
      {bottomElement ? <View style={[styles.bottom, bottomContainerStyles]}>{bottomElement}</View> : null}
    </View>
  );
});

/**
 * The texts and the end element share the width that the image, gaps and padding leave, at 3 to 1:
 * of 240, the texts get 180 and the end element 60. A wider end element needs
 * `rightContainerStyles`, which are applied after `end`.
 */
const styles = StyleSheet.create({
  [ListItemType.margin]: {
    ...shadow(3, AppColors.boxShadow, 1, 4),
    backgroundColor: AppColors.white,
    borderRadius: 10,
    marginHorizontal: Margin.standard,
    marginVertical: Margin.half,
  },
  [ListItemType.fullWidth]: { width: '100%', backgroundColor: AppColors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.medium,
    minHeight: 56,
    paddingHorizontal: Margin.standard,
    paddingVertical: Margin.medium,
  },
  disabled: { opacity: 0.38 },
  texts: { flex: 3, gap: Margin.small },
  asterisk: { color: AppColors.ovraBlue },
  end: { flex: 1, alignItems: 'flex-end' },
  bottom: { borderTopWidth: 1, borderTopColor: AppColors.ovraGray },
});
