export { ConsentType } from '../booking/consentType';
export type { AnalyticsRecord } from './analytics';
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
export { EnvironmentProvider, type Target } from './client';
export { Avatar } from './display';
export { Basic } from './presentations';
export type { InitializationEvent } from './StatefulConnect';
export { ConversationType } from './state';
export { WidgetVariant } from './variants';
