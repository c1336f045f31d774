/*
 * Turns a post's first stored attachment back into what a composer holds. The older list of URLs
 * is read only when `attachmentsV2` has no first node.
 */
import { AttachmentType } from '@/graphql/schemaTypes.generated';
import type { PostActions_ActivePostFragment } from '../queries/posts.generated';
import { type PickedAttachment, SUBTYPES } from './pickedAttachment';

const subTypes = { IMAGE: SUBTYPES.S3, VIDEO: SUBTYPES.Cloudflare, PDF: SUBTYPES.FileStack };

/** A post's attachment in the form that the create-post screen shows. */
export function editableAttachment(
  post: Pick<PostActions_ActivePostFragment, 'attachments' | 'attachmentsV2'>,
): PickedAttachment | undefined {
  const node = post.attachmentsV2?.edges[0]?.node;
  if (!node) {
    const url = post.attachments?.[0];
    if (!url) return undefined;
    // An older attachment is a bare URL, so its text decides: one that contains `video` becomes a
    // VIDEO on Cloudflare, any other an IMAGE on S3.
    const type = url.includes('video') ? AttachmentType.VIDEO : AttachmentType.IMAGE;
    return { type, url, subType: subTypes[type] };
  }
  const { type, subType, url, fileName, externalId } = node;
  if (type === AttachmentType.EVENT)
    return subType === SUBTYPES.TovrikSession ? { type, tovrikSessionId: externalId ?? undefined } : undefined;
  // The subtype follows from the type, whatever the node has stored. A node without a type or URL
  // counts as no attachment.
  return type && url ? { type, url, fileName: fileName ?? undefined, subType: subTypes[type] } : undefined;
}
