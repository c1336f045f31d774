/*
 * Renders up to three notes below a post's text: a tip to add a photo, a warning that an
 * announcement notifies the Circle's members, and a row with the picked document. The props alone
 * decide which of them show, and nothing is kept in state. Pressing the remove button only calls
 * back, so the row stays until the parent passes no `document`.
 */
import FileText from 'lucide-react-native/icons/file-text';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadingDocument } from '@/common/social-ui';
import { useIntl } from '@/common/social-ui/intl';
import { borderWidth, colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import type { PickedAttachment } from '../attachments/pickedAttachment';
import { RemoveButton } from './RemoveButton';

type Props = {
  /**
   * The two hints are independent: with both flags true, the tip comes first and the
   * announcement's note below it.
   */
  hasPhotoTip: boolean;
  isAnnouncement: boolean;
  document?: PickedAttachment;
  /** Without it, the document can't be removed. */
  onRemoveDocument?: () => void;
};

/**
 * Renders the strong-tagged part of a translated message, so each translation can put the bold
 * words where its grammar needs them. The key in the values passed to `formatMessage` has to match
 * the tag's name.
 */
const strong = (children: ReactNode) => <Text style={styles.strong}>{children}</Text>;

/** The hints and the attached document under a new post's text. */
export function PostNotes({ hasPhotoTip, isAnnouncement, document, onRemoveDocument }: Props) {
  const { formatMessage } = useIntl();
  // Without this return, the container would still draw its top border and vertical padding around
  // nothing.
  if (!hasPhotoTip && !isAnnouncement && !document) return null;

  return (
    <View style={styles.notes}>
      {hasPhotoTip && (
        <Text style={styles.note}>
          {formatMessage(
            {
              id: 'dWIxSo',
              defaultMessage:
                "<strong>Tip:</strong> You might want to add a progress photo to this post or a photo of how you're breaking your fast 😀",
            },
            { strong },
          )}
        </Text>
      )}
      {isAnnouncement && (
        <Text style={styles.note}>
          {formatMessage(
            {
              id: 'DDhw0b',
              defaultMessage:
                '<strong>Note:</strong> Posting this announcement will send a notification to all of your Circle members.',
            },
            { strong },
          )}
        </Text>
      )}
      {document && (
        <View style={styles.document}>
          <LoadingDocument
            fileName={document.fileName}
            DocumentIcon={<FileText size={25} color={colors.text2} />}
            containerStyle={styles.file}
            fileNameStyle={styles.note}
          />
          {onRemoveDocument && (
            <RemoveButton
              testID="create-post-remove-document-attachment"
              label={formatMessage({ id: 'gd0A6W', defaultMessage: 'Remove document attachment' })}
              onPress={onRemoveDocument}
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * `file` takes the width that is left in the row, which keeps the remove button at its end.
 */
const styles = StyleSheet.create({
  notes: {
    gap: spacing._3,
    marginHorizontal: spacing._4,
    paddingVertical: spacing._3,
    borderTopWidth: borderWidth.sm,
    borderColor: colors.separator,
  },
  note: { fontSize: fontSize.med, color: colors.text2 },
  strong: { fontWeight: fontWeight.bold },
  document: { flexDirection: 'row', alignItems: 'center', gap: spacing._2 },
  file: { flex: 1 },
});
