export { LoadingFastImage } from './LoadingFastImage';
export { getRangeForOvraPoints, OvraPointsRenderer, useOvraPointsHistory, useTodayOvraPoints } from './ovraPoints';
export * from './parseOvraPoints';
export { ShadowCard } from './ShadowCard';
export { AvatarImageLocation, getAvatarOvraPointsAdjustment, imageWrapperStyles, UserAvatar } from './UserAvatar';
