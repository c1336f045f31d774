/*
 * Confirms that an admin invitation was e-mailed. Closing pops two screens, this one and the
 * e-mail form that pushed it, while inviting another admin pops one and lands on that form, whose
 * field has been emptied by then.
 */
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { CircleAdminsNotice } from './CircleAdminsNotice';

const CircleAdminsAddedSuccessScreen = ({ navigation }: ScreenProps) => (
  <CircleAdminsNotice
    text={t(
      'An email invite has been sent. You will see the new Circle Administrator once the invite has been accepted.',
    )}
    // Back to the circle's form.
    onClose={() => navigation.pop(2)}
    support={
      <ZQButton
        type={ZQButtonType.outlined}
        size={ZQButtonSize.lg}
        title={t('invite-another-admin', { defaultValue: 'Invite Another Admin' })}
        onPress={() => navigation.pop()}
      />
    }
  />
);

export default CircleAdminsAddedSuccessScreen;
