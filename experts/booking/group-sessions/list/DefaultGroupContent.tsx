/*
 * Shows group sessions as a horizontal row of cards, or a skeleton while they load, or a hint when
 * there are none. A press on a card hands the session's id to openGroupSession, and a press on its
 * ratings does the same with the request to start at the reviews.
 */
import { View } from 'react-native';
import { HorizontalScroller } from '@/common/lists';
import { Skeleton } from '../../../widget/display';
import { useTranslation } from '../../../widget/text';
import { makeStyles, useTheme } from '../../../widget/theme';
import { Info } from '../../drawings';
import { EmptyState } from '../../schedule/EmptyState';
import { GroupSessionCard } from './GroupSessionCard';
import type { GroupSessionContentProps } from './StatefulGroupSessionList';

export function DefaultGroupContent({ loading, sessions, cardButtonText, openGroupSession }: GroupSessionContentProps) {
  // The hooks stay above the early returns, because React needs the same hooks in the same order
  // on each render.
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  // Loading is checked before the length: the list can be empty while it loads, and the user would
  // otherwise read that there are no sessions.
  if (loading) return <CardListSkeleton items={3} />;
  if (sessions.length === 0)
    return (
      <EmptyState
        text={t('noGroupSessions', { defaultValue: 'Check back later for more group sessions!' })}
        icon={Info}
        iconColor={palette.primary.main}
      />
    );
  return (
    <HorizontalScroller contentContainerStyle={styles.list}>
      {sessions.map((session) => (
        <GroupSessionCard
          key={session.id}
          session={session}
          buttonText={cardButtonText}
          onPress={() => openGroupSession(session.id)}
          onRatingsPress={() => openGroupSession(session.id, { openToReviews: true })}
          style={styles.card}
        />
      ))}
    </HorizontalScroller>
  );
}

function CardListSkeleton({ items }: { items: number }) {
  const styles = useStyles();
  return (
    <HorizontalScroller contentContainerStyle={styles.skeletons}>
      {Array.from({ length: items }, (_, index) => (
        <View key={index} style={styles.skeleton}>
          <Skeleton width={300} height={250} />
          {[1, 2, 3, 4].map((line) => (
            <Skeleton key={line} width={300} height={10} />
          ))}
        </View>
      ))}
    </HorizontalScroller>
  );
}

/**
 * A card is as wide as the blocks of the skeleton, 300, so the columns keep their width when the
 * sessions arrive.
 */
const useStyles = makeStyles(
  ({ spacing }) => ({
    list: {
      alignItems: 'stretch',
      justifyContent: 'center',
      gap: spacing(2),
      minHeight: 600,
      padding: spacing(2),
    },
    card: { width: 300 },
    skeletons: { gap: spacing(2), padding: spacing(2) },
    skeleton: { alignItems: 'center' },
  }),
  'DefaultGroupContent',
);
