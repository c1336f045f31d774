import { type RequestOwner, requestOwner } from '@/core/session';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { PickedAttachment } from '../attachments/pickedAttachment';

type Drafts = Map<string, { text: string; attachment?: PickedAttachment }>;

let drafts = new WeakMap<RequestOwner, Drafts>();
resetBeforeTest(() => {
  drafts = new WeakMap();
});

/** The signed-in user's posts that could not be sent. They last until the app closes. */
export function unsentDrafts() {
  const own: Drafts = drafts.get(requestOwner()) ?? new Map();
  drafts.set(requestOwner(), own);
  return own;
}
