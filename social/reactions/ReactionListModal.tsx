/*
 * Loads the users behind one reaction page by page and lists them in a bottom sheet that starts
 * partly hidden. The query result is reduced to rows with an author, which `usePaging` combines
 * with the page info for `PagedList`. The scroll offset decides whether the sheet is raised, and
 * the estimated length of the list decides its bottom padding.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { socialVariables } from '@/circles';
import { useStableCallback } from '@/common/helpers';
import { PagedList, usePaging } from '@/common/lists';
import { BottomSheet } from '@/common/sheets';
import { colors, fontWeight, type ReactionTotal, spacing } from '@/common/social-ui';
import { useIntl } from '@/common/social-ui/intl';
import { fontSize } from '@/common/theme/socialTokens';
import { reloadOnOpen } from '@/graphql/client';
import { useReactionListQuery } from '../queries/reactions.generated';
import { ReactionImage } from './ReactionImage';
import { ReactionListItem, reactionRowHeight } from './ReactionListItem';

type Props = {
  postId: string;
  selectedReaction: ReactionTotal;
  onClose: () => void;
};

/** Scrolling further than this raises the sheet to its full height. */
const expandingOffset = 150;

/** Who reacted to a post with one emoji. */
export function ReactionListModal({ postId, selectedReaction, onClose }: Props) {
  const { formatMessage, formatNumber } = useIntl();
  // `type` is part of the variables, so each emoji of a post has a result of its own.
  const query = useReactionListQuery({
    ...reloadOnOpen(),
    variables: { postId, type: selectedReaction.type, ...socialVariables() },
  });
  const { edges, pageInfo } = query.data?.reactions ?? {};
  // Reactions without an author are dropped, so there can be fewer rows than the count in the
  // header. `items` stays undefined until there is data, and keeps its identity until `edges`
  // changes.
  const items = useMemo(() => edges?.flatMap(({ node: { id, author } }) => (author ? [{ id, author }] : [])), [edges]);
  const list = usePaging(query, { items, pageInfo });
  const close = useStableCallback(onClose);

  // Follows the scroll offset both ways: scrolling back to 150 or less lowers the sheet again.
  const [isExpanded, setExpanded] = useState(false);
  // In a window 844 high, the sheet is about 721 high, of which about 216 is hidden at first,
  // leaving 505 in view. Raising it only sets the hidden part to 0; the height itself stays.
  const height = useWindowDimensions().height / 1.17;
  // With those numbers the rows must exceed 871 for the small padding: 16 rows of 56 make 896 and
  // do, 15 make 840 and get the hidden height as padding. Loading another page can therefore
  // change the padding.
  const hiddenHeight = 0.3 * height;
  // A list that is too short to raise the sheet needs padding to scroll its last rows out of the hidden part.
  const canExpand = (items?.length ?? 0) * reactionRowHeight > height + expandingOffset;
  const label = formatMessage({ id: 'PBZaow', defaultMessage: 'List of users who reacted' });

  return (
    <BottomSheet
      accessibilityLabel={label}
      onClose={onClose}
      hiddenHeight={isExpanded ? 0 : hiddenHeight}
      style={{ height }}
      header={
        <View role="group" accessibilityLabel={label} style={styles.header}>
          <ReactionImage reaction={selectedReaction} width={40} height={40} textStyle={styles.emoji} />
          <Text style={styles.count}>{formatNumber(selectedReaction.count ?? 0)}</Text>
        </View>
      }
    >
      <PagedList
        list={list}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ReactionListItem author={item.author} onCloseModal={close} />}
        empty={null}
        refreshControl={undefined}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setExpanded(nativeEvent.contentOffset.y > expandingOffset)}
        contentContainerStyle={{ paddingBottom: canExpand ? 50 : hiddenHeight }}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing._2,
    paddingBottom: spacing._2,
    borderBottomWidth: 1,
    borderBottomColor: colors.highlight,
  },
  emoji: { fontSize: 40, color: colors.text1 },
  count: { fontSize: fontSize.xl, fontWeight: fontWeight.semibold, color: colors.text1 },
});
