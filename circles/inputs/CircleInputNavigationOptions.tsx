/*
 * Builds the header options from the screen's route parameters: the cancel header, plus a clear
 * button that deletes the value and then closes the screen.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { HeaderButtons, Item } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { cancelHeader } from '../cancelHeader';
import type { CircleInputParams } from '../routes';

/** The header of a screen that edits one value, with a button that clears it. */
export function CircleInputNavigationOptions(
  screen: ScreenProps<Omit<CircleInputParams<unknown>, 'onSavePressed'>>,
): StackNavigationOptions {
  const { actionTitle, headerRightTitle, currentValue, onDeletePressed } = screen.route.params ?? {};
  return {
    ...cancelHeader(screen, actionTitle),
    // This comes after the spread, so it wins over a headerRight from there. An empty text or 0
    // counts as no value and gets no button, and Boolean keeps such a value from being rendered
    // itself.
    headerRight: () =>
      Boolean(currentValue) &&
      onDeletePressed && (
        <HeaderButtons>
          <Item
            title={headerRightTitle ?? t('clear-header-right-title', { defaultValue: 'Clear' })}
            onPress={() => {
              onDeletePressed();
              closeScreen(screen.navigation, screen.route);
            }}
            testID="header-delete-button"
          />
        </HeaderButtons>
      ),
  };
}
