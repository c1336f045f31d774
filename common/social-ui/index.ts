export {
  borderRadius,
  borderWidth,
  colors,
  DEFAULT_BADGE_COLORS,
  fontFamily,
  fontWeight,
  spacing,
} from '@/common/theme/socialTokens';
export { Avatar, type SocialAvatarProps, setSocialAvatarComponent } from './Avatar';
export {
  type Attachment,
  AttachmentStatus,
  AttachmentType,
  type AttachmentV2,
  type AuthorizedSource,
  type AuthSource,
  isAttachment,
  isAttachmentV2,
  type OpenAttachment,
} from './attachments/attachmentTypes';
export { LoadingAttachment } from './attachments/LoadingAttachment';
export { LoadingDocument } from './attachments/LoadingDocument';
export { LoadingImage } from './attachments/LoadingImage';
export { PostAttachments } from './attachments/PostAttachments';
export { ChallengeEvent } from './contents/ChallengeEvent';
export { ChallengeParticipant } from './contents/ChallengeParticipant';
export { PlainText } from './contents/PlainText';
export { WeeklyCircleWinner } from './contents/WeeklyCircleWinner';
export { WeeklyCircleWinners } from './contents/WeeklyCircleWinners';
export { Conversation } from './conversation/Conversation';
export type { MessagePost } from './conversation/Message';
export { Message } from './conversation/Message';
export { EmojiInput } from './emoji/EmojiInput';
export { PostBody } from './post/PostBody';
export { PostFooter } from './post/PostFooter';
export { PostHeader } from './post/PostHeader';
export { PostMessage } from './post/PostMessage';
export type { LoadingComponent, LoadingSkeleton, ReactionTotal, ToggleReaction } from './post/postTypes';
export { SocialBanner } from './SocialBanner';
export { namespaces as ovraappsSocialNameSpace, ovraappsSocialTranslation } from './texts';
export { LoadingVideo } from './video/LoadingVideo';
