/*
 * Turns the state of a dashboard row into its content: a retry panel, placeholders, an empty
 * message or the scrolling cards.
 */
import { StyleSheet, View } from 'react-native';
import { HorizontalList } from '@/common/lists';
import { LoadFailure } from '@/common/states';
import { AppColors, Padding } from '@/common/theme';
import { CircleHorizontalListItem } from './CircleHorizontalListItem';
import { EmptyCirclesRow } from './EmptyCirclesRow';
import type { CircleRow } from './useDashboardCircles';

type Props = { row: CircleRow; emptyMessage: string; recommended?: boolean };

export function HorizontalCircleList({ row, emptyMessage, recommended }: Props) {
  // Failed and loading rows have no `circles`, so both must be handled before the length is read.
  if (row.kind === 'failed') return <LoadFailure isPart color={AppColors.text.dark} onRetry={row.retry} />;
  if (row.kind === 'loading')
    return (
      <View style={[styles.items, styles.placeholders]}>
        {[1, 2, 3, 4].map((key) => (
          <CircleHorizontalListItem.Loading key={key} />
        ))}
      </View>
    );
  if (row.circles.length === 0) return <EmptyCirclesRow emptyMessage={emptyMessage} />;
  // The circle's ID is the key, so the row's circles must be distinct.
  return (
    <HorizontalList
      data={row.circles}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <CircleHorizontalListItem circle={item} recommended={recommended} />}
      contentContainerStyle={styles.items}
    />
  );
}

/**
 * Cards and placeholders share the side padding, so the content doesn't shift when the circles
 * arrive. Placeholders that don't fit are clipped.
 */
const styles = StyleSheet.create({
  items: { paddingHorizontal: Padding.half },
  placeholders: { flexDirection: 'row', overflow: 'hidden' },
});
