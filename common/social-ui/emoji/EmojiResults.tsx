/*
 * Shows the emoji that match a query in a wrapping grid that grows by pages of 70. Matches pass
 * the caller's filter before they are cut to the current limit, and the caller also draws the
 * cells.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fontSize } from '@/common/theme/socialTokens';
import { t } from '../texts';
import type { EmojiRow } from './emojiRows';
import { emojiSearchIndex } from './emojiSearchIndex';

const pageSize = 70;

type Props = {
  query: string;
  isOffered: (row: EmojiRow) => boolean;
  renderCell: (row: EmojiRow) => ReactNode;
};

/** All cells share one parent, so a cell that stays in the results doesn't re-render when it moves. */
export function EmojiResults({ query, isOffered, renderCell }: Props) {
  // Survives a change of query. In the keyboard it starts over once the query is cleared, because
  // that unmounts the results.
  const [limit, setLimit] = useState(pageSize);
  const results = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search shows its best results first
  useLayoutEffect(() => {
    results.current?.scrollTo({ y: 0, animated: false });
  }, [query]);
  const found = emojiSearchIndex.search(query).filter(isOffered);
  if (found.length === 0) return <Text style={styles.nothing}>{t('No emoji found')}</Text>;
  return (
    <ScrollView
      ref={results}
      keyboardShouldPersistTaps="handled"
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        // Adds a page when less than one screen remains below the visible part: with a view 300
        // high and content of 1000, that is past an offset of 400. Several events before the next
        // render add only one page, since they read the same `limit`.
        if (contentOffset.y + 2 * layoutMeasurement.height > contentSize.height) setLimit(limit + pageSize);
      }}
      scrollEventThrottle={100}
    >
      <View style={styles.grid}>{found.slice(0, limit).map(renderCell)}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  nothing: { padding: 24, fontSize: fontSize.med, color: colors.text3, textAlign: 'center' },
});
