/*
 * Combines a controlled multiline text field with a preview of the picked attachment, inside one
 * bordered box. Text and attachment belong to the parent: changes go out through `onChangeMessage`
 * and `onChangeAttachment` and come back as props. The only state here is whether the field has
 * the focus, which colours the border of the whole box. While a message is being edited, a button
 * to cancel that lies over the field's top corner.
 */
import { type Ref, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useIntl } from '@/common/social-ui/intl';
import { borderRadius, borderWidth, colors, fontSize, spacing } from '@/common/theme/socialTokens';
import type { PickedAttachment } from '../attachments/pickedAttachment';
import { RemoveButton } from './RemoveButton';
import { SelectedImageTile } from './SelectedImageTile';

/**
 * The remaining text input props are spread first, so the ones set here win: a caller's `value`,
 * `onChangeText`, `editable` or `multiline` has no effect. Its key, focus and blur handlers are
 * called from the ones here, and its `style` is merged last.
 */
type Props = TextInputProps & {
  /**
   * Not taken out of the props, so it reaches the `TextInput` with the spread and lets a parent
   * focus or blur the field.
   */
  ref?: Ref<TextInput>;
  message: string;
  onChangeMessage: (message: string) => void;
  attachment?: PickedAttachment;
  /**
   * When undefined, the tile falls back to its own default ratio.
   */
  attachmentAspectRatio?: number;
  /**
   * Takes only `undefined`, because the field can remove an attachment but not pick one.
   */
  onChangeAttachment: (attachment: undefined) => void;
  disabled?: boolean;
  /**
   * Also widens the field's end padding, so that the text doesn't run under the cancel button.
   */
  isEditing?: boolean;
  onCloseEdit?: () => void;
};

/** The composer's text field, under the preview of its attachment. */
export function RichTextInput({
  message,
  onChangeMessage,
  attachment,
  attachmentAspectRatio,
  onChangeAttachment,
  disabled,
  isEditing,
  onCloseEdit,
  placeholder,
  ...input
}: Props) {
  const { formatMessage } = useIntl();
  const [isFocused, setIsFocused] = useState(false);

  return (
    <View style={[styles.box, isFocused && styles.focused, disabled && styles.disabled]}>
      {attachment && (
        <View style={styles.preview}>
          <SelectedImageTile
            attachment={attachment}
            aspectRatio={attachmentAspectRatio}
            onRemoveAttachment={() => onChangeAttachment(undefined)}
          />
        </View>
      )}
      <View>
        <TextInput
          {...input}
          multiline
          numberOfLines={3}
          editable={!disabled}
          accessibilityLabel={formatMessage({ id: '2ZMljM', defaultMessage: 'Compose message' })}
          placeholder={placeholder ?? formatMessage({ id: 'vPCMyI', defaultMessage: 'Add a comment' })}
          placeholderTextColor={colors.text3}
          value={message}
          onChangeText={onChangeMessage}
          onKeyPress={(event) => {
            // The key event comes before the text change, so `message` is still the text before
            // the key. With "a" in the field, the first Backspace only deletes the letter, and the
            // next one finds an empty message and removes the attachment.
            if (event.nativeEvent.key === 'Backspace' && message === '' && !disabled) onChangeAttachment(undefined);
            input.onKeyPress?.(event);
          }}
          onFocus={(event) => {
            setIsFocused(true);
            // The handler here replaces the one from the spread, so the caller's must be called
            // explicitly.
            input.onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            input.onBlur?.(event);
          }}
          style={[styles.input, isEditing && styles.editing, input.style]}
        />
        {isEditing && (
          <RemoveButton
            label={formatMessage({ id: '/DfISw', defaultMessage: 'Cancel edit' })}
            onPress={onCloseEdit}
            style={styles.cancelEdit}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderWidth: borderWidth.sm,
    borderColor: colors.separator,
    borderRadius: borderRadius.xl,
    backgroundColor: colors.base,
  },
  focused: { borderColor: colors.primary },
  disabled: { backgroundColor: colors.highlight },
  preview: { padding: spacing._1, paddingBottom: 0 },
  input: {
    paddingHorizontal: spacing._3,
    // Padding would scroll with a long text, which then touches the border.
    paddingVertical: 0,
    marginVertical: Platform.OS === 'ios' ? spacing._3 : spacing._2,
    fontSize: fontSize.lg,
    color: colors.text1,
    textAlignVertical: 'top',
    // The box's border shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  editing: { paddingEnd: spacing._8 },
  cancelEdit: { position: 'absolute', top: spacing._1, end: spacing._1 },
});
