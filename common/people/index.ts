export { AvatarFastRing } from './AvatarFastRing';
export { isCustomMood, moodV2Display } from './moodV2Display';
export { OvraPointsRenderer, useOvraPointsHistory, useTodayOvraPoints } from './ovraPoints';
export * from './parseOvraPoints';
export { getRangeForOvraPoints, pointsOfDay } from './pointsOfDay';
export { AvatarImageLocation, getAvatarOvraPointsAdjustment, imageWrapperStyles, UserAvatar } from './UserAvatar';
