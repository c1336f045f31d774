import { Subject } from 'rxjs';

// In a file of its own because the app subscribes at the start, which must not load the rest of the invitations.
const accepted = new Subject<void>();

/** Emits when the user has joined an organisation, which can change their installed tiles. */
export const organizationInviteAccepted$ = accepted.asObservable();

export const announceOrganizationInviteAccepted = () => accepted.next();
