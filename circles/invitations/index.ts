export { circleInviteLinks } from './circleInviteLinks';
export { getInviteLinkContent, InviteType } from './inviteLinkContent';
export { acceptInvite, rejectInvite, viewInvitedPublicCircle } from './respondToInvite';
export { getCircleInviteGeneratedLink, shareCircleInvite } from './shareCircleInvite';
