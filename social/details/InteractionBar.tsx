/*
 * Shows a bar above a comment that is opened on its own screen, with a sentence about the post it
 * belongs to and a button that opens that post. The post is queried by `parentId` only for its
 * author's name. The sentence doesn't depend on the result: without a name it shrinks to one bold
 * word, and the button works from the id alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSocialRouter } from '@/circles';
import { Button, ButtonColors } from '@/common/buttons';
import { LoadingText } from '@/common/loading';
import { useIntl } from '@/common/social-ui/intl';
import { borderRadius, colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import { usePostDetailsHeaderPostQuery } from './postDetailsHeader.generated';
import { strong } from './strong';

type Props = { parentId: string; hasReplies: boolean };

/** Says on whose post the shown comment was made, and links to that post. */
export function InteractionBar({ parentId, hasReplies }: Props) {
  const { formatMessage } = useIntl();
  const { routeToPostDetails } = useSocialRouter();
  const { data, loading } = usePostDetailsHeaderPostQuery({ variables: { id: parentId } });
  // Undefined while the post loads, and also if it isn't an `ActivePost` or its author has no
  // display name. All these cases get the short text.
  const userName = data?.post?.__typename === 'ActivePost' ? data.post.author?.profile?.displayName : undefined;
  // `hasReplies` isn't a count. `PostDetails` sets it if the screen was opened with a reply to
  // focus; otherwise the visit is taken to be about a reaction.
  const interactionsType = hasReplies
    ? formatMessage({ id: '3/onCd', defaultMessage: 'Replies' })
    : formatMessage({ id: 'XgWvGA', defaultMessage: 'Reactions' });

  return (
    <View style={styles.bar}>
      <View style={styles.message}>
        <LoadingText loading={loading} style={styles.text}>
          {userName
            ? formatMessage(
                {
                  id: 'k3iraW',
                  defaultMessage:
                    "<strong>{interactionsType}</strong> to your comment on <strong>{userName}'s post</strong>",
                },
                { interactionsType, userName, strong },
              )
            : strong(interactionsType)}
        </LoadingText>
      </View>
      <Button
        color={ButtonColors.white}
        onPress={() => routeToPostDetails({ postId: parentId })}
        styleOverrides={styles.button}
      >
        <Text style={styles.buttonText}>{formatMessage({ id: 'GMU6Nj', defaultMessage: 'View Post' })}</Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing._3,
    paddingHorizontal: spacing._4,
    paddingVertical: spacing._3,
    backgroundColor: colors.highlight,
  },
  message: { flex: 1 },
  text: { fontSize: fontSize.med, color: colors.text2 },
  button: { paddingHorizontal: spacing._3, paddingVertical: spacing._2, borderRadius: borderRadius.lg },
  buttonText: { fontSize: fontSize.sm, fontWeight: fontWeight.bold, color: colors.text1 },
});
