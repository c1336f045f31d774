import type { InvitationLinkEvent } from './deferredLinks';

const listeners = new Set<(event: InvitationLinkEvent) => void>();

export function onInvitationLink(listener: (event: InvitationLinkEvent) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const createLink = async (params: Record<string, string>) => ({
  url: `https://link.test/?${new URLSearchParams(params)}`,
});

export function receiveInvitationLink(event: InvitationLinkEvent) {
  for (const listener of listeners) listener(event);
}
