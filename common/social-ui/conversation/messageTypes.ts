/*
 * Describes a message as a subset of a post plus an optional edit date and attachments, either of
 * which may also be null.
 */
import type { Attachment } from '../attachments/attachmentTypes';
import type { KitPost } from '../post/postTypes';

export interface MessagePost extends Pick<KitPost, 'id' | 'createdAt' | 'message' | 'author' | 'reactionTotals'> {
  lastModifiedAt?: string | null;
  attachments?: readonly Attachment[] | null;
}
