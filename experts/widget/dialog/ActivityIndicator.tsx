import { type ActivityIndicatorProps, ActivityIndicator as Indicator } from 'react-native';
import { useTheme } from '../theme';

export const ActivityIndicator = (props: ActivityIndicatorProps) => (
  <Indicator color={useTheme().palette.primary.main} {...props} />
);
