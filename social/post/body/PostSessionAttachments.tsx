/*
 * Renders a card for each attachment that has the group session subtype and an external id, and
 * leaves out the rest. That id is also the React key, so it should be unique within a post.
 */
import { StyleSheet, View } from 'react-native';
import { type AttachmentV2, spacing } from '@/common/social-ui';
import { SessionPostCard } from '../../attachments/expertParts';
import { SUBTYPES } from '../../attachments/pickedAttachment';

/** The group sessions that a post announces. */
export const PostSessionAttachments = ({ attachments }: { attachments: readonly AttachmentV2[] }) =>
  attachments.map(
    ({ subType, externalId }) =>
      subType === SUBTYPES.TovrikSession &&
      externalId && (
        <View key={externalId} style={styles.card}>
          <SessionPostCard sessionId={externalId} sourceScreen="Circle Post" />
        </View>
      ),
  );

const styles = StyleSheet.create({ card: { marginHorizontal: spacing._3, marginVertical: spacing._1 } });
