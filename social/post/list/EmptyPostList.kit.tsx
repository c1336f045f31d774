/*
 * Provides one named sample of the empty list, with a subtitle.
 */
import { EmptyPostList } from './EmptyPostList';

export default {
  'with a subtitle': <EmptyPostList title="No posts yet." subtitle="Be the first to write one." />,
};
