import { AttachmentType, isAttachment } from '@/common/social-ui';
import type { Post } from '../queries/postTypes';

/** What a post shows: its events, and the first of its other attachments as either `media` or `document`. */
export function splitAttachments(post: Post) {
  if (post.__typename === 'DeletedPost' || post.author?.isBlocked) return { events: [] };
  const nodes = post.attachmentsV2?.edges.map(({ node }) => node) ?? [];
  const events = nodes.filter(({ type }) => type === AttachmentType.EVENT);
  const first = nodes.length > 0 ? nodes.find(({ type }) => type !== AttachmentType.EVENT) : post.attachments?.[0];
  return first && !isAttachment(first) && first.type === AttachmentType.PDF
    ? { events, document: first }
    : { events, media: first };
}
