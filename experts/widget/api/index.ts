export {
  useConversationSlots,
  useGroupSessions,
  useLeaveConversation,
  useRegisterForGroupSession,
  useReviews,
  useUpsertConversationReview,
} from './hooks';
export { queryClient } from './queryClient';
export { type Api, useApi } from './useApi';
