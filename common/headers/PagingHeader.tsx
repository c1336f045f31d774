/*
 * Draws a title between two chevron buttons that page back and forward. It keeps no state: the
 * caller passes the title, the press handlers and whether each button is enabled, and has to
 * render it again with new values after a press. Both buttons take their common props from one
 * helper, which falls back to the current theme's primary colour.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SmallIconButton } from '@/common/buttons';
import { chevronPicture } from '@/common/icons';
import { AppColors, H7, Margin, Size, useCurrentTheme } from '@/common/theme';
import { t } from '@/core/i18n';

export type PagingProps = {
  onPrevPress: () => void;
  onNextPress: () => void;
  prevButtonTestId?: string;
  nextButtonTestId?: string;
};

interface Props extends PagingProps {
  title: string;
  prevEnabled: boolean;
  nextEnabled: boolean;
  titleTestId?: string;
  /**
   * Read out by screen readers, as the button itself shows just a chevron. If left out, it is the
   * translated "Prev Page".
   */
  prevButtonLabel?: string;
  nextButtonLabel?: string;
  /** The buttons' colour. Defaults to the theme's. */
  color?: string;
  disabledColor?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

export function PagingHeader({
  title,
  prevEnabled,
  nextEnabled,
  onPrevPress,
  onNextPress,
  titleTestId,
  prevButtonTestId,
  nextButtonTestId,
  prevButtonLabel = t('Prev Page'),
  nextButtonLabel = t('Next Page'),
  color,
  disabledColor = AppColors.disabledText,
  style,
  titleStyle,
}: Props) {
  const { primaryColor } = useCurrentTheme();
  // Spread into each button ahead of its own icon, handler and label. A disabled button takes
  // `disabledColor` even when the caller sets `color`; an enabled one takes `color`, or the
  // theme's colour if there is none.
  const look = (isEnabled: boolean) =>
    ({
      shouldDebounce: false,
      size: Size.xl,
      resizeMode: 'contain',
      disabled: !isEnabled,
      color: isEnabled ? (color ?? primaryColor) : disabledColor,
      style: styles.button,
    }) as const;
  return (
    <View style={[styles.row, style]}>
      <SmallIconButton
        {...look(prevEnabled)}
        icon={chevronPicture('back')}
        onPress={onPrevPress}
        testID={prevButtonTestId}
        accessibilityLabel={prevButtonLabel}
      />
      <H7 role="heading" accessibilityLiveRegion="polite" testID={titleTestId} style={[styles.title, titleStyle]}>
        {title}
      </H7>
      <SmallIconButton
        {...look(nextEnabled)}
        icon={chevronPicture('forward')}
        onPress={onNextPress}
        testID={nextButtonTestId}
        accessibilityLabel={nextButtonLabel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Margin.medium,
  },
  title: { flexShrink: 1, textAlign: 'center' },
  // A disabled button changes its colour instead of its opacity.
  button: { opacity: 1 },
});
