/*
 * Draws the group session colours as a diagonal gradient, from the top left to the bottom right.
 */
import type { ViewProps } from 'react-native';
import { AppColors } from '@/common/theme';
import { LinearGradient } from '@/platform/views/gradient';

export const groupSessionColors = AppColors.groupSession;

/** The light gradient is for dark texts. */
export const GroupSessionGradient = ({ isLight, ...props }: ViewProps & { isLight?: boolean }) => {
  const { start, end } = isLight ? groupSessionColors.lightGradient : groupSessionColors.gradient;
  // Colours and direction follow the spread props, so a caller can't override them.
  return <LinearGradient {...props} colors={[start, end]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} />;
};
