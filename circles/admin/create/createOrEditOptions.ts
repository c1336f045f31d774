/*
 * Builds headers with a cancel button for the circle form and for the screen that invites admins.
 * The form's title depends on the route: it speaks of editing if there is a `circleId`, and
 * otherwise of creating.
 */
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { CircleAdminsParams, CreateOrEditCircleParams } from '../../routes';
import { cancelHeader } from '../cancelHeader';

export const createOrEditOptions = (screen: ScreenProps<CreateOrEditCircleParams>) =>
  cancelHeader(
    screen,
    screen.route.params?.circleId
      ? t('edit-circle', { defaultValue: 'Edit Circle' })
      : t('create-circle', { defaultValue: 'Create Circle' }),
    'cancelButton',
  );

export const circleAdminsOptions = (screen: ScreenProps<CircleAdminsParams>) =>
  cancelHeader(screen, t('invite-circle-admins', { defaultValue: 'Invite Circle Admins' }));
