import type { ViewProps } from 'react-native';
import { AppColors } from '@/common/theme';
import { LinearGradient } from '@/platform/views/gradient';

export const groupSessionColors = AppColors.groupSession;

const { start, end } = groupSessionColors.gradient;

export const GroupSessionGradient = (props: ViewProps) => (
  <LinearGradient {...props} colors={[start, end]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} />
);
