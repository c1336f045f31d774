/*
 * Shows a translated note that administrators can be invited once the circle exists, and goes back
 * to the previous screen when the note is closed.
 */
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { CircleAdminsNotice } from './CircleAdminsNotice';

const PrepublishedCircleAdminsScreen = ({ navigation }: ScreenProps) => (
  <CircleAdminsNotice
    text={t('add-circle-admins-after-creation-note', {
      defaultValue:
        'After you have successfully created your Circle, you may come back and invite administrators to your Circle.',
    })}
    onClose={() => navigation.goBack()}
  />
);

export default PrepublishedCircleAdminsScreen;
