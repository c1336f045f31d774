/*
 * Turns the connection of a paged query into a scrolling list of circle rows. The edges are first
 * freed of duplicates, then combined with the query and the page info by `usePaging`, whose result
 * drives `PagedList`. The same placeholder rows serve the first load and the loading of a further
 * page, in different numbers.
 */
import { Fragment } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Divider, PagedList, type PagedQuery, usePaging } from '@/common/lists';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors } from '@/common/theme';
import type { CircleVerticalListItem_CircleFragment } from '../queries/circleLists.generated';
import { uniqueEdges } from '../queries/uniqueEdges';
import { CircleVerticalListItem } from './CircleVerticalListItem';
import { EmptyState, EmptyStateMode } from './EmptyState';

type Edge = {
  /**
   * `UserCirclesEdge` labels the row with "My Circles", and any other type name with "Featured
   * Circles".
   */
  __typename: string;
  node: CircleVerticalListItem_CircleFragment | null;
  /**
   * The row shows only the first of these. When the field is null, missing or empty, it gets no
   * passage and shows the whole description.
   */
  matchingDescriptionFragments?: readonly string[] | null;
};

type Props = {
  query: PagedQuery;
  /** The query's list of circles. */
  connection?: { edges: readonly Edge[]; pageInfo?: { endCursor: string | null; hasNextPage: boolean } } | null;
  recommended?: boolean;
};

const myCircles = { id: 'g49HaS', defaultMessage: 'My Circles' } as const;
const featuredCircles = { id: 'YbAtbq', defaultMessage: 'Featured Circles' } as const;

/** A vertical list of circles that loads further pages as it scrolls. */
export function CirclesListDetails({ query, connection, recommended }: Props) {
  const { formatMessage } = useIntl();
  // The rows are keyed by the circle's id, so a circle that came on two pages would give two rows
  // the same key. `uniqueEdges` prevents that and also drops edges without a node, which is why
  // `node` is used below without a null check. A missing connection becomes an empty list.
  const list = usePaging(query, { items: uniqueEdges(connection?.edges), pageInfo: connection?.pageInfo });
  return (
    <PagedList
      testID="circles-list"
      list={list}
      keyExtractor={({ node }) => node.id}
      renderItem={({ item }) => (
        <CircleVerticalListItem
          circle={item.node}
          passage={item.matchingDescriptionFragments?.[0]}
          section={formatMessage(item.__typename === 'UserCirclesEdge' ? myCircles : featuredCircles)}
          recommended={recommended}
        />
      )}
      ItemSeparatorComponent={Divider}
      empty={<EmptyState mode={EmptyStateMode.Circles} />}
      loading={<LoadingRows count={8} />}
      loadingMore={
        <>
          <Divider />
          <LoadingRows count={1} />
        </>
      }
      onEndReachedThreshold={0.15}
      keyboardShouldPersistTaps="handled"
      // Not in a browser, where a list also scrolls when its results get shorter. The search field would lose the
      // focus.
      keyboardDismissMode={Platform.select({ native: 'on-drag' })}
      style={styles.list}
    />
  );
}

/**
 * The rows form one accessible element, so that a screen reader meets a single progress bar
 * instead of many placeholders. Dividers go between rows only: 8 rows have 7, and a single row has
 * none, so `loadingMore` puts its own above it.
 */
function LoadingRows({ count }: { count: number }) {
  const { formatMessage } = useIntl();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={formatMessage({ id: 'cPVy07', defaultMessage: 'Public Circles List Spinner' })}
    >
      {[...Array(count).keys()].map((row) => (
        <Fragment key={row}>
          {row > 0 && <Divider />}
          <CircleVerticalListItem.Loading />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: AppColors.white } });
