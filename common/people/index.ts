export { useNumberFormatter } from '@/common/helpers/formatters';
export { LoadingFastImage } from './LoadingFastImage';
export {
  getRangeForOvraPoints,
  OvraPointsRenderer,
  type OvraPointsResult,
  useOvraPointsHistory,
  useTodayOvraPoints,
} from './ovraPoints';
export * from './parseOvraPoints';
export { ShadowCard } from './ShadowCard';
export {
  AvatarImageLocation,
  type AvatarUser,
  getAvatarOvraPointsAdjustment,
  imageWrapperStyles,
  UserAvatar,
} from './UserAvatar';
