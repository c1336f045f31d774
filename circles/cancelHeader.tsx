/*
 * Builds the header options shared by circle screens that are left through a cancel button.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Keyboard } from 'react-native';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { closeScreen } from '@/common/navigation';

/**
 * Asks only for what `closeScreen` needs, so screens with any params fit.
 */
type Screen = { navigation: Parameters<typeof closeScreen>[0]; route: { key: string } };

/** A header with "Cancel" in place of the back button. */
export const cancelHeader = (
  { navigation, route }: Screen,
  title: string | undefined,
  testID = 'header-cancel-button',
): StackNavigationOptions => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title,
  headerLeft: () => (
    <HeaderButtons>
      <Item
        type="cancel"
        testID={testID}
        onPress={() => {
          // Dismisses the keyboard first, so it doesn't linger while the screen closes.
          Keyboard.dismiss();
          closeScreen(navigation, route);
        }}
      />
    </HeaderButtons>
  ),
});
