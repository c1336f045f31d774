export { circleInviteLinks } from './circleInviteLinks';
export { getInviteLinkContent, InviteType } from './inviteLinkContent';
export { acceptInvite, organizationInviteAccepted$, rejectInvite, viewInvitedPublicCircle } from './respondToInvite';
export { getCircleInviteGeneratedLink, shareCircleInvite } from './shareCircleInvite';
