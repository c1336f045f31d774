/*
 * Shows a paged list as a sideways scroller with its cells stacked two to a column. The list's
 * `kind` decides what is drawn: a spinner, a failure view with a retry, or the scroller. Once the
 * list is ready, its items are cut into columns, and nearing the end of the scroller asks for the
 * next page. The footer then reports on that page, with a spinner while it loads and a retry
 * button when it failed.
 */
import { type ComponentType, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HorizontalList, type Paged } from '@/common/lists';
import { Spinner } from '@/common/loading';
import { LoadFailure, TryAgainButton } from '@/common/states';
import { AppColors, Margin } from '@/common/theme';
import type { CellProps } from './cells';
import { NoContent } from './NoContent';

type Props<Item> = {
  list: Paged<Item>;
  Cell: ComponentType<CellProps<Item>>;
  /** Must be stable, or every cell renders again with each page. */
  onPress?: (item: Item) => void;
  /** Without it, nothing is shown while the first page loads. */
  spinnerTestID?: string;
};

/** A paged list that scrolls sideways, in two rows. */
export function Carousel<Item extends { id: string }>({ list, Cell, onPress, spinnerTestID }: Props<Item>) {
  const items = list.kind === 'ready' ? list.items : undefined;
  // The empty array is made inside the memo, so that `items` stays a stable dependency. Both lines
  // come before the early returns because hooks must run in the same order on each render.
  const columns = useMemo(() => pairIntoColumns(items ?? []), [items]);

  if (list.kind === 'loading') return spinnerTestID && <Spinner testID={spinnerTestID} style={styles.placeholder} />;
  if (list.kind === 'failed') return <LoadFailure isPart color={AppColors.text.dark} onRetry={list.retry} />;
  // An empty page with more to come is not "no content": the scroller is still drawn, so that it
  // can ask for the next page.
  if (columns.length === 0 && list.nextPage === 'none') return <NoContent />;
  // Positions run down a column before moving right: the lower cell of the second column gets 2 *
  // 1 + 1 + 1 = 4.
  return (
    <HorizontalList
      style={styles.list}
      data={columns}
      renderItem={({ item: { values }, index: column }) => (
        <View>
          {values.map((item, row) => (
            <Cell key={item.id} item={item} position={2 * column + row + 1} onPress={onPress} />
          ))}
        </View>
      )}
      onEndReached={list.fetchNextPage}
      onEndReachedThreshold={0.1}
      contentContainerStyle={styles.columns}
      ListFooterComponentStyle={styles.centered}
      ListFooterComponent={
        list.nextPage === 'none' ? null : (
          <View style={styles.footer}>
            {list.nextPage === 'loading' && <Spinner />}
            {list.nextPage === 'failed' && <TryAgainButton onPress={list.fetchNextPage} />}
          </View>
        )
      }
    />
  );
}

/**
 * Even indexes start a column. Five items give `column:0` with two, `column:2` with two and
 * `column:4` with one. Since the key depends on the index alone, a sixth item fills the last
 * column without changing its key.
 */
function pairIntoColumns<Item>(items: readonly Item[]): { key: string; values: Item[] }[] {
  return items.flatMap((_, index) =>
    index % 2 ? [] : { key: `column:${index}`, values: items.slice(index, index + 2) },
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  placeholder: { height: 200 },
  columns: { paddingHorizontal: Margin.medium },
  centered: { justifyContent: 'center' },
  // A fixed width, because each change of the list's length fires `onEndReached` and would retry a failed page.
  footer: { width: 140, alignItems: 'center' },
});
