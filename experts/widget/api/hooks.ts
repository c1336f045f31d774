/*
 * Binds generated operations to React Query hooks, with one factory each for plain queries, paged
 * queries and mutations.
 */
import {
  GetAvailableConversationSlotsByExpert,
  GetExpertiseSourceDetails,
  GetGroupSessions,
  LeaveVideoConversation,
  RegisterForGroupSession,
  UpsertConversationReview,
} from '../../widget.expert.generated';
import { makeInfiniteQueryHook, makeMutationHook, makeQueryHook } from './hookFactories';

export const useGroupSessions = makeQueryHook(GetGroupSessions);
/**
 * The page goes under the variable `reviewPage`, so the first request sends `{ reviewPage: {
 * first: 10 } }`.
 */
export const useReviews = makeInfiniteQueryHook(GetExpertiseSourceDetails, (reviewPage) => ({ reviewPage }), 10);
/**
 * Here the page fields are themselves top-level variables.
 */
export const useConversationSlots = makeInfiniteQueryHook(GetAvailableConversationSlotsByExpert, (page) => page, 100);
export const useLeaveConversation = makeMutationHook(LeaveVideoConversation);
export const useUpsertConversationReview = makeMutationHook(UpsertConversationReview);
export const useRegisterForGroupSession = makeMutationHook(RegisterForGroupSession);
