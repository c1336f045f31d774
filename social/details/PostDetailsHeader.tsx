/*
 * Builds the title of the details screen, which is either the fixed word for a comment or a
 * pressable line that names the author and circle of a post and opens that circle. The post comes
 * from the same query that `InteractionBar` uses, and nothing is shown until it is there.
 */
import { StyleSheet, Text } from 'react-native';
import { CircularCircleImage, CircularImageLocation, useSocialRouter } from '@/circles';
import { Touchable } from '@/common/buttons';
import { useIntl } from '@/common/social-ui/intl';
import { Body, textStyles } from '@/common/theme';
import { colors, fontSize } from '@/common/theme/socialTokens';
import { t } from '@/core/i18n';
import type { PostDetailsParams } from '../routes';
import { usePostDetailsHeaderPostQuery } from './postDetailsHeader.generated';
import { strong } from './strong';

/** The title of the post details screen. */
export function PostDetailsHeader({ postId, isComment }: Pick<PostDetailsParams, 'postId' | 'isComment'>) {
  const { formatMessage } = useIntl();
  const { routeToCircleDetails } = useSocialRouter();
  // The title of a comment needs no data, so the query is skipped. The hook itself must still run
  // before the early returns.
  const post = usePostDetailsHeaderPostQuery({ variables: { id: postId }, skip: isComment }).data?.post;

  if (isComment) {
    return (
      <Body role="heading" style={styles.comment}>
        {t('comment-title', { defaultValue: 'Comment' })}
      </Body>
    );
  }
  // Covers a post that is still loading, one that failed to load and one of another type.
  if (post?.__typename !== 'ActivePost') return null;

  const { author, circle } = post;
  const values = { userName: author?.profile?.displayName, circleName: circle?.name, strong };
  function openCircle() {
    // Without a circle the title can still be pressed, but goes nowhere.
    if (!circle) return;
    // Turns a null name into `undefined`, so the parameter counts as left out.
    routeToCircleDetails({ circleId: circle.id, circleName: circle.name ?? undefined });
  }

  return (
    <Touchable accessibilityRole="button" onPress={openCircle} style={styles.row}>
      {circle && <CircularCircleImage circle={circle} size={48} location={CircularImageLocation.CircleDashboard} />}
      <Text numberOfLines={3} style={styles.title}>
        {values.userName
          ? formatMessage(
              { id: 'CL+uXm', defaultMessage: "<strong>{userName}'s</strong> post in <strong>{circleName}</strong>" },
              values,
            )
          : formatMessage({ id: 'oZohYq', defaultMessage: 'Post in <strong>{circleName}</strong>' }, values)}
      </Text>
    </Touchable>
  );
}

/**
 * `flexShrink` and `minWidth` let a long title wrap beside the image instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  comment: { ...textStyles.bold, color: colors.neutral },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flexShrink: 1, minWidth: 0, fontSize: fontSize.med, color: colors.text2 },
});
