/*
 * Builds the header of an edit screen, with buttons to cancel and to save. The outer function
 * takes the title, and the inner one is what the navigator calls with the screen's props.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import type { EditMinutesParams } from '../routes';

export const cancelButtonId = 'cancel';
export const saveButtonId = 'save';

export const editNavigationOptions =
  (title: () => string) =>
  ({
    navigation,
    route,
  }: ScreenProps<Pick<EditMinutesParams, 'onFinishCallback' | 'save'>>): StackNavigationOptions => {
    // The screen has to put `save` into its own route params, since the header is drawn outside of
    // it.
    const { onFinishCallback, save } = route.params ?? {};
    function cancel() {
      onFinishCallback?.();
      closeScreen(navigation, route);
    }
    return {
      ...defaultHeaderOptions,
      headerShown: true,
      title: title(),
      headerLeft: () => (
        <HeaderButtons>
          <Item type="cancel" testID={cancelButtonId} onPress={cancel} />
        </HeaderButtons>
      ),
      headerRight: () => (
        <HeaderButtons>
          <Item type="save" testID={saveButtonId} onPress={save} />
        </HeaderButtons>
      ),
    };
  };
