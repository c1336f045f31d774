/*
 * Gives stack screens a common header: white, with a thin grey border and shadow, a translated
 * label for the back button and a tint for its controls.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform } from 'react-native';
import { AppColors, shadow } from '@/common/theme';
import { t } from '@/core/i18n';
import { roomForHeaderButton } from '../navigation/roomForHeaderButton';

/** React Navigation's default border colour. */
const borderColor = 'rgb(216, 216, 216)';

/**
 * The shared button spacing is spread first, so the keys below win over it. `Platform.select`
 * gives undefined on iOS, and spreading that adds no font.
 */
export const defaultHeaderOptions: StackNavigationOptions = {
  ...roomForHeaderButton,
  headerBackAccessibilityLabel: t('Go Back'),
  headerBackButtonDisplayMode: 'minimal',
  headerStyle: {
    ...shadow(1, borderColor, 0, 1),
    backgroundColor: AppColors.white,
    borderBottomColor: borderColor,
    borderBottomWidth: 0.5,
  },
  headerTintColor: AppColors.ovraBlue,
  headerTitleStyle: { color: AppColors.text.dark, ...Platform.select({ android: { fontFamily: 'Roboto' } }) },
  headerTransparent: false,
};
