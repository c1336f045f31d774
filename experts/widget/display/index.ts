export { Avatar, AvatarImage, AvatarStack } from './Avatar';
export { createIds } from './createIds';
export {
  type ExpertBioProps,
  getExpertBioData,
  getExpertFromWidgetData,
  getExpertImage,
  scheduleBioText,
} from './expertBioData';
export { FreeCallText, useFreeCallStyles } from './FreeCallText';
export { AvatarIcon, Close, type IconProps, Phone, Schedule, Tovrik, Video } from './icons';
export { ListItem } from './ListItem';
export { CommunicationMethodsStatus, MiniBio } from './MiniBio';
export { FiveStarRating, HEADER_SEPARATOR, Ratings, Review, roundToNearest50Percent, Star } from './ratings';
export { Skeleton } from './Skeleton';
export { defaultWidgetContext, type NativePreCallData, type Purchase, WidgetContext } from './WidgetContext';
