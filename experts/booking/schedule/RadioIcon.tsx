/*
 * Draws a radio button as on or off; only the on state falls back to the theme's primary color.
 */
import { useTheme } from '../../widget/theme';
import { RadioOff, RadioOn } from '../drawings';

type Props = { isSelected: boolean; size?: number; color?: string };

export function RadioIcon({ isSelected, size = 18, color }: Props) {
  const { palette } = useTheme();
  return isSelected ? (
    <RadioOn size={size} color={color ?? palette.primary.main} />
  ) : (
    <RadioOff size={size} color={color} />
  );
}
