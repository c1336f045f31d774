import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/common/social-ui/intl';
import { spacing } from '@/common/theme/socialTokens';
import { SessionPostCard } from '../attachments/expertParts';
import { RemoveButton } from './RemoveButton';

/** The preview of a group session that an announcement is about. */
export function AttachedSession({ sessionId, onRemove }: { sessionId: string; onRemove?: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <View testID="create-post-session-attachment" style={styles.session}>
      <SessionPostCard key={sessionId} sessionId={sessionId} sourceScreen="Create Post" />
      {onRemove && (
        <RemoveButton
          testID="create-post-remove-session"
          label={formatMessage({ id: 'AxygZ4', defaultMessage: 'Remove session attachment' })}
          onPress={onRemove}
          style={styles.remove}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Keeps space for the remove button if the session no longer exists, because the card is empty then.
  session: { minHeight: spacing._10 },
  remove: { position: 'absolute', top: spacing._2, start: spacing._2 },
});
