import type { PostDetails_CircleFragment, PostDetailsPostQuery } from './postDetails.generated';

/** A post with its comments and their replies. Both lists are stored newest first. */
export type Thread = NonNullable<PostDetailsPostQuery['post']>;
export type Comment = NonNullable<Thread['replies']>['edges'][number]['node'];
export type ThreadCircle = PostDetails_CircleFragment;
