import type { AttachmentType } from '@/graphql/schemaTypes.generated';

/** The service that stores an attachment. */
export const SUBTYPES = {
  Cloudflare: 'cloudflare',
  S3: 's3',
  TovrikSession: 'tovrik-group-session',
  FileStack: 'filestack',
} as const;

/** What a picker returns, and what a composer holds until the post is sent. */
export type PickedAttachment = {
  type: AttachmentType;
  /** A picked file's local URL, or the server's URL in a post that is being edited. An event has none. */
  url?: string;
  /** One of `SUBTYPES`. */
  subType?: string;
  fileName?: string;
  mimeType?: string;
  /** An event's group session. */
  tovrikSessionId?: string;
};

/** What the create-post screen submits. `externalId` is an event's group session. */
export type SubmittedAttachment = Omit<PickedAttachment, 'tovrikSessionId'> & { externalId?: string };

export function toAttachmentInput(attachment: PickedAttachment | undefined): SubmittedAttachment | undefined {
  if (!attachment) return undefined;
  const { tovrikSessionId, ...file } = attachment;
  return file.type === 'EVENT' ? { type: 'EVENT', externalId: tovrikSessionId, subType: SUBTYPES.TovrikSession } : file;
}
