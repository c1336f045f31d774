import { type Ref, useEffect, useEffectEvent, useId, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, spacing } from '@/common/theme/socialTokens';
import { setComposerHeight } from '../attachments/composerHeight';
import { type PickedAttachment, SUBTYPES } from '../attachments/pickedAttachment';
import { maxCommentLength } from './postText';
import { RichTextInput } from './RichTextInput';
import { RichTextToolbar, type RichTextToolbarProps } from './RichTextToolbar';
import { type UnsentDraft, useUnsentDrafts } from './unsentDrafts';
import { useComposerFocus } from './useComposerFocus';
import { type ComposedContent, useDraft } from './useDraft';

type ToolbarProps = Pick<
  RichTextToolbarProps,
  | 'imageDimensions'
  | 'submitButtonTitle'
  | 'showMaxCharacters'
  | 'mediaPickerDisabled'
  | 'mediaPickerIconColor'
  | 'onMediaPickerButtonPress'
  | 'mediaType'
>;

export interface ContentComposerProps extends ToolbarProps, Omit<TextInputProps, 'onBlur' | 'placeholder'> {
  ref?: Ref<TextInput>;
  /**
   * If it returns `false`, or a promise of it, the content wasn't stored, and a composer for the same `place` shows it
   * again. The promise must not reject.
   */
  onSubmit: (content: ComposedContent) => unknown;
  /** What the content belongs to, such as a post or a conversation. Unsent content waits there for the next composer. */
  place?: string;
  /** The post or comment that the content replies to. */
  parentId?: string;
  /** Called before the composer shows unsent content again. If it returns `false`, the content waits. */
  onRestore?: (unsent: UnsentDraft) => unknown;
  /**
   * Called right after `onSubmit`, and when the user leaves the composer without any content. Using its buttons and
   * pickers isn't leaving.
   */
  onBlur?: () => void;
  /** Makes the text read-only. The toolbar is not affected. */
  disabled?: boolean;
  textInputPlaceholder?: string;
  /** The URL of an image that is attached from the start. */
  defaultImage?: string;
  onAttachmentChange?: (attachment?: PickedAttachment) => void;
  /** A non-empty text turns on edit mode. */
  messageToEdit?: string;
  /** The id of that message. */
  editedId?: string;
  onCloseEdit?: () => void;
}

/** The compact composer under a post's comments and under a conversation. */
export function ContentComposer({
  ref,
  onSubmit,
  place,
  parentId,
  onRestore,
  onBlur,
  textInputPlaceholder,
  defaultImage,
  onAttachmentChange,
  messageToEdit = '',
  editedId,
  onCloseEdit,
  imageDimensions,
  submitButtonTitle,
  showMaxCharacters,
  mediaPickerDisabled,
  mediaPickerIconColor,
  onMediaPickerButtonPress,
  mediaType = 'photo',
  ...input
}: ContentComposerProps) {
  const { draft, change, unsent, isEmpty, hasRoomFor, restore } = useDraft(
    messageToEdit,
    editedId,
    defaultImage ? { url: defaultImage, type: 'IMAGE', subType: SUBTYPES.S3 } : undefined,
  );
  const { message, attachment, isRetry, original } = draft;
  const ownPlace = useId();
  const { keepUnsent } = useUnsentDrafts(place ?? ownPlace, (waiting) => {
    if (!hasRoomFor(waiting) || onRestore?.(waiting) === false) return false;
    restore(waiting);
    return true;
  });
  const keepOnClose = useEffectEvent(() => {
    for (const each of unsent()) keepUnsent({ ...each, parentId });
  });
  useLayoutEffect(() => () => keepOnClose(), []);

  const focus = useComposerFocus(() => isEmpty() && onBlur?.());
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => focus.field.current, [focus.field]);

  const reportAttachment = useEffectEvent((changed?: PickedAttachment) => onAttachmentChange?.(changed));
  useEffect(() => {
    reportAttachment(attachment);
  }, [attachment]);

  const scroll = useRef<ScrollView>(null);
  const scrollToEnd = () => scroll.current?.scrollToEnd();
  const { bottom } = useSafeAreaInsets();
  useEffect(() => () => setComposerHeight(ownPlace), [ownPlace]);

  async function submit() {
    change({ message: '', attachment: undefined });
    const isStored = onSubmit({ message, attachment, isRetry });
    focus.finish();
    if ((await isStored) === false) {
      keepUnsent({ message, attachment, original, editedId: draft.editedId, parentId, isRetry: true });
    }
  }

  const isEditing = messageToEdit !== '';
  const hasToolbar = focus.hasKeyboard || focus.hasOverlay || attachment !== undefined;
  const canSubmit = message === '' ? attachment !== undefined : message.length <= maxCommentLength;

  return (
    <ScrollView
      ref={scroll}
      testID="content-composer"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        setComposerHeight(ownPlace, nativeEvent.layout.height);
        scrollToEnd();
      }}
      onContentSizeChange={scrollToEnd}
      style={styles.composer}
      contentContainerStyle={!focus.hasKeyboard && { paddingBottom: bottom }}
    >
      <View style={[styles.field, hasToolbar && styles.aboveToolbar]}>
        <RichTextInput
          {...input}
          ref={focus.field}
          placeholder={textInputPlaceholder}
          message={message}
          onChangeMessage={(typed) => change({ message: typed })}
          attachment={attachment}
          attachmentAspectRatio={imageDimensions ? imageDimensions.width / imageDimensions.height : 1}
          onChangeAttachment={(none) => change({ attachment: none })}
          isEditing={isEditing}
          onCloseEdit={() => {
            onCloseEdit?.();
            focus.finish();
          }}
          onFocus={(event) => {
            focus.onFocus();
            input.onFocus?.(event);
          }}
          onBlur={focus.onBlur}
        />
      </View>
      {hasToolbar && (
        <RichTextToolbar
          {...{ imageDimensions, submitButtonTitle, showMaxCharacters, mediaType }}
          maxCharacters={maxCommentLength}
          {...{ mediaPickerDisabled, mediaPickerIconColor, onMediaPickerButtonPress }}
          characters={message.length}
          showFilePickerButton={false}
          showImagePickerButton={!isEditing}
          submitButtonDisabled={!canSubmit}
          onSubmit={submit}
          onMediaSelection={(picked) => change({ attachment: picked })}
          onPickerToggle={focus.toggleOverlay}
          onTextInfoToggle={focus.toggleOverlay}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // A scroll view shrinks by default, so a long list above would squeeze the composer.
  composer: { flexGrow: 0, flexShrink: 0, maxHeight: '80%', backgroundColor: colors.highlight },
  field: { padding: spacing._4 },
  aboveToolbar: { paddingBottom: 0 },
});
