import type { AttachmentStatus, AttachmentType } from '@/graphql/schemaTypes.generated';

export { AttachmentStatus, AttachmentType } from '@/graphql/schemaTypes.generated';

/** The first version of an attachment is nothing but a picture's address. */
export type Attachment = string;

export type AttachmentV2 = {
  id: string;
  type?: AttachmentType | null;
  /** Which service keeps it. */
  subType?: string | null;
  url?: string | null;
  thumbnails?: readonly (string | null)[] | null;
  fileName?: string | null;
  status?: AttachmentStatus | null;
  externalId?: string | null;
  parentId?: string | null;
  parentType?: string | null;
  rootParentId?: string | null;
  account?: string | null;
  authorId?: string | null;
  originalUrl?: string | null;
};

export type OpenAttachment = (attachment: Attachment | AttachmentV2, index: number) => void;

export type AuthorizedSource = {
  uri: string;
  headers?: Record<string, string>;
};

/** Adds what a protected file asks for; gives nothing for a missing address. */
export type AuthSource = (address?: string | null) => AuthorizedSource | undefined;

export const isAttachment = (attachment: unknown): attachment is Attachment => typeof attachment === 'string';

export const isAttachmentV2 = (attachment: unknown): attachment is AttachmentV2 =>
  typeof attachment === 'object' && attachment !== null && 'url' in attachment && typeof attachment.url === 'string';
