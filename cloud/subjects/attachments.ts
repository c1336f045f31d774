/*
 * Checks the attachments of a new post and later presents them with their scan status. No job runs
 * in between: `attach` stores the time at which the scan ends, and `statusOf` compares it with the
 * clock whenever the post is read.
 */
import { GraphQLError } from 'graphql';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import type { AttachmentInput } from '@/graphql/schemaTypes.generated';
import type { Cloud } from '../cloud';
import type { Context } from '../graphql';
import { whole } from '../paging';
import type { Attachment, Post } from '../rows';
import { checkLength } from '../textLength';
import { filePath, urlOf } from './files';
import { originalOf } from './postTypes';

/**
 * In milliseconds: a document posted at 12:00:00 is PROCESSING until 12:00:04.
 */
const scanDuration = 4000;

function readAttachment(
  { cloud, person }: Context,
  { type, subType, externalId, fileName }: AttachmentInput,
): Attachment {
  if (!type || !subType || !externalId) throw new GraphQLError('The attachment is incomplete');
  for (const text of [subType, externalId, fileName]) checkLength(text);
  // An event has no uploaded file, so it returns before the ownership check, which it would fail.
  if (type === 'EVENT') return { type, subType, externalId };
  // Somebody else's upload gets the same error as a missing one.
  if (cloud.store.files.get(externalId)?.userId !== person.id) throw new GraphQLError('There is no such upload');
  // The path is derived from the checked id and not taken from the input.
  return { type, subType, externalId, fileName: fileName ?? undefined, path: filePath(externalId) };
}

/** The fields that attachments add to a new post. */
export function attach(context: Context, inputs: AttachmentInput[]): Pick<Post, 'files' | 'scannedAt'> {
  if (inputs.length > 1) throw new GraphQLError('Only one attachment is possible');
  const files = inputs.map((input) => readAttachment(context, input));
  const hasDocument = files.some(({ type }) => type === 'PDF');
  // Without a PDF there is no scan time, and the post is READY at once.
  return { files, scannedAt: hasDocument ? new Date(Date.now() + scanDuration).toISOString() : undefined };
}

/** The stand-in's virus scanner rejects a document that has "virus" in its name. */
export function statusOf({ files = [], scannedAt }: Post) {
  if (!scannedAt) return 'READY';
  if (Date.now() < Date.parse(scannedAt)) return 'PROCESSING';
  return files.some(({ fileName = '' }) => /virus/i.test(fileName)) ? 'ERROR' : 'READY';
}

/**
 * A post directly in a circle has the circle as its parent; any other parent within a circle is a
 * post.
 */
function parentTypeOf({ circleId, parentId }: Post) {
  if (!circleId) return 'PM_GROUP';
  return parentId === circleId ? 'CIRCLE' : 'POST';
}

export const attachmentsOf = (cloud: Cloud, post: Post) =>
  whole(
    (post.files ?? []).map(({ path, poster, ...attachment }, index) => {
      // An event has no path and therefore no original URL. A PDF differs in `url`, which leads to
      // its preview.
      const originalUrl = path && urlOf(cloud, path);
      return {
        ...attachment,
        id: `${post.id}-attachment-${index}`,
        account: CONSUMER_ACCOUNT_ID,
        authorId: post.authorId,
        parentId: post.parentId,
        parentType: parentTypeOf(post),
        rootParentId: originalOf(cloud, post).parentId,
        status: statusOf(post),
        url: attachment.type === 'PDF' ? urlOf(cloud, `/files/preview/${attachment.externalId}`) : originalUrl,
        originalUrl,
        thumbnails: poster ? [urlOf(cloud, poster)] : [],
      };
    }),
  );
