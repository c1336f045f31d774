export { FastArc } from './FastArc';
export { getRangeForOvraPoints, OvraPointsRenderer, useOvraPointsHistory, useTodayOvraPoints } from './ovraPoints';
export * from './parseOvraPoints';
export { AvatarImageLocation, getAvatarOvraPointsAdjustment, imageWrapperStyles, UserAvatar } from './UserAvatar';
