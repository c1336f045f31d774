import type { AttachmentV2 } from '@/common/social-ui';

/** The place of a post's group sessions. Their cards need the expert widget, which the app doesn't include yet. */
export const PostSessionAttachments = (_: { attachments: readonly AttachmentV2[] }) => null;
