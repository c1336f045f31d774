/*
 * Turns generated operations into plain functions that take nothing but their variables. `useApi`
 * gets the requester for the current environment and session, and `callsOf` binds each operation
 * to it together with a fixed choice about retrying. Callers therefore cannot choose that
 * themselves; it is decided in the table below.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { useMemo } from 'react';
import {
  GetConversationDetails,
  GetExpertiseSources,
  GetGroupSessionInitializationData,
  GetGroupSessionListInitializationData,
  GetInitializationData,
  GetScheduledConversation,
  JoinVideoConversation,
  ReportTwilioRoomStats,
  ScheduleConversation,
  ScheduleVideoConversation,
  StartConversation,
  StartVideoConversation,
} from '../../widget.expert.generated';
import { type Requester, useRequester, type WithAccount } from '../client';

function callsOf(request: Requester) {
  // Passes `false` for `retry`, so the first failure reaches the caller. Repeating a write whose
  // response was lost could carry it out twice.
  const sentOnce =
    <Data, Variables>(document: TypedDocumentNode<Data, Variables>) =>
    (variables: WithAccount<Variables>) =>
      request(document, variables, false);
  // Allows up to four attempts in all, though a timeout ends them early.
  const retried =
    <Data, Variables>(document: TypedDocumentNode<Data, Variables>) =>
    (variables: WithAccount<Variables>) =>
      request(document, variables, true);
  return {
    startConversation: sentOnce(StartConversation),
    scheduleConversation: sentOnce(ScheduleConversation),
    startVideoConversation: sentOnce(StartVideoConversation),
    scheduleVideoConversation: sentOnce(ScheduleVideoConversation),
    getInitializationData: retried(GetInitializationData),
    getPagedExpertiseSources: retried(GetExpertiseSources),
    getSessionData: retried(GetGroupSessionInitializationData),
    getGroupSessions: retried(GetGroupSessionListInitializationData),
    getConversationStatus: retried(GetConversationDetails),
    getScheduledConversation: sentOnce(GetScheduledConversation),
    joinVideoConversation: retried(JoinVideoConversation),
    reportTwilioRoomStats: retried(ReportTwilioRoomStats),
  };
}

export type Api = ReturnType<typeof callsOf>;

/** The calls of the expert service that initialisation and booking make. */
export function useApi(): Api {
  const request = useRequester();
  // The object stays the same until the requester changes, so effects and callbacks can depend on
  // it.
  return useMemo(() => callsOf(request), [request]);
}
