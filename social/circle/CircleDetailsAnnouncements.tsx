/*
 * Feeds the announcements of a circle into the shared `PostFeed`. The query result is narrowed to
 * active posts, while the query itself is passed along so that the feed can drive loading, paging
 * and refetching.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { firstPageWhileLoading } from '@/common/lists';
import { useIntl } from '@/common/social-ui/intl';
import { EmptyPostList } from '../post/list/EmptyPostList';
import { announcements, feedOptions } from '../queries/postLists';
import { type FeedProps, PostFeed } from './PostFeed';

export function CircleDetailsAnnouncements(props: FeedProps) {
  const { formatMessage } = useIntl();
  const query = announcements.useQuery(props.circleId, feedOptions);
  // A subscription circle gives no list here, so the feed receives zero posts and no page info.
  // Otherwise the previous result stands in while `data` is undefined, which keeps rows on screen.
  const list = props.isSubscriptionCircle ? undefined : (query.data ?? query.previousData)?.postsV2;
  // The server leaves out deleted posts, but a post can also be deleted while it is in the cached list.
  const { networkStatus } = query;
  // The empty fallback is made inside the memo. As a dependency, a new `[]` would differ on each
  // render and defeat the memo.
  const posts = useMemo(
    () =>
      firstPageWhileLoading(list?.edges ?? [], networkStatus)
        .map(({ node }) => node)
        .filter((post) => post.__typename === 'ActivePost'),
    [list?.edges, networkStatus],
  );

  return (
    <PostFeed
      {...props}
      isAnnouncement
      query={query}
      posts={posts}
      pageInfo={list?.pageInfo}
      screenName="Circle Announcements"
      testID="circle-annoucements-list"
      emptyTestID="empty-announcements-state-component"
      empty={
        <EmptyPostList
          title={formatMessage({ id: '4fgGcW', defaultMessage: 'No announcements yet.' })}
          subtitle={formatMessage({
            id: '5xsMY8',
            defaultMessage: 'Once the Circle owner posts an announcement it will show up here.',
          })}
          subtitleStyle={styles.subtitle}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ subtitle: { maxWidth: 256 } });
