/*
 * Provides the toolbar's two picker buttons, one for images and one for documents. Both pass their
 * own `pick` function to a shared button, which prevents a second opening, reports opening and
 * closing, and waits for the result. The picked file or the error doesn't come back through `pick`
 * but goes to the callbacks in the props.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import Paperclip from 'lucide-react-native/icons/paperclip';
import { useRef } from 'react';
import { useIntl } from '@/common/social-ui/intl';
import { colors } from '@/common/theme/socialTokens';
import { documentTypes, PickerCancelledError } from '@/platform/media/pickedFile';
import { pickDocument } from '@/platform/media/pickers';
import { SUBTYPES } from '../attachments/pickedAttachment';
import { type MediaPickerOptions, type PickerCallbacks, useMediaFilePicker } from '../attachments/useMediaFilePicker';
import { ToolbarButton, type ToolbarButtonProps } from './ToolbarButton';

type ButtonProps = {
  disabled?: boolean;
  iconColor?: string;
  /** Called instead of opening the picker. */
  onPress?: () => void;
  /** Called when the picker opens, and when it has returned its file or none. */
  onPickerToggle?: (isOpen: boolean) => void;
};

export function ImagePickerButton(props: ButtonProps & MediaPickerOptions) {
  const label = useIntl().formatMessage({ id: 'UHM6o4', defaultMessage: 'Choose image' });
  return <PickerButton {...props} Icon={ImageIcon} label={label} pick={useMediaFilePicker(props)} />;
}

export function FilePickerButton(props: ButtonProps & PickerCallbacks) {
  const label = useIntl().formatMessage({ id: 'nAzXxC', defaultMessage: 'Choose document' });
  return <PickerButton {...props} Icon={Paperclip} label={label} pick={() => chooseDocument(props)} />;
}

/**
 * Handles its own failures, so the promise resolves even when picking fails. An error thrown by
 * `onMediaSelection` is caught here too and goes to `onError`.
 */
async function chooseDocument({ onMediaSelection, onCancel, onError }: PickerCallbacks) {
  try {
    const file = await pickDocument();
    if (!file) return;
    // Checks the type of the file that came back before the file is passed on as a PDF. A type
    // outside the list ends in `onError`.
    if (!documentTypes.includes(file.mimeType))
      throw new Error(`FilePicker returned an invalid type: ${file.mimeType}`);
    onMediaSelection({ ...file, type: 'PDF', subType: SUBTYPES.FileStack });
  } catch (error) {
    if (error instanceof PickerCancelledError) onCancel?.();
    else onError?.(error);
  }
}

type PickerButtonProps = ButtonProps & Pick<ToolbarButtonProps, 'Icon' | 'label'> & { pick: () => Promise<void> };

function PickerButton({ Icon, label, pick, disabled, iconColor, onPress, onPickerToggle }: PickerButtonProps) {
  // A ref changes at once, while state would still be false for a second tap that comes before the
  // next render.
  const isPicking = useRef(false);
  async function open() {
    // The second tap of a double tap.
    if (isPicking.current) return;
    isPicking.current = true;
    onPickerToggle?.(true);
    try {
      await pick();
    } finally {
      // In `finally`, so a rejected `pick` can't leave the button blocked or the parent counting
      // an open picker.
      isPicking.current = false;
      onPickerToggle?.(false);
    }
  }
  // `iconColor` wins even over the disabled colour. Undefined leaves the choice to the default of
  // `ToolbarButton`.
  const color = iconColor ?? (disabled ? colors.disabled : undefined);
  // With `onPress` given, `open` never runs, so nothing is picked and `onPickerToggle` isn't
  // called.
  return <ToolbarButton Icon={Icon} label={label} color={color} disabled={disabled} onPress={onPress ?? open} />;
}
