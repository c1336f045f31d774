/*
 * Draws the check mark for a reached goal, with a label because the icon alone tells a screen
 * reader nothing.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { View } from 'react-native';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';

export const CompletedMark = ({ size }: { size: number }) => (
  <View testID="challenge-participant-completed-checkmark" role="img" aria-label={t('Goal reached')}>
    <CircleCheck size={size} color={AppColors.challengeActive} />
  </View>
);
