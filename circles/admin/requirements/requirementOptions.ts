/*
 * Builds the headers of the requirement screens through `cancelHeader`, one with a fixed title and
 * one with the title of the field being edited.
 */
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { RestrictedListParams } from '../../routes';
import { cancelHeader } from '../cancelHeader';

export const restrictedConditionsOptions = (screen: ScreenProps) =>
  cancelHeader(screen, t('05cebd0ca66bd96c2b6ab7edee54f722', { defaultValue: 'Create a Circle' }), 'cancelButton');

export const restrictedListOptions = (screen: ScreenProps<RestrictedListParams>) =>
  cancelHeader(screen, screen.route.params?.field?.title);
