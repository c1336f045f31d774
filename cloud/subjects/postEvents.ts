/*
 * Resolves the event that a post carries into its content. Each `PostContent` field tests the
 * event's shape and gives null when the event is of another kind, and the user ids in the result
 * become people through the shared `user` resolver.
 */
import type { Context, Resolvers } from '../graphql';
import type { Post, PostEvent } from '../rows';
import { typedChallenge } from './challenges';

const user = ({ userId }: { userId: string }, _: unknown, { cloud }: Context) => cloud.store.people.get(userId);

/** The content of the posts that the server writes itself. */
export const resolvers: Resolvers = {
  ActivePost: { content: ({ event }: Post) => event },
  PostContent: {
    weeklyCircleWinners: (event: PostEvent) => (event.type === 'WeeklyWinners' ? { ...event, infoCodes: [] } : null),
    challenge: (event: PostEvent, _: unknown, { cloud }: Context) =>
      'challengeId' in event ? typedChallenge(cloud.store.challenges.get(event.challengeId)) : null,
    // Wraps each id in an object, because `user` reads `userId` from its parent.
    users: (event: PostEvent) => ('userIds' in event ? event.userIds.map((userId) => ({ userId })) : null),
  },
  PostContentUser: { user },
  WeeklyCircleWinner: { user },
};
