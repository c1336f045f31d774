/*
 * Shows a post's document and, when it is pressed, offers what can be done with it. The press is
 * tracked, then showDocumentOptions receives the document together with two callbacks, one that
 * routes to the document view and one that downloads. A separate notice takes the place of content
 * that this app version can't show.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { StyleSheet, Text, View } from 'react-native';
import { useSocialRouter } from '@/circles';
import { type AttachmentV2, PostAttachments } from '@/common/social-ui';
import { AppColors } from '@/common/theme';
import { borderRadius, colors, fontSize, spacing } from '@/common/theme/socialTokens';
import { Analytics, Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { downloadDocument, showDocumentOptions, useDocumentDownloadToasts } from '../../attachments/documents';
import { authSource } from '../../authSource';

export function PostDocument({ document }: { document: AttachmentV2 }) {
  const { routeToDocumentView } = useSocialRouter();
  const { createDownloadingToast, removeDownloadingToast } = useDocumentDownloadToasts();

  // The toast is raised before the download starts and taken down after the await, so it stays
  // visible for as long as the download runs.
  async function download(filename: string, url: string) {
    createDownloadingToast();
    await downloadDocument({ url, filename });
    removeDownloadingToast();
  }
  function open() {
    void Analytics.track(Events.circle.social.documentPress);
    // The two callbacks take their arguments in opposite order: the viewing one gets the URL
    // first, the downloading one the file name. Both are strings, so the compiler wouldn't notice
    // a swap.
    void showDocumentOptions(
      document,
      (documentURL, fileName) => routeToDocumentView({ documentURL, fileName }),
      download,
    );
  }

  return (
    <View style={styles.document}>
      <PostAttachments
        attachments={[document]}
        authSource={authSource}
        openAttachment={open}
        DocumentIcon={<FileText size={25} color={colors.primary} />}
      />
    </View>
  );
}

/**
 * Reuses the document's vertical margin, so it keeps the same distance from its neighbours as a
 * real document.
 */
export const UnavailableAttachment = () => (
  <View style={[styles.document, styles.notice]}>
    <Text style={styles.text}>
      {t('unavailable-attachment', {
        defaultValue: 'Please update the app to the latest version in order to view this content.',
      })}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  document: { marginVertical: spacing._2 },
  notice: {
    marginHorizontal: spacing._3,
    padding: spacing._3,
    borderWidth: 1,
    borderColor: colors.separator,
    borderRadius: borderRadius.xl,
    backgroundColor: AppColors.backgroundLightGray,
  },
  text: { fontSize: fontSize.med, color: colors.text1, opacity: 0.5 },
});
