import type { Cloud } from '../cloud';
import { type Person, type PostEvent, type Rows, tableNames } from '../rows';
import { removeCircle } from './circleAdministration';

/** In place of the id of a user who has deleted their account. */
const nobody = '';

/**
 * Deletes all of a user's data. What others can read in circles stays, but without the user's pictures, and nothing
 * tells whose it was. The private messages that others sent them stay too: their senders open the conversation by the
 * user's id, which is the only trace.
 */
export function eraseUser(cloud: Cloud, { id: userId, email }: Person) {
  const { store } = cloud;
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
  for (const circle of store.circles.where({ ownerId: userId })) {
    // New members find an organisation's private circle on their home screen, and any other only through its members.
    const isHidden = circle.type === 'private' && !circle.accountId;
    if (isHidden && !store.circleMembers.where({ circleId: circle.id }).length) removeCircle(cloud, circle);
    else store.circles.put({ ...circle, ownerId: nobody });
  }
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
