/*
 * Wraps its children in a row that reveals an optional edit action and a delete action. The
 * buttons and the handle given to the parent share the same functions, which run the caller's
 * callback and then close the row. Opening and closing go through a ref to the platform container,
 * so this component keeps no open state itself.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { scale } from '@/common/helpers/screen';
import { CommonImages } from '@/common/images';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { SwipeableContainer, type SwipeableContainerHandle } from '@/platform/views/swipeableRow';

/**
 * What a parent can call through `ref`. `edit` and `delete` also close the row, just as a press on
 * the buttons does.
 */
type SwipeableRowHandle = {
  close(): void;
  edit(): void;
  delete(): void;
};

type Props = {
  ref?: Ref<SwipeableRowHandle>;
  /** Without it, the row has no edit action. */
  onEdit?: () => void;
  /**
   * Without it, the delete action still shows, and pressing it only closes the row.
   */
  onDelete?: () => void;
  /**
   * Applies to the two buttons, which also turn paler. It isn't passed to the container, and the
   * handle's methods don't check it.
   */
  disabled?: boolean;
  children: ReactNode;
};

export function SwipeableRow({ ref, onEdit, onDelete, disabled, children }: Props) {
  const row = useRef<SwipeableContainerHandle>(null);
  const close = () => row.current?.close();
  // Returns a handler and doesn't act at once. A missing callback is skipped, but the row still
  // closes.
  const actThenClose = (act?: () => void) => () => {
    act?.();
    close();
  };
  const edit = actThenClose(onEdit);
  const remove = actThenClose(onDelete);
  // There is no dependency list, so the handle is renewed with each render and calls the current
  // callbacks.
  useImperativeHandle(ref, () => ({ close, edit, delete: remove }));

  // Shared by both buttons. When the focus moves from one to the other, the blur closes the row
  // and the new focus opens it again.
  const action = {
    accessibilityRole: 'button',
    disabled,
    // Opens the row so that keyboard users can see the action that has the focus.
    onFocus: () => row.current?.open(),
    onBlur: close,
  } as const;
  return (
    <SwipeableContainer
      ref={row}
      friction={2}
      threshold={scale(60)}
      actions={
        <>
          {onEdit && (
            <TouchableOpacityDebounced
              {...action}
              testID="swipeEdit"
              accessibilityLabel={t('Edit Item')}
              onPress={edit}
              style={[styles.action, styles.edit, disabled && styles.disabled]}
            >
              <Pencil color={AppColors.white} />
            </TouchableOpacityDebounced>
          )}
          <TouchableOpacityDebounced
            {...action}
            testID="swipeDelete"
            accessibilityLabel={t('Delete Item')}
            onPress={remove}
            style={[styles.action, styles.delete, disabled && styles.disabled]}
          >
            <Image source={CommonImages.buttons.delete} tintColor={AppColors.white} style={styles.icon} />
          </TouchableOpacityDebounced>
        </>
      }
    >
      <View style={styles.content}>{children}</View>
    </SwipeableContainer>
  );
}

const styles = StyleSheet.create({
  action: { width: scale(70), alignItems: 'center', justifyContent: 'center' },
  edit: { backgroundColor: AppColors.warningYellow },
  delete: { backgroundColor: AppColors.destructiveRed },
  disabled: { opacity: 0.3 },
  icon: { width: 24, height: 24 },
  content: { backgroundColor: AppColors.white },
});
