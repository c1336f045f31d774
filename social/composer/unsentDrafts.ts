import { perUser } from '@/core/session';
import type { PickedAttachment } from '../attachments/pickedAttachment';

/** The signed-in user's posts that could not be sent. */
export const unsentDrafts = perUser(() => new Map<string, { text: string; attachment?: PickedAttachment }>());
