/*
 * Builds the fee screen's header from the shared defaults, with a cancel button on the left that
 * closes the screen.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { CircleSubscriptionFeeParams } from '../../routes';

export const subscriptionFeeOptions = ({
  navigation,
  route,
}: ScreenProps<CircleSubscriptionFeeParams>): StackNavigationOptions => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title: t('subscription-fee-header-title', { defaultValue: 'Subscription Fee' }),
  // The spread of the defaults comes first in the object, so this button and the title override
  // what they set.
  headerLeft: () => (
    <HeaderButtons>
      <Item type="cancel" onPress={() => closeScreen(navigation, route)} testID="header-cancel-button" />
    </HeaderButtons>
  ),
});
