/*
 * Holds the text and attachment of a post while a user writes or edits it, and passes them on
 * through the onSubmit prop. Submitting first checks the links, then hands over the trimmed
 * message, the converted attachment and whether this is an unchanged second try. If the returned
 * promise rejects, the content goes to the unsent drafts under a key for this post or kind of
 * post. A form with the same key takes it over, provided that it is in front and still unedited.
 * The circle's settings decide whether images and links are accepted.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CircleMembershipPresenter, CircleUserSettingsPresenter, useDisabledCircleSettingAlert } from '@/circles';
import { NavBarKeyboardAvoidingView } from '@/common/inputs';
import { useScreenNavigation } from '@/common/navigation';
import { useIntl } from '@/common/social-ui/intl';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import { Feature, useFeatures } from '@/core/features';
import { growingInput } from '@/platform/views/growingInput';
import { returnFocus } from '@/platform/views/returnFocus';
import { Pressable } from '@/platform/views/touchable';
import { ExpertSessionButton } from '../attachments/expertParts';
import { toAttachmentInput } from '../attachments/pickedAttachment';
import { postImageDimensions } from '../attachments/postImageSize';
import { useCreatePostUserSettingsQuery } from '../queries/posts.generated';
import type { CreatePostParams } from '../routes';
import { handleSocialError } from '../sending/handleSocialError';
import { AttachedSession } from './AttachedSession';
import { PostNotes } from './PostNotes';
import { canSubmitPost, fullMessage, maxPostLength } from './postText';
import { RichTextToolbar } from './RichTextToolbar';
import { SelectedImageTile } from './SelectedImageTile';
import { type UnsentDraft, useUnsentDrafts } from './unsentDrafts';
import { useHasKeyboard } from './useHasKeyboard';
import { useLinkCheck } from './useLinkCheck';

/** In milliseconds. The keyboard would otherwise come up during the screen's transition. */
const focusDelay = 500;

/**
 * The form doesn't get isDirty. It works out for itself whether something has changed and reports
 * that through setHasBeenEdited.
 */
type Props = Omit<CreatePostParams, 'isDirty'> & { setHasBeenEdited?: (hasBeenEdited: boolean) => void };

/** The form for a circle's new post or announcement, and for editing the text of an existing one. */
export function CreatePost({ circleId, post, priority, prepopulatedMessage, onSubmit, ...props }: Props) {
  const navigation = useScreenNavigation();
  const { formatMessage } = useIntl();
  const { documentAttachment } = useFeatures(Feature.documentAttachment);
  const { bottom } = useSafeAreaInsets();
  // Don't use the field's focus instead: the field keeps it when Android's back button hides the keyboard.
  const hasKeyboard = useHasKeyboard();
  const { can, isLoading, coach } = usePostingRights(circleId);
  const checkLinks = useLinkCheck();
  const showDisabledSetting = useDisabledCircleSettingAlert();

  // For a new post this is the empty string, so the first character typed already counts as an
  // edit.
  const original = post?.message ?? '';
  const [text, setText] = useState(original);
  const [attachment, setAttachment] = useState(post?.attachment);
  // The field holds text alone. The message with the prepopulated first line is what the counter
  // measures and what is submitted, while drafts and comparisons use text, so that the first line
  // is not added twice when a draft returns.
  const message = fullMessage(text, prepopulatedMessage);
  const removeAttachment = () => setAttachment(undefined);

  // The text is compared exactly: one added space is an edit, and typing the original again undoes
  // it. An attachment counts if the post came without one, so a post that already has a photo
  // opens as unedited.
  const hasBeenEdited = text !== original || (attachment !== undefined && !post?.attachment);
  // The effect event calls the latest prop without making it a dependency. The parent may pass a
  // new function on each render, and the effect still runs just when the value changes.
  const reportEdit = useEffectEvent((isEdited: boolean) => props.setHasBeenEdited?.(isEdited));
  useEffect(() => {
    reportEdit(hasBeenEdited);
  }, [hasBeenEdited]);

  // The draft that this form has taken over. It stays here after the user changes the text, so
  // that submit can tell a repeated post from a changed one.
  const [unsent, setUnsent] = useState<UnsentDraft>();
  // The key under which drafts wait, for example "new ANNOUNCEMENT in circle-plants" or "edit of
  // photo-1". A failed post therefore doesn't turn up in the announcement form, nor a failed edit
  // in another post.
  const place = post ? `edit of ${post.id}` : `new ${priority} in ${circleId}`;
  // Returning false leaves the draft waiting for a later form. This protects what the user has
  // already typed here.
  const { keepUnsent, forgetUnsent } = useUnsentDrafts(place, (draft) => {
    // A screen that is closing would take the draft along.
    if (hasBeenEdited || !navigation.isFocused()) return false;
    // Once a text that differs from the original is rendered, hasBeenEdited is true, and a further
    // draft is turned away.
    setUnsent(draft);
    setText(draft.message);
    setAttachment(draft.attachment);
    return true;
  });

  const input = useRef<TextInput>(null);
  const scroll = useRef<ScrollView>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), focusDelay);
    return () => clearTimeout(timer);
  }, []);

  /** Whether the help or the photo menu has taken away an open keyboard. */
  const [isInterrupted, setIsInterrupted] = useState(false);
  // Opening an overlay hides the keyboard, so hasKeyboard may already be false when this is called
  // again with true. The old value is therefore kept while something is open. If the keyboard was
  // down at the start, the result stays false and closing the overlay doesn't bring it up.
  const interrupt = (isOpen: boolean) => setIsInterrupted(isOpen && (isInterrupted || hasKeyboard));
  // This does its work when isInterrupted goes back to false. It also runs on mount, but the field
  // normally gets its focus later, after focusDelay, so nothing happens then. What returnFocus
  // returns becomes the cleanup of the effect.
  useEffect(() => {
    // On a phone the field has kept its focus. A browser has returned it to where it was.
    return !isInterrupted && input.current?.isFocused() ? returnFocus(input.current) : undefined;
  }, [isInterrupted]);

  async function submit() {
    // The screen has closed, but its button works until the closing animation ends.
    if (!navigation.isFocused()) return;
    // The typed text is checked without the prepopulated line. On a refusal the form stays open
    // with its content.
    if (!checkLinks(text, can.includeLinks)) return;
    // Both parts must be those of the restored draft. The attachment is compared by identity, so
    // choosing the same photo again makes this a new post. Without a draft the result is false,
    // because text is never undefined.
    const isRetry = text === unsent?.message && attachment === unsent.attachment;
    try {
      // Promise.resolve allows onSubmit to return a plain value, and an exception it throws
      // directly also ends in the catch block. For an edit, finally runs before that block, so
      // older drafts are forgotten first and this one is kept afterwards. For a new post it gets
      // undefined and does nothing, which leaves other failed posts waiting.
      const sending = Promise.resolve(onSubmit(message.trim(), toAttachmentInput(attachment), isRetry));
      // An earlier edit may have failed meanwhile. Its text must not replace this one.
      await sending.finally(post && forgetUnsent);
    } catch (error) {
      // The screen has closed by now. When the user opens it again, it shows the draft.
      keepUnsent({ message: text, attachment, original });
      handleSocialError(error);
      console.warn('The post could not be submitted:', String(error));
    }
  }

  // Also the accessible name of the field, since a placeholder disappears once there is text.
  const placeholder = formatMessage({ id: 'fnrVAs', defaultMessage: 'What do you want to share?' });
  // When an existing post is edited, its preview has no remove button, whether it shows an image,
  // a session or a document. If the circle doesn't allow images, the picker button is grey but can
  // still be pressed, and then explains the setting.
  return (
    <NavBarKeyboardAvoidingView testID="create-post" iosBehavior="padding" style={styles.screen}>
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={() => scroll.current?.scrollToEnd()}
        contentContainerStyle={styles.grow}
      >
        {(attachment?.type === 'IMAGE' || attachment?.type === 'VIDEO') && (
          <View style={styles.preview}>
            <SelectedImageTile
              attachment={attachment}
              paused
              hideRemoveAttachment={post !== undefined}
              onRemoveAttachment={removeAttachment}
            />
          </View>
        )}
        {attachment?.type === 'EVENT' && attachment.tovrikSessionId && (
          <View style={styles.preview}>
            <AttachedSession sessionId={attachment.tovrikSessionId} onRemove={post ? undefined : removeAttachment} />
          </View>
        )}
        <Pressable accessible={false} tabIndex={-1} onPress={() => input.current?.focus()} style={styles.textArea}>
          {!!prepopulatedMessage && <Text style={[styles.text, styles.firstLine]}>{prepopulatedMessage}</Text>}
          <TextInput
            ref={input}
            multiline
            scrollEnabled={false}
            accessibilityLabel={placeholder}
            placeholder={placeholder}
            placeholderTextColor={colors.text3}
            value={text}
            onChangeText={setText}
            style={[styles.text, styles.input, growingInput]}
          />
        </Pressable>
        <PostNotes
          hasPhotoTip={Boolean(prepopulatedMessage && can.includeImages)}
          isAnnouncement={priority === 'ANNOUNCEMENT'}
          document={documentAttachment && attachment?.type === 'PDF' ? attachment : undefined}
          onRemoveDocument={post ? undefined : removeAttachment}
        />
      </ScrollView>
      <View style={[styles.toolbar, !hasKeyboard && { paddingBottom: bottom }]}>
        <RichTextToolbar
          characters={message.length}
          maxCharacters={maxPostLength}
          showMaxCharacters
          imageDimensions={postImageDimensions}
          mediaPickerIconColor={can.includeImages ? undefined : colors.disabled}
          onMediaPickerButtonPress={can.includeImages ? undefined : () => showDisabledSetting()}
          showFilePickerButton={props.showFilePickerButton}
          showImagePickerButton={props.showImagePickerButton}
          submitButtonTitle={props.submitButtonTitle}
          submitButtonDisabled={isLoading || !canSubmitPost(text, attachment !== undefined)}
          onMediaSelection={setAttachment}
          onPickerToggle={interrupt}
          onTextInfoToggle={interrupt}
          onSubmit={submit}
        >
          {coach && !post && priority === 'ANNOUNCEMENT' && (
            <View testID="create-post-event-button">
              <ExpertSessionButton
                {...coach}
                onSelectEvent={(tovrikSessionId) => setAttachment({ type: 'EVENT', tovrikSessionId })}
              />
            </View>
          )}
        </RichTextToolbar>
      </View>
    </NavBarKeyboardAvoidingView>
  );
}

/**
 * Until the query has answered, circle is undefined and there is no coach. The form keeps its
 * submit button disabled during that time, because submit needs to know whether links are allowed.
 */
function usePostingRights(circleId: string) {
  const { data, loading } = useCreatePostUserSettingsQuery({ variables: { id: circleId } });
  const circle = data?.circle;
  const settings = circle?.forumSettings?.userSettings;
  const { can } = CircleUserSettingsPresenter({ circle, settings, settingKeys: ['includeImages', 'includeLinks'] });
  const { isAdmin } = CircleMembershipPresenter({ circle });
  // The fallback object keeps the destructuring from throwing while the circle or its
  // configuration is absent.
  const { account, expertId } = circle?.tovrikConfig ?? {};
  // An admin can announce the group sessions of the circle's coach.
  const coach = isAdmin && account && expertId ? { account, expertId } : undefined;
  return { can, isLoading: loading, coach };
}

/**
 * A browser draws a focus ring around a focused element, and a width of zero hides it. The const
 * assertion keeps 'solid' a literal type, as the style types require.
 */
const noOutline = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/**
 * The content, the text area and the field all grow, so a tap in the empty space below a short
 * text still reaches the field. The first line and the field share one text style and read as one
 * text.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.base },
  grow: { flexGrow: 1 },
  preview: { padding: spacing._4, paddingBottom: 0 },
  textArea: { flexGrow: 1, padding: spacing._4, ...noOutline },
  text: { fontSize: fontSize.lg, lineHeight: spacing._6, color: colors.text1 },
  firstLine: { fontWeight: fontWeight.bold },
  // The field fills the screen, so its caret is enough to show the focus.
  input: { flexGrow: 1, padding: 0, textAlignVertical: 'top', ...noOutline },
  toolbar: { backgroundColor: colors.highlight },
});
