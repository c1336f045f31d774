import type { Message_PostFragment } from './privateMessages.generated';

export type PrivatePost = Message_PostFragment;
export type ActivePrivatePost = Extract<PrivatePost, { __typename: 'ActivePost' }>;

/** The list's query and every cache update must use these, with the signed-in user first, to share one cached list. */
export const conversationVariables = (userIds: string[]) => ({ userIds, filter: { order: 'NEWEST' } as const });
