/*
 * Builds the navigation headers of two payment screens by handing the screen and a translated
 * title to `cancelHeader`.
 */
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { CircleSubscriptionFeeParams, CreateCircleParams } from '../../routes';
import { cancelHeader } from '../cancelHeader';

export const subscriptionFeeOptions = (screen: ScreenProps<CircleSubscriptionFeeParams>) =>
  cancelHeader(screen, t('subscription-fee-header-title', { defaultValue: 'Subscription Fee' }));

/**
 * The third argument replaces the default test ID of the cancel button.
 */
export const subscriptionOptionOptions = (screen: ScreenProps<CreateCircleParams>) =>
  cancelHeader(screen, t('05cebd0ca66bd96c2b6ab7edee54f722', { defaultValue: 'Create a Circle' }), 'cancelButton');
