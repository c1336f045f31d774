import type { ReactNode } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { borderRadius, colors, spacing } from '@/common/theme/socialTokens';
import { AttachmentStatus, AttachmentType } from '@/graphql/schemaTypes.generated';
import { Touchable } from '@/platform/views/touchable';
import { KitIcon } from '../KitIcon';
import { t } from '../texts';
import type { LoadingVideoProps } from '../video/LoadingVideo';
import {
  type Attachment,
  type AttachmentV2,
  type AuthSource,
  isAttachment,
  type OpenAttachment,
} from './attachmentTypes';
import { LoadingAttachment } from './LoadingAttachment';

interface Props extends Pick<LoadingVideoProps, 'videoThumbnail' | 'paused'> {
  attachments?: readonly (Attachment | AttachmentV2)[] | null;
  authSource: AuthSource;
  openAttachment: OpenAttachment;
  /** On web, shows a separate button that opens the attachment. */
  showIcon?: boolean;
  DocumentIcon?: ReactNode;
}

function resolve(attachment: Attachment | AttachmentV2, authSource: AuthSource) {
  if (isAttachment(attachment)) return { type: AttachmentType.IMAGE, source: authSource(attachment) };
  const { type, url, thumbnails, fileName, status } = attachment;
  return { type, source: authSource(url), thumbnailSource: authSource(thumbnails?.[0]), fileName, status };
}

/** The first attachment of a post or message, with the state of its upload. */
export function PostAttachments({ attachments, authSource, openAttachment, showIcon = false, ...props }: Props) {
  const attachment = attachments?.[0];
  if (!attachment) return null;
  const { type, status, fileName, ...sources } = resolve(attachment, authSource);
  const isVideo = type === AttachmentType.VIDEO;
  const isDocument = type === AttachmentType.PDF;
  if (!isVideo && !isDocument && type !== AttachmentType.IMAGE) return null;

  const isUploading = status === AttachmentStatus.UPLOADING;
  const isDisabled = isUploading || status === AttachmentStatus.ERROR;
  const opening = {
    accessibilityRole: 'image',
    accessibilityLabel: t('openAttachmentId', { defaultValue: 'Open attachment' }),
    onPress: () => openAttachment(attachment, 0),
  } as const;

  return (
    <View>
      <Touchable
        {...opening}
        // A video has its own controls, which an accessible parent would hide from screen readers.
        {...(isVideo && {
          accessibilityRole: undefined,
          accessibilityLabel: undefined,
          accessible: false,
          focusable: false,
        })}
        testID={isDisabled ? 'disabled-attachment' : 'enabled-attachment'}
        activeOpacity={isVideo ? 1 : 0.2}
        disabled={isDisabled}
      >
        <LoadingAttachment
          {...props}
          {...sources}
          attachmentType={type}
          fileName={fileName}
          controls
          style={styles.picture}
          containerStyle={isDocument && styles.document}
          fileNameStyle={isDisabled && styles.disabledName}
        />
      </Touchable>
      {showIcon && Platform.OS === 'web' && (
        <Touchable {...opening} disabled={isDisabled} style={styles.maximise}>
          <KitIcon name="Maximize" size={16} color="auto" />
        </Touchable>
      )}
      {isUploading && (
        <ActivityIndicator
          testID="uploading-activity-indicator"
          accessibilityLabel={t('Uploading')}
          size={26}
          color={colors.primary}
          style={styles.uploading}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1.5 },
  document: {
    marginHorizontal: 15,
    minHeight: 45,
    paddingHorizontal: spacing._3,
    paddingVertical: spacing._2,
    borderWidth: 1,
    borderColor: '#D8D8D8',
    borderRadius: borderRadius.xl,
  },
  disabledName: { opacity: 0.5 },
  maximise: {
    position: 'absolute',
    top: 5,
    end: 5,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroungIcon,
  },
  uploading: { position: 'absolute', end: 14, bottom: 10 },
});
