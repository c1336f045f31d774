import type { StackNavigationOptions } from '@react-navigation/stack';
import { useLayoutEffect, useRef } from 'react';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { useStableCallback } from '@/common/helpers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import type { EditMinutesParams } from '../routes';

// The header of the screens that edit an entry.

type Props = ScreenProps<Pick<EditMinutesParams, 'onFinishCallback' | 'save'>>;

export const editNavigationOptions =
  (title: () => string) =>
  ({ navigation, route }: Props): StackNavigationOptions => {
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
          <Item type="cancel" testID="cancel" onPress={cancel} />
        </HeaderButtons>
      ),
      headerRight: () => (
        <HeaderButtons>
          <Item type="save" testID="save" onPress={save} />
        </HeaderButtons>
      ),
    };
  };

type Edit = {
  /** Whether the user has set the entry's amount to zero, which deletes it. */
  isEmpty: boolean;
  remove: () => Promise<void>;
  /** Resolves with false if the entry couldn't be saved. The screen then stays open. */
  update: () => Promise<boolean>;
};

/** Lets the header's button save the entry and close the screen. Several quick taps save it only once. */
export function useSaveButton({ navigation, route }: Props, { isEmpty, remove, update }: Edit) {
  const isSaving = useRef(false);
  const save = useStableCallback(async () => {
    if (isSaving.current) return;
    isSaving.current = true;
    if (isEmpty) await remove();
    else if (await update()) route.params?.onFinishCallback?.();
    else {
      isSaving.current = false;
      return;
    }
    closeScreen(navigation, route);
  });
  useLayoutEffect(() => navigation.setParams({ save: () => void save() }), [navigation, save]);
}
