import { Switch, type SwitchProps } from 'react-native';
import { AppColors } from '@/common/theme';

export const trackColor = { true: AppColors.ovraBlue, false: AppColors.ovraGray };

/** `activeThumbColor` exists only on web, where the thumb would be green otherwise. */
const thumbColors = { thumbColor: AppColors.white, activeThumbColor: AppColors.white };

export const ThemedSwitch = (props: SwitchProps) => <Switch trackColor={trackColor} {...thumbColors} {...props} />;
