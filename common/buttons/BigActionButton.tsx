/*
 * Renders a large filled button that swaps its title for a spinner while loading.
 * BigActionButtonBase does the drawing, and the exported BigActionButton wraps it so that quick
 * repeated taps act once. BigIconButton reuses the bigButton shape.
 */
import { ActivityIndicator, Platform, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { Touchable, type TouchableProps } from '@/platform/views/touchable';
import { DebouncedTouchable } from './DebouncedTouchable';

export interface BigActionButtonProps extends Omit<TouchableProps, 'style'> {
  title: string;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function BigActionButtonBase({ title, loading = false, disabled, style, ...props }: BigActionButtonProps) {
  // Loading also blocks presses. The value is passed after the spread props, so they can't
  // re-enable the button.
  const inactive = disabled || loading;
  const label = props.accessibilityLabel;
  return (
    <Touchable
      activeOpacity={0.7}
      accessibilityRole="button"
      aria-busy={loading}
      {...props}
      disabled={inactive}
      style={[bigButton, { backgroundColor: inactive ? `${AppColors.ovraBlue}4D` : AppColors.ovraBlue }, style]}
    >
      {loading ? (
        <ActivityIndicator
          size="large"
          color={AppColors.textLightBlue}
          accessibilityLabel={label ? `${label}-loading` : t('Loading indicator')}
        />
      ) : (
        <Text style={styles.title}>{title}</Text>
      )}
    </Touchable>
  );
}

export const BigActionButton = DebouncedTouchable(BigActionButtonBase);

export const bigButton: ViewStyle = {
  minHeight: 44,
  borderRadius: 5,
  marginVertical: 10,
  paddingHorizontal: 5,
  paddingVertical: 2,
  alignItems: 'center',
  justifyContent: 'center',
};

const styles = StyleSheet.create({
  title: {
    color: AppColors.white,
    fontSize: 16,
    textAlign: 'center',
    ...Platform.select({ android: { fontFamily: 'Roboto', fontWeight: '700' }, default: { fontWeight: '600' } }),
  },
});
