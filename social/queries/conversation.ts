/*
 * Narrows the message fragment's union to `ActivePost`, so its fields need no `__typename` check.
 */
import type { Message_PostFragment } from './privateMessages.generated';

export type PrivatePost = Extract<Message_PostFragment, { __typename: 'ActivePost' }>;
