/*
 * Builds the header of the explanation screen from its route params, with the topic as the title
 * and a close button on the left.
 */
import type { WhatIsThisParams } from '@/circles';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import type { ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';

export const whatIsThisNavigationOptions = ({ navigation, route }: ScreenProps<WhatIsThisParams>) => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title: route.params?.topic ?? '',
  // A `closePressed` from the params replaces the pop rather than preceding it, so that callback
  // has to close the screen itself.
  headerLeft: () => (
    <HeaderButtons>
      <Item
        type="close"
        color={AppColors.black}
        testID="header-cancel-button"
        onPress={route.params?.closePressed ?? (() => navigation.pop())}
      />
    </HeaderButtons>
  ),
});
