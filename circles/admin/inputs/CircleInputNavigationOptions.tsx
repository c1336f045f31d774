/*
 * Builds the stack header from the route's params: a cancel button on the left and, if there is
 * something to clear, a button on the right. Both can hand control to callbacks of the screen that
 * opened this one, and `close` is what they share.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { CircleInputParams } from '../../routes';

/** The header of a screen that edits one value, with a button that clears it. */
export function CircleInputNavigationOptions({
  navigation,
  route,
}: ScreenProps<Omit<CircleInputParams<unknown>, 'onSavePressed'>>): StackNavigationOptions {
  const { id = '', actionTitle, headerRightTitle, currentValue, onCancelPressed, onDeletePressed } = route.params ?? {};
  const close = () => closeScreen(navigation, route);
  return {
    ...defaultHeaderOptions,
    headerShown: true,
    title: actionTitle,
    // A given `onCancelPressed` replaces `close`, so it has to leave the screen itself.
    headerLeft: () => (
      <HeaderButtons>
        <Item type="cancel" onPress={onCancelPressed ?? close} testID="header-cancel-button" />
      </HeaderButtons>
    ),
    // `Boolean` keeps a value such as 0 or an empty string from being returned as the content to
    // render. Such values count as nothing to clear.
    headerRight: () =>
      Boolean(currentValue) &&
      onDeletePressed && (
        <HeaderButtons>
          <Item
            title={headerRightTitle ?? t('clear-header-right-title', { defaultValue: 'Clear' })}
            onPress={() => {
              // The owner of the value is told first, then the screen closes, so the callback
              // doesn't need to navigate.
              onDeletePressed(id);
              close();
            }}
            testID="header-delete-button"
          />
        </HeaderButtons>
      ),
  };
}
