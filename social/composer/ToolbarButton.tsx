/*
 * Draws one icon of the composer's toolbar as a labelled button, with a touch area of 44 by 44
 * from the icon's 24 and a hit slop of 10 on each side.
 */
import type { ComponentType } from 'react';
import { Touchable } from '@/common/buttons';
import { colors } from '@/common/theme/socialTokens';

export type ToolbarButtonProps = {
  Icon: ComponentType<{ size: number; color: string }>;
  label: string;
  /**
   * Undefined gives the default colour. `disabled` doesn't change the colour, so a caller that
   * wants a dimmed icon must pass one.
   */
  color?: string;
  disabled?: boolean;
  onPress: () => void;
};

export const ToolbarButton = ({ Icon, label, color = colors.text2, disabled, onPress }: ToolbarButtonProps) => (
  <Touchable accessibilityRole="button" accessibilityLabel={label} hitSlop={10} disabled={disabled} onPress={onPress}>
    <Icon size={24} color={color} />
  </Touchable>
);
