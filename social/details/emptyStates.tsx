/*
 * Renders what stands in for content in a thread: a failure notice with a retry button when the
 * post can't be loaded, and a placeholder for a post without comments. Neither component keeps
 * state. The caller supplies the retry action and the two rights that choose the placeholder's
 * wording.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, Text, View } from 'react-native';
import { useIntl } from '@/common/social-ui/intl';
import { TryAgainButton } from '@/common/states';
import { AppColors } from '@/common/theme';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import { EmptyPostList } from '../post/list/EmptyPostList';

/**
 * The assertive live region lets a screen reader announce the failure as soon as it appears,
 * without waiting for the focus.
 */
export function PostLoadFailure({ onRetry }: { onRetry: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <View accessible role="alert" accessibilityLiveRegion="assertive" style={styles.failure}>
      <CircleAlert size={48} color={AppColors.disabledText} />
      <Text style={styles.title}>{formatMessage({ id: 'tjpqDY', defaultMessage: 'Oh No!' })}</Text>
      <Text style={styles.text}>
        {formatMessage({ id: 'BP287b', defaultMessage: 'Something went wrong loading this post.' })}
      </Text>
      <Text style={styles.text}>{formatMessage({ id: 'EjH+J3', defaultMessage: 'Please try again later.' })}</Text>
      <TryAgainButton onPress={onRetry} style={styles.button} />
    </View>
  );
}

type Props = {
  mayComment: boolean;
  /** The circle's setting. Admins may comment even when it is off. */
  membersMayComment: boolean;
};

export function NoComments({ mayComment, membersMayComment }: Props) {
  const { formatMessage } = useIntl();
  // A user who may comment although members may not, such as an admin, gets no subtitle. Otherwise
  // mayComment decides: true invites the first comment, false shows the refusal in the disabled
  // colour.
  const subtitle = mayComment
    ? formatMessage({ id: 'n7nqLs', defaultMessage: 'Be the first!' })
    : formatMessage({ id: 'JSefcM', defaultMessage: 'This Circle does not allow comments from members' });
  return (
    <EmptyPostList
      title={formatMessage({ id: 'ZTbdfB', defaultMessage: 'No comments yet.' })}
      subtitle={mayComment && !membersMayComment ? undefined : subtitle}
      subtitleStyle={mayComment ? undefined : styles.forbidden}
    />
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: spacing._1, padding: spacing._6 },
  title: { marginVertical: spacing._2, fontSize: fontSize.xl, fontWeight: fontWeight.bold, color: colors.text1 },
  text: { fontSize: fontSize.med, color: colors.text2, textAlign: 'center' },
  button: { marginTop: spacing._4 },
  forbidden: { color: colors.disabled },
});
