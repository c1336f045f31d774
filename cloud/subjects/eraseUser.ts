import type { Cloud } from '../cloud';
import { type Person, type PostEvent, type Rows, tableNames } from '../rows';

/** In place of the id of a user who has deleted their account. */
const nobody = '';

/**
 * Deletes all of a user's data. Their posts and circles stay, but without their pictures, and nothing tells whose they
 * were. So do the private messages that others sent them: those belong to their senders, who open the conversation by
 * the user's id. It is the only trace.
 */
export function eraseUser({ store }: Cloud, { id: userId, email }: Person) {
  const patientIds = new Set(store.patients.where({ userId }).map(({ id }) => id));
  const fileIds = new Set(store.files.where({ userId }).map(({ id }) => id));
  const messages = store.posts.where({ authorId: userId, circleId: undefined });
  const messageIds = new Set(messages.map(({ id }) => id));
  const isAddress = (text: unknown) => String(text).toLowerCase() === email.toLowerCase();

  const isOwn = (row: Rows[keyof Rows]) =>
    row.id.split(' ')[0] === userId ||
    messageIds.has(row.id) ||
    ('userId' in row && row.userId === userId) ||
    ('patientId' in row && patientIds.has(String(row.patientId))) ||
    ('postId' in row && messageIds.has(String(row.postId))) ||
    ('email' in row && isAddress(row.email)) ||
    ('to' in row && isAddress(row.to));
  for (const table of tableNames.map((name) => store[name])) {
    for (const row of table.all()) if (isOwn(row)) table.remove(row.id);
  }

  // A notification's text names the user who caused it.
  for (const notification of store.notifications.all()) {
    if (Object.values(notification).includes(userId)) store.notifications.remove(notification.id);
  }
  for (const person of store.people.all().filter(({ blocked }) => blocked?.includes(userId))) {
    store.people.put({ ...person, blocked: person.blocked?.filter((id) => id !== userId) });
  }
  for (const account of store.accounts.where({ owner: userId })) store.accounts.put({ ...account, owner: undefined });
  for (const circle of store.circles.all()) {
    const hasOwnPicture = fileIds.has(circle.image?.split('/').at(-1) ?? '');
    if (hasOwnPicture) store.circles.put({ ...circle, image: undefined });
  }
  for (const circle of store.circles.where({ ownerId: userId })) store.circles.put({ ...circle, ownerId: nobody });
  for (const post of store.posts.where({ authorId: userId })) {
    const files = post.files?.filter(({ externalId }) => !fileIds.has(externalId));
    store.posts.put({ ...post, authorId: nobody, files });
  }
  for (const post of store.posts.all()) {
    if (post.event) store.posts.put({ ...post, event: withoutUser(post.event, userId) });
  }
}

function withoutUser(event: PostEvent, userId: string): PostEvent {
  const anonymous = (id: string) => (id === userId ? nobody : id);
  if (event.type === 'WeeklyWinners')
    return { ...event, winners: event.winners.map((winner) => ({ ...winner, userId: anonymous(winner.userId) })) };
  return event.type === 'ChallengeRaffleWinners' ? { ...event, userIds: event.userIds.map(anonymous) } : event;
}
