/*
 * Exports samples of a paged list in its different states. Most of them pass a fixed `Paged` value
 * with empty actions, so they stay in the state they show. `FiftyDays` instead runs the real
 * `usePaging` on a simulated query, so scrolling and refreshing work there.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body } from '@/common/theme';
import { ConnectionError } from '@/core/errors';
import { ListItemBasic } from './ListItemBasic';
import { PagedList } from './PagedList';
import { ListDivider } from './separators';
import { type NextPage, type Paged, usePaging } from './usePaging';

const days = (count: number) => Array.from({ length: count }, (_, index) => `Day ${index + 1}`);
const actions = { fetchNextPage() {}, refetch() {} };
const ready = (count: number, nextPage: NextPage): Paged<string> => ({
  kind: 'ready',
  items: days(count),
  nextPage,
  isRefreshing: false,
  ...actions,
});

const Days = (props: Pick<ComponentProps<typeof PagedList<string>>, 'list' | 'inverted'>) => (
  <View style={styles.frame}>
    <PagedList
      {...props}
      tabIndex={0}
      keyExtractor={(day) => day}
      renderItem={({ item }) => <ListItemBasic title={item} />}
      ItemSeparatorComponent={ListDivider}
      empty={<Body style={styles.empty}>No days yet</Body>}
    />
  </View>
);

function FiftyDays({ inverted }: { inverted?: boolean }) {
  // The rows, the cursor and `hasNextPage` all derive from this count. At 10 the cursor is '10'
  // and a further page makes it 20; at 50 `hasNextPage` turns false and paging ends.
  const [count, setCount] = useState(10);
  // The count is set before the promise resolves. Paging then finds that the cursor has moved and
  // doesn't take the page for the last one.
  const respondWith = (next: number) => new Promise((resolve) => setTimeout(resolve, 800)).then(() => setCount(next));
  const list = usePaging(
    { loading: false, refetch: () => respondWith(10), fetchMore: () => respondWith(count + 10) },
    { items: days(count), pageInfo: { endCursor: String(count), hasNextPage: count < 50 } },
  );
  return <Days list={list} inverted={inverted} />;
}

/**
 * The fixed height gives the list a viewport of its own to scroll in.
 */
const styles = StyleSheet.create({ frame: { height: 260 }, empty: { margin: 'auto' } });

export default {
  'scroll for more, pull to refresh': <FiftyDays />,
  loading: <Days list={{ kind: 'loading', ...actions }} />,
  empty: <Days list={ready(0, 'none')} />,
  failed: <Days list={{ kind: 'failed', error: new ConnectionError(), retry() {}, ...actions }} />,
  'loading the next page': <Days list={ready(2, 'loading')} />,
  'the next page failed': <Days list={ready(2, 'failed')} />,
  inverted: <FiftyDays inverted />,
};
