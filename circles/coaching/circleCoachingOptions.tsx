/*
 * Builds the header of the coaching screen from the app's defaults, with its own title and a close
 * button on the left.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { CircleCoachingParams } from '../routes';

export const circleCoachingScreenNavigationOptions = ({
  navigation,
  route,
}: ScreenProps<CircleCoachingParams>): StackNavigationOptions => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title: t('Coaching'),
  // Closing goes through the shared helper with this route; the screen's unmount callback runs
  // later, when the screen is removed.
  headerLeft: ({ tintColor }) => (
    <HeaderButtons>
      <Item
        type="close"
        testID="close-circle-coaching"
        color={tintColor}
        onPress={() => closeScreen(navigation, route)}
      />
    </HeaderButtons>
  ),
});
