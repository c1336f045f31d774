import type { Message_PostFragment } from './privateMessages.generated';

export type PrivatePost = Extract<Message_PostFragment, { __typename: 'ActivePost' }>;

/** The list's query and every cache update must use these, with the signed-in user first, to share one cached list. */
export const conversationVariables = (userIds: string[]) => ({ userIds, filter: { order: 'NEWEST' } as const });
