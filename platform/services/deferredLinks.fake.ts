/*
 * Lets a test deliver invitation events directly, without parsing a link.
 */
import { createListeners } from '@/platform/listeners';
import type { InvitationLinkEvent } from './deferredLinks';

const { subscribe, notify } = createListeners<[InvitationLinkEvent]>();

export const onInvitationLink = subscribe;
export const receiveInvitationLink = notify;

export const createLink = async (params: Record<string, string>) => ({
  url: `https://link.test/?${new URLSearchParams(params)}`,
});
