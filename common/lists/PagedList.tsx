import { memo, type ReactElement, type ReactNode, type Ref, useState } from 'react';
import { type FlatList, type FlatListProps, type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { BrandColors } from '@/common/brand/BrandColors';
import { Spinner } from '@/common/loading/Spinner';
import { LoadFailure } from '@/common/states/LoadFailure';
import { RefreshControl } from '@/platform/views/refreshControl';
import { VerticalList } from '@/platform/views/verticalList';
import { useFillViewport } from './useFillViewport';
import type { Paged } from './usePaging';

type OwnProps<Item> = {
  list: Paged<Item>;
  /**
   * The row renders again only when one of its props changes, so pass it no inline callback: give all rows one function
   * from `useStableCallback`, and let the row call it with its item.
   */
  renderItem: (info: ListRenderItemInfo<Item>) => ReactElement;
  keyExtractor: (item: Item) => string;
  empty: ReactNode;
  /** Shown in place of the rows while the first page loads. */
  loading?: ReactNode;
  /** Shown after the rows while a further page loads. */
  loadingMore?: ReactNode;
  ref?: Ref<FlatList<Item>>;
};

type Props<Item> = OwnProps<Item> &
  Omit<
    FlatListProps<Item>,
    keyof OwnProps<Item> | 'data' | 'onEndReached' | 'ListEmptyComponent' | 'ListFooterComponent'
  >;

/** A `FlatList` for the result of `usePaging`. It stays mounted in every state, and so does its header. */
export function PagedList<Item>({
  list,
  renderItem,
  empty,
  loading = <Spinner style={styles.fill} />,
  loadingMore = <Spinner style={styles.fill} />,
  contentContainerStyle,
  ...props
}: Props<Item>) {
  const ready = list.kind === 'ready' ? list : undefined;
  const measure = useFillViewport(list);
  return (
    <VerticalList
      windowSize={7}
      onEndReachedThreshold={0.5}
      // An inverted list ends at the top, where pulling down loads the next page and shouldn't also refresh.
      refreshControl={
        props.inverted ? undefined : (
          <RefreshControl
            refreshing={ready?.isRefreshing ?? false}
            onRefresh={list.refetch}
            progressViewOffset={props.progressViewOffset}
          />
        )
      }
      {...props}
      data={ready?.items}
      renderItem={(info) => <MemoisedRow row={renderItem(info)} />}
      onEndReached={list.fetchNextPage}
      onLayout={(event) => {
        measure({ viewport: event.nativeEvent.layout[props.horizontal ? 'width' : 'height'] });
        props.onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        measure({ content: props.horizontal ? width : height });
        props.onContentSizeChange?.(width, height);
      }}
      contentContainerStyle={[!ready?.items.length && styles.fill, contentContainerStyle]}
      ListEmptyComponent={
        // An inverted list flips this element back through its `style` prop, so it has to be a view.
        <View style={styles.fill}>
          {list.kind === 'loading' && loading}
          {list.kind === 'failed' && <LoadFailure error={list.error} onRetry={list.retry} />}
          {ready?.nextPage === 'none' && empty}
        </View>
      }
      ListFooterComponent={
        ready?.nextPage === 'loading' ? (
          <Footer>{loadingMore}</Footer>
        ) : ready?.nextPage === 'failed' ? (
          <Footer>
            <LoadFailure isPart color={BrandColors.text.main} onRetry={list.fetchNextPage} />
          </Footer>
        ) : null
      }
    />
  );
}

/** `FlatList` calls `renderItem` for every mounted row at each step of scrolling. */
const MemoisedRow = memo(
  ({ row }: { row: ReactElement }) => row,
  ({ row: before }, { row }) => before.type === row.type && shallowEqual(before.props, row.props),
);

/** Never shrinks: each change of the list's height fires `onEndReached`, which would retry a failed page in a loop. */
function Footer({ children }: { children: ReactNode }) {
  const [minHeight, setMinHeight] = useState(144);
  return (
    <View
      style={{ minHeight }}
      onLayout={({ nativeEvent }) => setMinHeight(Math.max(minHeight, nativeEvent.layout.height))}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
