import type { AttachmentStatus, AttachmentType } from '@/graphql/schemaTypes.generated';

export { AttachmentStatus, AttachmentType } from '@/graphql/schemaTypes.generated';

/** A version 1 attachment is just an image URL. */
export type Attachment = string;

export type AttachmentV2 = {
  id: string;
  type?: AttachmentType | null;
  /** The service that stores the file. */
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

/** Adds the auth headers that a protected file needs. Returns undefined without a URL. */
export type AuthSource = (url?: string | null) => AuthorizedSource | undefined;

export const isAttachment = (attachment: unknown): attachment is Attachment => typeof attachment === 'string';

export const isAttachmentV2 = (attachment: unknown): attachment is AttachmentV2 =>
  typeof attachment === 'object' && attachment !== null && 'url' in attachment && typeof attachment.url === 'string';
