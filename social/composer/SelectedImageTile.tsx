/*
 * Shows a picked image or video in a rounded tile, with a remove button over its top corner. The
 * URL serves as the key of the media view, so another attachment mounts a fresh one instead of
 * inheriting the loading or playback state of the last. Removing only calls the parent, which owns
 * the attachment.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingAttachment } from '@/common/social-ui';
import { useIntl } from '@/common/social-ui/intl';
import { borderRadius, spacing } from '@/common/theme/socialTokens';
import type { PickedAttachment } from '../attachments/pickedAttachment';
import { postAspectRatio } from '../attachments/postImageSize';
import { authSource } from '../authSource';
import { RemoveButton } from './RemoveButton';

type Props = {
  attachment: PickedAttachment;
  /**
   * The default applies only when this is undefined. The width is always the full tile, so the
   * ratio sets the height.
   */
  aspectRatio?: number;
  /**
   * Hides the button only. `onRemoveAttachment` is still required.
   */
  hideRemoveAttachment?: boolean;
  onRemoveAttachment: () => void;
  /** Whether a video waits for the user to start it. */
  paused?: boolean;
};

/** The preview of a picked image or video. */
export function SelectedImageTile({
  attachment,
  aspectRatio = postAspectRatio,
  hideRemoveAttachment,
  onRemoveAttachment,
  paused = false,
}: Props) {
  const { formatMessage } = useIntl();
  return (
    <View
      role="group"
      accessibilityLabel={formatMessage({ id: 'T7w3zq', defaultMessage: 'Selected image' })}
      style={styles.tile}
    >
      <LoadingAttachment
        key={attachment.url}
        attachmentType={attachment.type}
        source={authSource(attachment.url)}
        // A local video has no thumbnail yet, so the player shows its first frame.
        videoThumbnail={{ showThumbnail: false }}
        controls
        paused={paused}
        style={{ width: '100%', aspectRatio }}
      />
      {!hideRemoveAttachment && (
        <RemoveButton
          label={formatMessage({ id: '7vM5rK', defaultMessage: 'Remove image' })}
          onPress={onRemoveAttachment}
          style={styles.remove}
        />
      )}
    </View>
  );
}

/**
 * Clipping is what rounds the corners of the media, and the tile is also the frame in which the
 * remove button is positioned.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: borderRadius.lg, overflow: 'hidden' },
  remove: { position: 'absolute', top: spacing._3, end: spacing._3 },
});
