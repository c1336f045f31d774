/*
 * Ties each query document to the function that builds its variables, so the code that reads a
 * list and the code that changes it can start from the same circle, post or user IDs. The circle
 * lists and the thread also mix in `socialVariables()`, while a conversation depends only on its
 * user IDs and a fixed order.
 */
import { socialVariables } from '@/circles';
import { reloadOnOpen } from '@/graphql/client';
import { DeletedStatus, ParentType, Priority } from '@/graphql/schemaTypes.generated';
import { cachedQuery } from '@/graphql/writes';
import { AnnouncementsPostV2Document, CircleDetailsDiscussionsPostsV2Document } from './feed.generated';
import { PostDetailsPostDocument } from './postDetails.generated';
import { PrivatePostsSharedUiDocument } from './privateMessages.generated';

/** All posts of a circle. */
export const discussions = cachedQuery(CircleDetailsDiscussionsPostsV2Document, (circleId: string) => ({
  ...socialVariables(),
  filter: { parentType: ParentType.CIRCLE, parentId: circleId },
}));

/**
 * Unlike `discussions`, the filter itself asks for posts that aren't deleted.
 */
export const announcements = cachedQuery(AnnouncementsPostV2Document, (circleId: string) => ({
  ...socialVariables(),
  includeOvraPoints: false,
  filter: {
    parentType: ParentType.CIRCLE,
    priority: Priority.ANNOUNCEMENT,
    parentId: circleId,
    deletedStatus: DeletedStatus.NOT_DELETED,
  },
}));

/**
 * The spread comes first so that the two settings below it win over any of the same name. With
 * `errorPolicy: 'all'`, Apollo hands over partial data along with the errors.
 */
export const feedOptions = {
  ...reloadOnOpen({ noBatch: true }),
  errorPolicy: 'all',
  notifyOnNetworkStatusChange: true,
} as const;

/** A post with its comments and their replies. */
export const thread = cachedQuery(PostDetailsPostDocument, (postId: string) => ({ id: postId, ...socialVariables() }));

/** The messages of two users, of whom the signed-in one comes first. */
export const conversation = cachedQuery(PrivatePostsSharedUiDocument, (userIds: string[]) => ({
  userIds,
  filter: { order: 'NEWEST' } as const,
}));
