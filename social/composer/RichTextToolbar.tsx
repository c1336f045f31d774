/*
 * Lays out the row of composer controls: pickers for images and documents, the formatting help, a
 * character counter and the submit button. Both pickers share one set of callbacks, which count
 * how many are open, pass the result to the parent and turn failures into a toast. That count
 * blocks submitting while a file is being picked, and it is mixed into what the parent hears about
 * the formatting help. The text and its validation stay with the parent.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { useIntl } from '@/common/social-ui/intl';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import { Feature, useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { PickerCancelledError } from '@/platform/media/pickedFile';
import { KeyboardAccessory } from '@/platform/views/keyboard';
import { useFadeToast } from '../attachments/useFadeToast';
import type { MediaPickerOptions } from '../attachments/useMediaFilePicker';
import { FilePickerButton, ImagePickerButton } from './pickerButtons';
import { TextInfo } from './TextInfo';

export type RichTextToolbarProps = Pick<MediaPickerOptions, 'onMediaSelection' | 'imageDimensions' | 'mediaType'> & {
  /**
   * The length to display. At 650 of 650 the counter keeps its normal colour, and at 651 it turns
   * to the danger colour.
   */
  characters: number;
  /** Only colours the counter. `submitButtonDisabled` enforces the limit. */
  maxCharacters: number;
  /**
   * The counter also needs a `maxCharacters` above 0.
   */
  showMaxCharacters?: boolean;
  showImagePickerButton?: boolean;
  /**
   * Has an effect only while the document attachment feature is on. The image button doesn't
   * depend on that feature.
   */
  showFilePickerButton?: boolean;
  /**
   * Submitting is also blocked while a picker is open, whatever this says.
   */
  submitButtonDisabled?: boolean;
  submitButtonTitle?: string;
  onSubmit: () => void;
  /**
   * When the help closes while a picker is still open, this gets true instead of false.
   */
  onTextInfoToggle?: (isOpen: boolean) => void;
  onPickerToggle?: (isOpen: boolean) => void;
  mediaPickerDisabled?: boolean;
  mediaPickerIconColor?: string;
  /** Called instead of opening a picker. */
  onMediaPickerButtonPress?: () => void;
  /** Additional buttons. */
  children?: ReactNode;
};

export function RichTextToolbar(props: RichTextToolbarProps) {
  const { characters, maxCharacters, showImagePickerButton = true, showFilePickerButton = true } = props;
  const { documentAttachment } = useFeatures(Feature.documentAttachment);
  const errorToast = useFilePickerErrorToast();
  // A count and not a flag, because each picker button guards only against its own second opening.
  // If both were open, closing one must not enable submitting.
  const [openPickers, setOpenPickers] = useState(0);
  const { formatMessage, formatNumber } = useIntl();
  // Without grouping, a limit of 1200 reads "1200" and not "1,200", while the digits still follow
  // the locale.
  const lengthText = (length: number) => formatNumber(length, { useGrouping: false });
  // Spread into both picker buttons, so they behave alike. There is no `onCancel`, so cancelling
  // the document picker passes without a message.
  const picker = {
    disabled: props.mediaPickerDisabled,
    iconColor: props.mediaPickerIconColor,
    onPress: props.onMediaPickerButtonPress,
    onMediaSelection: props.onMediaSelection,
    onPickerToggle(isOpen: boolean) {
      // The updater form matters: a picker closes through the callback of the render in which it
      // was opened, where `openPickers` is out of date. Opening and closing gives 0, 1, 0.
      setOpenPickers((count) => count + (isOpen ? 1 : -1));
      props.onPickerToggle?.(isOpen);
    },
    onError(error: unknown) {
      // Backing out of a picker is a choice of the user, so it is neither reported nor shown as an
      // error.
      if (error instanceof PickerCancelledError) return;
      errorClient.notify(error);
      errorToast.createToast();
    },
  };

  return (
    <KeyboardAccessory style={styles.toolbar}>
      <View style={styles.buttons}>
        {showImagePickerButton && (
          <ImagePickerButton {...picker} imageDimensions={props.imageDimensions} mediaType={props.mediaType} />
        )}
        {documentAttachment && showFilePickerButton && <FilePickerButton {...picker} />}
        {/* Once told that all is closed, a composer hides this toolbar, and the count of open pickers would be lost. */}
        <TextInfo onTextInfoToggle={(isOpen) => props.onTextInfoToggle?.(isOpen || openPickers > 0)} />
        {props.children}
      </View>
      {props.showMaxCharacters && maxCharacters > 0 && (
        <Text testID="max-character-count" style={[styles.counter, characters > maxCharacters && styles.overLimit]}>
          {formatMessage(
            { id: '/KUAer', defaultMessage: '{characters}/{maxCharacters}' },
            { characters: lengthText(characters), maxCharacters: lengthText(maxCharacters) },
          )}
        </Text>
      )}
      <SubmitButton
        // A phone may still be copying the file when the user is back. A post that is sent meanwhile would lack it.
        disabled={props.submitButtonDisabled || openPickers > 0}
        title={props.submitButtonTitle}
        onPress={props.onSubmit}
      />
    </KeyboardAccessory>
  );
}

function SubmitButton({ disabled, title, onPress }: { disabled?: boolean; title?: string; onPress: () => void }) {
  const { formatMessage } = useIntl();
  // The title serves as both the visible text and the accessibility label, so the two can't
  // differ. An undefined title gives the translated "Post".
  const label = title ?? formatMessage({ id: 'eKv7yX', defaultMessage: 'Post' });
  return (
    <TouchableOpacityDebounced
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={10}
      disabled={disabled}
      onPress={onPress}
    >
      <Text style={[styles.submit, disabled && styles.submitDisabled]}>{label}</Text>
    </TouchableOpacityDebounced>
  );
}

/**
 * The text is passed as a function, so it isn't translated until the toast asks for it.
 */
const useFilePickerErrorToast = () =>
  useFadeToast('error', () => t('file-picker-error', { defaultValue: 'Error picking file' }));

/**
 * `buttons` takes the free width and pushes the counter and the submit button to the end. Tabular
 * figures keep the counter from shifting as its digits change.
 */
const styles = StyleSheet.create({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing._5,
    paddingHorizontal: spacing._4,
    paddingVertical: spacing._3,
  },
  buttons: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing._5 },
  counter: { fontSize: fontSize.sm, color: colors.text2, fontVariant: ['tabular-nums'] },
  overLimit: { color: colors.danger },
  submit: { fontSize: fontSize.lg, lineHeight: spacing._6, fontWeight: fontWeight.bold, color: colors.primary },
  submitDisabled: { color: colors.disabled },
});
