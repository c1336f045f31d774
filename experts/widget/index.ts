export {
  useApi,
  useConversationSlots,
  useGroupSessions,
  useLeaveConversation,
  useRegisterForGroupSession,
  useReviews,
  useUpsertConversationReview,
} from './api';
export { Connect, type ConnectProps } from './Connect';
export { EnvironmentProvider } from './client';
export { ConsentType } from './consentType';
export { Avatar } from './display';
export { Basic } from './presentations';
export { ConversationType } from './state';
export { WidgetVariant } from './variants';
