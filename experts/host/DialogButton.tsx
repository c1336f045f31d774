/*
 * Renders a single text button in the style of the platform's dialogs, and shares its corner
 * radius and text colour with the sheets and dialogs around it. The platform is read once, when
 * the module loads, and decides the colour, the letter case and the layout.
 */
import { Platform, StyleSheet, Text } from 'react-native';
import { Touchable, type TouchableProps } from '@/common/buttons';
import { AppColors, textStyles } from '@/common/theme';
import { upperCase } from '@/core/i18n';

const isIos = Platform.OS === 'ios';

/** The corners of the dialogs and sheets. */
export const BORDER_RADIUS = 13;
/**
 * Any platform other than iOS, the web included, gets the Android colour.
 */
export const dialogTextColor = isIos ? AppColors.dialogText.ios : AppColors.dialogText.android;

interface Props extends Pick<TouchableProps, 'accessibilityLabel' | 'testID' | 'disabled' | 'onPress' | 'style'> {
  label: string;
}

/** A text button that looks like those of the platform's own dialogs. */
export const DialogButton = ({ label, style, ...props }: Props) => (
  <Touchable {...props} accessibilityRole="button" style={[styles.button, style]}>
    <Text style={styles.label}>{isIos ? label : upperCase(label)}</Text>
  </Touchable>
);

/**
 * On iOS the button grows into the free space of its container, while elsewhere it is as large as
 * its content needs. The caller's style is applied after this one and can override it.
 */
const styles = StyleSheet.create({
  button: { flex: isIos ? 1 : undefined, alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  label: { ...textStyles.regular, ...textStyles.body, color: dialogTextColor, textAlign: 'center' },
});
