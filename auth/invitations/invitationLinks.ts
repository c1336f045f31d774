import { nativeAPIConfig } from '@/core/config';
import { errorClient } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { storage } from '@/platform/device/storage';
import { onInvitationLink } from '@/platform/services/deferredLinks';

const storageKey = 'invitationId';

type Receiver = (invitationId: string, evc: string) => void;
let receiver: Receiver | undefined;

/** Listens for invitation links for as long as the app runs. */
export function beginObservingInvites() {
  if (nativeAPIConfig.environment.includes('fed')) return;
  let lastClick = 0;
  onInvitationLink(({ error, params, clickTimestamp = 0, isClicked }) => {
    if (error) {
      console.warn(error);
      errorClient.notify(new Error(error));
      return;
    }
    // The service delivers a click more than once.
    if (!params?.invitationID || !isClicked || clickTimestamp <= lastClick) return;
    lastClick = clickTimestamp;
    const invitationId = String(params.invitationID);
    const evc = String(params.evc ?? '');
    if (receiver) receiver(invitationId, evc);
    else void setItemAsyncStorage(storageKey, `${invitationId}_${evc}`);
  });
}

/** Subscribes to invitations, starting with one that was stored while there was no subscriber. */
export function receiveInvitations(receive: Receiver) {
  receiver = receive;
  takeStoredInvitation()
    .then((stored) => (stored ? receive(...stored) : undefined))
    .catch(errorClient.notify);
  return () => {
    if (receiver === receive) receiver = undefined;
  };
}

async function takeStoredInvitation() {
  const stored = await storage.getItem(storageKey);
  if (!stored) return;
  await storage.removeItem(storageKey);
  const [invitationId = '', ...evc] = stored.split('_');
  return [invitationId, evc.join('_')] as const;
}
