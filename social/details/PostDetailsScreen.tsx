/*
 * Feeds the route's post id to both the navigation header and the post body, so the two stay on
 * the same post.
 */
import { useLayoutEffect } from 'react';
import { getNavBarHeight } from '@/common/helpers';
import type { ScreenProps } from '@/common/navigation';
import { Margin } from '@/common/theme';
import type { PostDetailsParams } from '../routes';
import { PostDetails } from './PostDetails';
import { PostDetailsHeader } from './PostDetailsHeader';

export default function PostDetailsScreen({ navigation, route }: ScreenProps<PostDetailsParams>) {
  const { postId = '', isComment } = route.params ?? {};
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <PostDetailsHeader postId={postId} isComment={isComment} /> });
  }, [navigation, postId, isComment]);

  const headerHeight = getNavBarHeight() + (isComment ? 0 : Margin.standard);
  // The key remounts the details when the id changes, so no state carries over from one post to
  // the next.
  return <PostDetails key={postId} {...route.params} postId={postId} headerHeight={headerHeight} />;
}
