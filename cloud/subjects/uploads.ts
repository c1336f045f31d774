/*
 * Hands out upload URLs and receives the files sent to them. offerUpload stores an offer with the
 * owner, the file type and perhaps a circle; receive finds it again by the id in the path, and its
 * file type decides the HTTP method and how the body is read. The file is then kept under the id
 * promised in the offer, so the permanent URL is known before the upload.
 */
import { randomUUID } from 'node:crypto';
import type { FileType } from '@/graphql/schemaTypes.generated';
import type { Context } from '../graphql';
import { badRequest, type Call, open, Refusal, type Route } from '../routes';
import { filePath, keepFile, urlOf } from './files';
import { membership } from './membership';

/** The upload URL needs no sign-in, so its id is a secret and differs from the file's, which everybody can see. */
export function offerUpload({ cloud, person }: Context, fileType: FileType, circleId?: string) {
  const { id, fileId } = cloud.store.uploadUrls.put({
    id: randomUUID(),
    userId: person.id,
    fileId: randomUUID(),
    fileType,
    circleId,
  });
  const [permanentUrl, uploadUrl] = [filePath(fileId), `/files/upload/${id}`].map((path) => urlOf(cloud, path));
  return { id: fileId, fileLocation: { permanentUrl, uploadUrl } };
}

type Upload = { type: string; bytes: Buffer };

/**
 * Drops parameters and evens out the case: "Image/PNG; charset=x" becomes "image/png", and a
 * missing header an empty string.
 */
const mimeType = (contentType = '') => contentType.replace(/;.*/, '').trim().toLowerCase();

/** Reads the field "file" of a multipart form. */
function formFile({ headers, bytes }: Call): Upload {
  const boundary = /boundary="?([^";]+)/.exec(headers['content-type'] ?? '')?.[1];
  const field = bytes.indexOf('; name="file"');
  // The headers of a part end with an empty line; adding its four bytes gives the first byte of
  // the content.
  const start = bytes.indexOf('\r\n\r\n', field) + 4;
  // The line break before the boundary belongs to the boundary, so it is not part of the file.
  const end = bytes.indexOf(`\r\n--${boundary}`, start);
  if (!boundary || field < 0 || end < 0) throw badRequest('The form has no field "file"');
  // Searches just the headers between the field name and the content, so text inside the file
  // cannot be taken for its type.
  const type = /^content-type:(.*)$/im.exec(bytes.subarray(field, start).toString())?.[1];
  return { type: mimeType(type), bytes: bytes.subarray(start, end) };
}

/**
 * Pictures are stored as JPEG whatever type the offer or the request names.
 */
const picture = { method: 'PUT', read: ({ bytes }: Call): Upload => ({ type: 'image/jpeg', bytes }) };
const video = { method: 'POST', read: formFile };
const document = {
  method: 'POST',
  read: ({ headers, bytes }: Call): Upload => ({ type: mimeType(headers['content-type']), bytes }),
};

const protocols: Record<FileType, typeof picture> = {
  PNG: picture,
  JPG: picture,
  JPEG: picture,
  GIF: picture,
  MP4: video,
  MOV: video,
  PDF: document,
};

function receive(call: Call) {
  const { cloud } = call;
  const offer = cloud.store.uploadUrls.get(call.params.id);
  if (!offer || protocols[offer.fileType].method !== call.method) throw new Refusal(403, 'Forbidden');
  // Checked when the file arrives, because the person can have lost the admin role since the
  // offer.
  if (offer.circleId && !membership(cloud, offer.circleId, offer.userId)?.isAdmin) throw new Refusal(403, 'Forbidden');
  const { type, bytes } = protocols[offer.fileType].read(call);
  // The offer is removed after the body was read, so a malformed form leaves the URL usable, while
  // a successful upload ends it.
  cloud.store.uploadUrls.remove(offer.id);
  const path = keepFile(cloud, offer.userId, type, bytes, offer.fileId);
  const circle = cloud.store.circles.get(offer.circleId);
  // The circle keeps the path without the origin; the reply has the full URL.
  if (circle) cloud.store.circles.put({ ...circle, image: path });
  return { url: urlOf(cloud, path) };
}

export const routes: Route[] = [open('PUT /files/upload/:id', receive), open('POST /files/upload/:id', receive)];
