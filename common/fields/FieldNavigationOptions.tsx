/*
 * Builds the editor's header from the route's params alone. The screen therefore changes its
 * header by setting params: isSaving disables both buttons, and onDeletePressed supplies the
 * action of the right one.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { FieldSelectParams } from './routes';

/** The header of a field's editor. */
export function FieldNavigationOptions({ navigation, route }: ScreenProps<FieldSelectParams>): StackNavigationOptions {
  const { field, headerRightTitle, onDeletePressed, isSaving } = route.params ?? {};
  return {
    ...defaultHeaderOptions,
    title: field?.isGoal ? t('goal-header-action-button', { defaultValue: 'Goal' }) : field?.title,
    headerLeft: () => (
      <HeaderButtons>
        <Item
          type="cancel"
          disabled={isSaving}
          onPress={() => closeScreen(navigation, route)}
          testID="header-cancel-button"
        />
      </HeaderButtons>
    ),
    // Needs a field that isn't a goal and a value with a length: ['0020'] shows the button, while
    // null, undefined or an empty list hides it. This looks at the stored value, so unticking
    // every choice in the editor doesn't hide it.
    headerRight: () =>
      !field?.isGoal &&
      Boolean(field?.value?.length) && (
        <HeaderButtons>
          <Item
            title={headerRightTitle ?? t('delete-destructive-action-button', { defaultValue: 'Delete' })}
            disabled={isSaving}
            onPress={onDeletePressed}
            testID="header-delete-button"
          />
        </HeaderButtons>
      ),
  };
}
