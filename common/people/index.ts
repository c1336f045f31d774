export { AvatarFastRing } from './AvatarFastRing';
export { isCustomMood, moodV2Display } from './moodV2Display';
export { getRangeForOvraPoints, OvraPointsRenderer, useOvraPointsHistory, useTodayOvraPoints } from './ovraPoints';
export * from './parseOvraPoints';
export { AvatarImageLocation, getAvatarOvraPointsAdjustment, imageWrapperStyles, UserAvatar } from './UserAvatar';
