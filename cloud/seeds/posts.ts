/*
 * Adds discussion threads, reactions, notifications, a private conversation and a study circle to
 * a seed. Threads are written as nested entries with an age in hours; postsOf flattens each into
 * rows with ids, parents and times worked out from one now. The reactions are derived from the
 * same threads but hold no times, so they are built once at load. withPosts joins everything and
 * appends it to the lists that it receives. Other rows refer to comments by their generated ids,
 * so the order of entries matters.
 */
import type { Attachment, Circle, Notification, Post, PostEvent, Rows, Seed } from '../rows';
import { filePath } from '../subjects/files';
import { t } from '../texts';
import { dateOf, day, hour, minute } from '../times';
import { byName, mayaId } from './people';

/**
 * The circle of any thread that names none.
 */
const walkers = 'circle-lakeside';
/**
 * The order decides who gives which reaction. Maya is in the list but is filtered out there, so
 * that her own reactions are left for the user to give.
 */
const walkerIds = ['priya', mayaId, 'jonas', 'elena', 'noah', 'ines'];

/**
 * The owner is also the one member whom withPosts makes an admin.
 */
const studyTeam: Circle = {
  id: 'circle-study-team',
  name: 'Ask the Study Team',
  description: 'Questions about the Everyday Wellness Study. Only the team may post links, so you can trust them.',
  type: 'private',
  ownerId: 'priya',
  accountId: 'lakeside',
  image: '/pictures/scenes/study-team',
  topicFocus: [],
  preferredLanguage: 'en',
  forumSettings: {
    userSettings: { topLevelPost: true, comment: true, includeImages: true, includeLinks: false },
    notificationSettings: { ovra: { moodUpdates: false, joinCircle: false, weeklyTopOvraPointUsers: false } },
  },
};

/**
 * These two hold the two directions of blocking: Maya blocks the first, and the second blocks
 * Maya. Both comment under "post-shoes", which puts the two cases side by side in one thread. The
 * lookup throws at load if either name is gone from people.
 */
const blockedByMaya = byName('Victor');
const blockingMaya = byName('Greta');

/**
 * The file row behind the document attachment. The attachment takes both its externalId and its
 * path from this id, so the two stay in step, and withPosts has to hand the row over in files.
 */
const routeMap = {
  id: '5d0c7e52-3b1f-4c8a-9e64-2a7f81b0c3d9',
  userId: 'priya',
  type: 'application/pdf',
  bundled: 'documents/lake-loop.pdf',
};

/**
 * Checked with satisfies rather than annotated, so the keys stay known and a misspelt
 * attachments.picture fails to compile.
 */
const attachments = {
  picture: { type: 'IMAGE', subType: 's3', externalId: 'sunrise', path: '/pictures/scenes/sunrise' },
  video: {
    type: 'VIDEO',
    subType: 'cloudflare',
    externalId: 'walk',
    path: '/videos/walk.mp4',
    poster: '/videos/walk.jpg',
  },
  document: {
    type: 'PDF',
    subType: 'filestack',
    externalId: routeMap.id,
    fileName: 'The Lake Loop.pdf',
    path: filePath(routeMap.id),
  },
} satisfies Record<string, Attachment>;

const groupSession = (externalId: string): Attachment => ({
  type: 'EVENT',
  subType: 'tovrik-group-session',
  externalId,
});

/** A post with its comments, or a comment with its replies, oldest first. A null message marks a deleted one. */
type Entry = [authorId: string, message: string | null, replies?: Entry[]];

/**
 * Positions become ids. Maya's walk is the 22nd entry, hence "post-favourites-22", and the last of
 * its replies is "post-favourites-22-4". A notification names both, so an entry put in above it
 * would make that notification point to other comments. Add new ones at the end.
 */
const favouriteWalks: Entry[] = [
  ['elena', 'The lighthouse pier at sunrise. The dog picks it every time.'],
  ['noah', 'Anything that passes the bakery.'],
  ['ines', 'The hospital garden, three laps after a night shift.'],
  ['jonas', 'To school and back with the kids. It counts twice, I carry one of them.'],
  ['priya', 'The birch wood in October. Nothing else comes close.'],
  ['noah', 'Correction: anything that passes the bakery *twice*.'],
  ['elena', 'The old railway line is flat and never muddy.'],
  ['ines', 'Is it lit in the evening?'],
  ['elena', 'As far as the bridge, yes.'],
  ['jonas', 'The 212 steps up to the water tower. Short, but you feel it.'],
  ['priya', 'Stairs count! Ten minutes of them are a real workout.'],
  ['noah', 'My knees would like a word.'],
  ['ines', 'The rose garden, even in winter. It is so quiet.'],
  ['jonas', 'The harbour when a big ship comes in.'],
  ['elena', 'The beach after a storm, for the driftwood.'],
  ['noah', 'The creek trail. Soft ground, and a bench every half mile.'],
  ['priya', 'I am collecting all of these for our spring calendar.'],
  ['ines', 'Then add the skywalk, for days when it is twenty below.'],
  ['jonas', 'The farmers’ market loop on Saturdays.'],
  ['elena', 'Around the golf course before it opens. We met a fox there.'],
  ['noah', 'The hill behind the library. Best view for the least effort.'],
  [
    mayaId,
    'Mine is the lake loop, early, before anybody else is up.',
    [
      ['jonas', 'How long does it take you?'],
      [mayaId, 'About an hour, a bit more with photos.'],
      ['ines', 'Would you mind company? I come off shift at six.'],
      ['elena', 'Count me in too. Thursday at the boathouse?'],
    ],
  ],
  ['ines', 'The cemetery, honestly. Old trees and no traffic.'],
  ['jonas', 'Whichever one ends at a playground.'],
  ['priya', 'What a list. Thank you, everybody!'],
];

/**
 * The Post fields given here are laid over the thread's first post only. Of the rest, hoursAgo and
 * entry are used up in building the rows, and reactions goes into a table of its own.
 */
type Thread = Partial<Post> & { id: string; hoursAgo: number; entry: Entry; reactions?: string[] };

/**
 * Ids must be unique, since the ids of comments and reactions are built from them. An age in hours
 * keeps the threads recent whatever the date is.
 */
const threads: Thread[] = [
  {
    id: 'post-picture',
    hoursAgo: 7,
    entry: ['elena', 'This is why we get up early.', [['ines', 'Worth every cold finger.']]],
    files: [attachments.picture],
    reactions: ['❤️', '❤️', '❤️', 'clapping'],
  },
  {
    id: 'post-favourites',
    hoursAgo: 20,
    entry: [mayaId, 'I need new routes. What is your favourite walk in town?', favouriteWalks],
    reactions: ['👍', '👍', '👍', '🥾'],
  },
  {
    id: 'post-video',
    hoursAgo: 33,
    entry: ['jonas', 'A few seconds of today’s walk, for everybody who is stuck at a desk.'],
    files: [attachments.video],
    reactions: ['🎉', '🎉'],
  },
  {
    id: 'post-document',
    hoursAgo: 45,
    entry: ['priya', 'Here is the route for Saturday, to print or to keep on your phone.'],
    files: [attachments.document],
    reactions: ['🙏'],
  },
  {
    id: 'post-shoes',
    hoursAgo: 60,
    entry: [
      'noah',
      'Which shoes do you wear on ice?',
      [
        [
          'elena',
          'Ordinary boots with clip-on spikes.',
          [
            ['jonas', null],
            ['noah', 'Ordered a pair. Thank you!'],
          ],
        ],
        [blockedByMaya.id, 'Just stay at home like a sensible person.'],
        [blockingMaya.id, 'Wool socks pulled over the shoes. It really works.'],
        ['ines', 'Whatever you wear, take short steps. I see the others at work.'],
      ],
    ],
  },
  {
    id: 'post-links',
    circleId: studyTeam.id,
    priority: 'ANNOUNCEMENT',
    hoursAgo: 52,
    entry: [
      'priya',
      'Many of you asked how much walking is enough. This guide sums it up: https://example.org/walking-guide',
      [['jonas', 'I liked this one too: https://example.com/ten-thousand-steps']],
    ],
  },
  {
    id: 'post-session',
    circleId: 'circle-plants',
    priority: 'ANNOUNCEMENT',
    hoursAgo: 6,
    entry: ['priya', 'Who wants to plan next week’s dinners together? Twelve places, and the shopping list is on me.'],
    files: [groupSession('session-shopping-list')],
    reactions: ['😋'],
  },
  {
    id: 'post-past-session',
    circleId: 'circle-plants',
    priority: 'ANNOUNCEMENT',
    hoursAgo: 80,
    entry: ['priya', 'Tired of toast? Let’s have breakfast together, with whatever is left in your cupboard.'],
    files: [groupSession('session-breakfast')],
  },
];

/**
 * A function and not a constant, because the winners' date is counted back from now.
 */
function eventThreads(now: number): Thread[] {
  const winners = [
    { userId: 'elena', place: 1, weeklyZqp: 52_340 },
    { userId: mayaId, place: 2, weeklyZqp: 48_915 },
    { userId: 'jonas', place: 3, weeklyZqp: 41_200 },
  ];
  const events: [id: string, hoursAgo: number, event: PostEvent][] = [
    ['post-winners', 66, { type: 'WeeklyWinners', date: dateOf(now - 10 * day), winners }],
    ['post-challenge-started', 72, { type: 'ChallengeStarted', challengeId: 'challenge-steady' }],
    ['post-challenge-ended', 120, { type: 'ChallengeEnded', challengeId: 'challenge-race' }],
  ];
  // The text is empty and not null, because null would mark the post as deleted. The content lies
  // in the event.
  return events.map(([id, hoursAgo, event]) => ({ id, hoursAgo, entry: ['priya', ''], event, systemGenerated: true }));
}

/** Comments and replies are numbered from 1, as in "post-shoes-1-2", and spread over the time since their parent. */
function postsOf({ hoursAgo, entry, reactions: _, circleId = walkers, ...own }: Thread, now: number): Post[] {
  // Returns the entry itself, then its replies depth first, so a parent comes before its children.
  // A reply's own replies are spread in turn between its time and now.
  const flatten = ([authorId, message, replies = []]: Entry, id: string, parentId: string, time: number): Post[] => {
    const createdAt = new Date(time).toISOString();
    // A deleted entry keeps its row with an empty message, so the replies around it keep their
    // numbers.
    const deletedAt = message === null ? createdAt : undefined;
    // Adding 2 keeps the last reply two steps before now and avoids a division by zero when there
    // are no replies. "post-picture" is 7 hours old with one reply: the step is 7 / 3 hours, so
    // the reply comes 2 h 20 min after the post and is 4 h 40 min old.
    const step = (now - time) / (replies.length + 2);
    return [
      { id, parentId, circleId, priority: 'STANDARD', message: message ?? '', authorId, createdAt, deletedAt },
      ...replies.flatMap((reply, index) => flatten(reply, `${id}-${index + 1}`, id, time + (index + 1) * step)),
    ];
  };
  // Files, event and priority go to the first post alone, while its comments stay "STANDARD". That
  // post has the circle as its parent.
  return flatten(entry, own.id, circleId, now - hoursAgo * hour).map((post) =>
    post.id === own.id ? { ...post, ...own } : post,
  );
}

/**
 * Hands the listed types out in order to the walkers other than the author and Maya. For
 * "post-favourites" by Maya these are priya, jonas, elena, noah and ines, so four types reach the
 * first four and ines gives none. A post by another walker leaves four people, and a fifth type
 * would be dropped.
 */
const reactions = threads.flatMap(({ id: postId, entry: [authorId], reactions: types = [] }) =>
  walkerIds
    .filter((userId) => userId !== authorId && userId !== mayaId)
    .flatMap((userId, index): Rows['reactions'][] => {
      const type = types[index];
      return type ? [{ id: `${postId} ${userId} ${type}`, postId, userId, type }] : [];
    }),
);

/**
 * Times are set by hand to fit the threads. The reply "post-favourites-22-4" works out at about
 * 1.23 hours old, close to the 1.25 here, and the 52 hours equal the age of "post-links". Change
 * them together.
 */
const notifications = (now: number): Notification[] => [
  {
    id: 'notification-reply-to-comment',
    __typename: 'PostReplyNotification',
    userId: mayaId,
    time: new Date(now - 1.25 * hour).toISOString(),
    fullText: t('{{name}} replied to you in {{circle}}'),
    values: { name: 'Elena Petrova', circle: 'Lakeside Walkers' },
    postId: 'post-favourites-22',
    replyPostId: 'post-favourites-22-4',
    replyPostUserId: 'elena',
  },
  {
    id: 'notification-links',
    __typename: 'CircleAdminPostNotification',
    userId: mayaId,
    time: new Date(now - 52 * hour).toISOString(),
    fullText: t('{{name}} posted an announcement in {{circle}}'),
    values: { name: 'Priya Raman', circle: studyTeam.name },
    postId: 'post-links',
    circleId: studyTeam.id,
    authorId: 'priya',
  },
];

/**
 * Alternates between the two people, with Maya at the odd index, at 50, 40 and 30 minutes ago. The
 * parent is the pair of user ids, "demo elena", in place of a circle or a post.
 */
const conversation = (now: number) =>
  [
    'Hi Maya! Is six too early for the lake loop on Thursday?',
    'Six is perfect. Shall we meet at the boathouse?',
    'Yes! I will bring the dog and a flask of tea.',
  ].map(
    (message, index): Post => ({
      id: `message-${index + 1}`,
      parentId: `${mayaId} elena`,
      priority: 'STANDARD',
      message,
      authorId: index % 2 ? mayaId : 'elena',
      createdAt: new Date(now - (50 - index * 10) * minute).toISOString(),
    }),
  );

/** Adds a post of every kind to the demo data: long threads, attachments, events, links and blocked authors. */
export function withPosts(date: Date, seed: Seed): Seed {
  // Read once, so that all ages below are measured from the same moment.
  const now = date.getTime();
  const members = ['priya', mayaId, 'jonas'].map((userId) => ({
    id: `${studyTeam.id} ${userId}`,
    circleId: studyTeam.id,
    userId,
    joinedAt: '2025-09-01T12:00:00.000Z',
    isAdmin: userId === studyTeam.ownerId,
  }));
  const posts = [...threads, ...eventThreads(now)].flatMap((thread) => postsOf(thread, now));
  // Builds a new object and new lists, so the seed passed in is not changed. A missing list counts
  // as empty.
  return {
    ...seed,
    circles: [...(seed.circles ?? []), studyTeam],
    circleMembers: [...(seed.circleMembers ?? []), ...members],
    posts: [...(seed.posts ?? []), ...posts, ...conversation(now)],
    reactions: [...(seed.reactions ?? []), ...reactions],
    notifications: [...(seed.notifications ?? []), ...notifications(now)],
    files: [routeMap],
  };
}
