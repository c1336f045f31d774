/*
 * Stores one local file in two steps: a GraphQL mutation gives an upload URL, and the file is then
 * sent there. The file type decides the path. A photo or video is known afterwards by the id that
 * came with its URL, a document by a handle from the storage's response. A failed transfer or an
 * unusable answer ends in one general error, while an ended session keeps its own.
 */
import type { ApolloClient } from '@apollo/client';
import { APIConfig } from '@/core/config';
import { isSessionEnded } from '@/core/errors';
import { uploadLocalFile } from '@/core/rest';
import { isRecord } from '@/core/validation/untrustedData';
import type { FileType, ParentType } from '@/graphql/schemaTypes.generated';
import { lastSegment, type UploadRequest } from '@/platform/media/uploadRequest';
import { FileUploadUrlDocument, PrivatePostFileUploadUrlInputDocument } from './uploads.generated';

/** The circle, post or conversation that a file is for. */
export type UploadParent = { parentType?: ParentType; parentId?: string; userIds?: string[] };

export type Upload = UploadParent & { attachmentSource: string; fileName?: string; mimeType?: string };

export type UploadResult = {
  fileType: FileType;
  /** Empty if unknown. */
  permanentUrl: string;
  thumbnailUrl?: string;
  /** The id by which a post refers to the file. Empty if nothing was uploaded. */
  uploadUrlId: string;
};

const uploadFailure = (cause?: unknown) => new Error('Something went wrong with the file upload', { cause });

export const uploadAs = (client: ApolloClient, fileType: FileType, upload: Upload): Promise<UploadResult> =>
  fileType === 'PDF' ? uploadDocument(client, upload) : uploadMedia(client, fileType, upload);

async function uploadMedia(client: ApolloClient, fileType: FileType, upload: Upload) {
  const { id, uploadUrl, permanentUrl, thumbnailUrl } = await uploadLocation(client, fileType, upload);
  // Checked before the transfer: without an id, a post could not refer to the stored file.
  if (!id) throw uploadFailure();
  const file = { url: uploadUrl, source: upload.attachmentSource };
  await transfer(
    fileType === 'MP4' || fileType === 'MOV'
      ? { ...file, method: 'POST', body: { formField: 'file' } }
      : // The upload URL expects this content type for every image format.
        { ...file, method: 'PUT', body: { contentType: 'image/jpeg' } },
  );
  return { fileType, permanentUrl: permanentUrl ?? '', thumbnailUrl: thumbnailUrl ?? undefined, uploadUrlId: id };
}

async function uploadDocument(client: ApolloClient, upload: Upload): Promise<UploadResult> {
  // Without a storage configuration nothing is requested or sent. The result still resolves, and
  // its empty `uploadUrlId` tells the caller that no file was stored.
  const storage = APIConfig.filestackConfig;
  if (!storage) return { fileType: 'PDF', permanentUrl: '', uploadUrlId: '' };

  const { uploadUrl } = await uploadLocation(client, 'PDF', upload, upload.fileName);
  const response = await transfer({
    url: uploadUrl,
    method: 'POST',
    source: upload.attachmentSource,
    body: { contentType: upload.mimeType || 'application/pdf' },
  });
  // The id of the upload location is not used here, because a post refers to a document by its
  // handle.
  const handle = documentHandle(response);
  return { fileType: 'PDF', permanentUrl: `${storage.cdnUrl}preview/${handle}`, uploadUrlId: handle };
}

function documentHandle(response: string) {
  let stored: unknown;
  try {
    stored = JSON.parse(response);
  } catch (error) {
    throw uploadFailure(error);
  }
  // A response that is no record, has no string `url`, or has a `url` without a last segment
  // leaves `handle` falsy and fails like one that isn't JSON.
  const handle = isRecord(stored) && typeof stored.url === 'string' && lastSegment(stored.url);
  if (!handle) throw uploadFailure();
  return handle;
}

async function uploadLocation(client: ApolloClient, fileType: FileType, parent: UploadParent, filename?: string) {
  const payload = await requestLocation(client, fileType, parent, filename);
  const uploadUrl = payload?.fileLocation?.uploadUrl;
  // Callers can rely on a non-empty URL from here on. The id may still be missing, which matters
  // only to `uploadMedia`.
  if (!uploadUrl) throw uploadFailure();
  return { ...payload.fileLocation, id: payload.id, uploadUrl };
}

async function requestLocation(
  client: ApolloClient,
  fileType: FileType,
  { parentType, parentId, userIds }: UploadParent,
  filename?: string,
) {
  // An upload URL works once, so there is no point in caching it.
  const fetchPolicy = 'no-cache';
  // `userIds` selects this mutation, and even an empty list does. A PM_GROUP without the list
  // needs a `parentId` like any other parent. The file name is not sent on this path.
  if (parentType === 'PM_GROUP' && userIds) {
    const variables = { input: { fileType, userIds } };
    const { data } = await client.mutate({ mutation: PrivatePostFileUploadUrlInputDocument, variables, fetchPolicy });
    return data?.privatePostFileUploadUrl;
  }
  if (!parentId || !parentType) throw new Error('No fileUploadUrlsData produced');
  const variables = { input: { filename, fileType, parentId, parentType } };
  const { data } = await client.mutate({ mutation: FileUploadUrlDocument, variables, fetchPolicy });
  return data?.fileUploadUrl;
}

const transfer = (request: UploadRequest) =>
  uploadLocalFile(request).catch((failure: unknown) => {
    // An ended session passes through unwrapped so that callers can recognise it. Any other
    // failure becomes the `cause` of the general error.
    throw isSessionEnded(failure) ? failure : uploadFailure(failure);
  });
