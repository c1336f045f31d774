import CircleCheck from 'lucide-react-native/icons/circle-check';
import { View } from 'react-native';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';

export const CompletedMark = ({ size }: { size: number }) => (
  <View
    testID="challenge-participant-completed-checkmark"
    role="img"
    aria-label={t('98770ee0ea5d99478fc37ebad03723a6', { defaultValue: 'Goal reached' })}
  >
    <CircleCheck size={size} color={AppColors.challengeActive} />
  </View>
);
