import { useCallback } from 'react';
import type { AttachmentInput, AttachmentType } from '@/graphql/schemaTypes.generated';
import { uuidV4 } from '@/platform/device/crypto';
import type { Post_AttachmentV2Fragment } from '../queries/posts.generated';
import { SUBTYPES } from './pickedAttachment';
import type { Upload } from './uploadFile';
import { useUploadFile } from './useUploadFile';

export type AttachmentRequest = Partial<Upload> & {
  type?: AttachmentType;
  subType?: string;
  /** An event's group session. */
  externalId?: string;
};

export type CreatedAttachments = ReturnType<typeof created>;

/** It has every field that a post selects, or the cache would treat the optimistic post as incomplete. */
const BASE_OPTIMISTIC_ATTACHMENT: Post_AttachmentV2Fragment = {
  __typename: 'Attachment',
  account: '',
  authorId: '',
  parentId: '',
  parentType: 'POST',
  rootParentId: '',
  thumbnails: [],
  fileName: '',
  status: 'UPLOADING',
  externalId: '',
  id: '',
  subType: '',
  originalUrl: '',
  type: 'IMAGE',
  url: null,
};

function created(...list: { input: AttachmentInput; optimistic: Partial<Post_AttachmentV2Fragment> }[]) {
  // New posts have no version 1 attachments.
  const none: string[] = [];
  return {
    attachments: none,
    optimisticAttachments: none,
    attachmentsV2: list.map(({ input }) => input),
    optimisticAttachmentsV2: {
      __typename: 'AttachmentConnection' as const,
      edges: list.map(({ optimistic }) => ({
        __typename: 'AttachmentEdge' as const,
        node: { ...BASE_OPTIMISTIC_ATTACHMENT, ...optimistic },
      })),
      pageInfo: { __typename: 'PageInfo' as const, endCursor: '', hasNextPage: false },
    },
  };
}

/**
 * Uploads a post's file, if it has one, and returns the attachments for the create mutation and for its optimistic
 * response. If it rejects, the post must not be sent.
 */
export function useCreateAttachment() {
  const uploadFile = useUploadFile();

  return useCallback(
    async ({ type, subType, externalId, attachmentSource, ...upload }: AttachmentRequest) => {
      if (type === 'EVENT' && externalId) {
        const input = { type, externalId, subType: subType ?? SUBTYPES.TovrikSession };
        return created({ input, optimistic: { ...input, id: `${uuidV4()}-${externalId}` } });
      }
      if (!attachmentSource || !type || !subType) return created();

      const { uploadUrlId, thumbnailUrl } = await uploadFile({ ...upload, attachmentSource });
      const input = { externalId: uploadUrlId, fileName: upload.fileName, subType, type };
      const thumbnails = thumbnailUrl ? [thumbnailUrl] : [];
      return created({
        input,
        optimistic: { ...input, id: uploadUrlId, fileName: upload.fileName ?? '', thumbnails, url: attachmentSource },
      });
    },
    [uploadFile],
  );
}
