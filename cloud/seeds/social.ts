import type { Circle, CircleMember, Notification, Post, Rows, Seed } from '../rows';
import { hour } from '../times';
import { jonasId, mayaId, people } from './people';

const byName = (name: string) => {
  const person = people.find(({ givenName }) => givenName === name);
  if (!person) throw new Error(`Nobody is called ${name}`);
  return person;
};

type Introduction = [id: string, name: string, owner: string, topic: string, members: string[], description: string];

const introductions: Introduction[] = [
  [
    'circle-lakeside',
    'Lakeside Walkers',
    'Priya',
    'EXERCISE',
    ['Maya', 'Jonas', 'Elena', 'Noah', 'Ines'],
    'Everybody in the Everyday Wellness Study who likes to walk. Share your route, your weather, your dog.',
  ],
  [
    'circle-plants',
    'Plants on Your Plate',
    'Priya',
    'NUTRITION',
    ['Maya', 'Samuel', 'Mei', 'Hanna', 'Ines', 'Tomas'],
    'Recipes and small wins for people who want more plants and fewer rules.',
  ],
  [
    'circle-sleep',
    'Sleep Better Together',
    'Mei',
    'SLEEP',
    ['Jonas', 'Amara', 'Ines', 'Kofi'],
    'Lights out at ten, or at least before midnight. We compare notes every Sunday.',
  ],
  [
    'circle-first-fast',
    'First Fast',
    'Tomas',
    'BEGINNER_FASTING',
    ['Maya', 'Amara', 'Noah', 'Hanna'],
    'New to fasting? Ask anything. Nobody here started with sixteen hours.',
  ],
  [
    'circle-quiet',
    'Quiet Mornings',
    'Amara',
    'MINDFULNESS',
    ['Maya', 'Kofi', 'Elena'],
    'Ten minutes before the day begins: breathing, stretching, or just tea.',
  ],
];

const circles = introductions.map(
  ([id, name, owner, topic, , description]): Circle => ({
    id,
    name,
    description,
    type: id === 'circle-lakeside' ? 'private' : 'public',
    ownerId: byName(owner).id,
    accountId: id === 'circle-lakeside' ? 'lakeside' : undefined,
    image: `/pictures/scenes/${id}`,
    topicFocus: [topic],
    preferredLanguage: 'en',
    geographicalArea: id === 'circle-lakeside' ? 'Duluth, Minnesota' : undefined,
    forumSettings: {
      userSettings: { topLevelPost: true, comment: true, includeImages: true, includeLinks: true },
      notificationSettings: {
        ovra: {
          fastDuration: { minimum: 16 * 3600, maximum: null },
          moodUpdates: true,
          joinCircle: true,
          weeklyTopOvraPointUsers: true,
        },
      },
    },
  }),
);

const circleMembers = introductions.flatMap(([circleId, , owner, , members]) =>
  [owner, ...members].map((name): CircleMember => {
    const userId = byName(name).id;
    const joinedAt = '2025-09-01T12:00:00.000Z';
    return { id: `${circleId} ${userId}`, circleId, userId, joinedAt, isAdmin: name === owner };
  }),
);

type Written = [id: string, parentId: string, author: string, hoursAgo: number, message: string, reactions?: string];

/** Each post is followed by its comments and replies. A leading "!" marks an announcement. */
const written: Written[] = [
  [
    'post-1',
    'circle-lakeside',
    'Priya',
    5,
    '!**Saturday, 9 am:** we walk the lake path together. Bring gloves, the wind is honest.',
    '👍👍👍❤️',
  ],
  ['post-1-1', 'post-1', 'Elena', 4, 'The dog and I are in.', '🐶'],
  ['post-1-2', 'post-1', 'Jonas', 3, 'Can children come along? They are slower than the dog.'],
  ['post-1-2-1', 'post-1-2', 'Priya', 2, 'Of course! We stop for cocoa halfway.', '❤️❤️'],
  [
    'post-2',
    'circle-lakeside',
    'Maya',
    28,
    'Eight thousand steps in the rain today. My shoes disagree, but my mood is great.',
    '👏👏🎉',
  ],
  ['post-2-1', 'post-2', 'Noah', 26, 'Impressive! I turned around at the bakery.', '😂😂'],
  [
    'post-3',
    'circle-plants',
    'Samuel',
    9,
    'Lentils number twelve: red lentils, coconut milk, lime, and a lot of ginger. Twenty minutes from start to bowl.',
    '😋😋👍',
  ],
  ['post-3-1', 'post-3', 'Maya', 8, 'Cooked it tonight. The ginger makes it.', '❤️'],
  [
    'post-4',
    'circle-plants',
    'Priya',
    50,
    '!This week: one new vegetable each. Tell us what you found and what you did with it.',
    '👍👍',
  ],
  [
    'post-5',
    'circle-first-fast',
    'Hanna',
    14,
    'First time past fourteen hours! Tea helped. So did going to bed.',
    '🎉🎉🎉',
  ],
  ['post-5-1', 'post-5', 'Tomas', 13, 'Well done. Sleep is the easiest way to fast.', '👍'],
  ['post-6', 'circle-first-fast', 'Maya', 31, 'Do you drink coffee in the morning, or does that count as breakfast?'],
  ['post-6-1', 'post-6', 'Tomas', 30, 'Black coffee is fine. Milk is breakfast.', '👍👍'],
  [
    'post-7',
    'circle-quiet',
    'Amara',
    20,
    'Today’s three minutes: breathe in for four, out for six. Longer out than in. That’s all.',
    '🙏🙏❤️',
  ],
  [
    'post-8',
    'circle-sleep',
    'Mei',
    36,
    'Seven nights in a row with the phone in the kitchen. I read two books.',
    '👏👏📚',
  ],
];

const at = (now: Date, hoursAgo: number) => new Date(now.getTime() - hoursAgo * hour).toISOString();

function posts(now: Date): Post[] {
  const parents = new Map(written.map(([id, parentId]) => [id, parentId]));
  const circleOf = (id: string): string => (id.startsWith('circle-') ? id : circleOf(parents.get(id) ?? 'circle-'));
  return written.map(([id, parentId, author, hoursAgo, message]) => ({
    id,
    parentId,
    circleId: circleOf(id),
    priority: message.startsWith('!') ? 'ANNOUNCEMENT' : 'STANDARD',
    message: message.replace(/^!/, ''),
    authorId: byName(author).id,
    createdAt: at(now, hoursAgo),
  }));
}

const reactions: Rows['reactions'][] = written.flatMap(([postId, , author, , , given = '']) => {
  const others = people.filter(({ givenName }) => givenName !== author);
  return [...new Intl.Segmenter().segment(given)].flatMap(({ segment: type }, index) => {
    const userId = others[index]?.id;
    return userId ? [{ id: `${postId} ${userId} ${type}`, postId, userId, type }] : [];
  });
});

/** One notification of each type that the notifications tab shows. */
function notifications(now: Date): Notification[] {
  const news: (Partial<Notification> & { __typename: string; fullText: string })[] = [
    {
      __typename: 'CircleAdminPostNotification',
      fullText: 'Priya Raman posted an announcement in Lakeside Walkers',
      postId: 'post-1',
      circleId: 'circle-lakeside',
      authorId: byName('Priya').id,
    },
    {
      __typename: 'PostReplyNotification',
      fullText: 'Noah Bennett replied to you in Lakeside Walkers',
      postId: 'post-2',
      replyPostId: 'post-2-1',
      replyPostUserId: byName('Noah').id,
    },
    {
      __typename: 'EngagementNotification',
      fullText: 'You slept seven hours, three nights in a row. Keep going!',
      messageId: 'message-sleep',
      showInApps: ['Quorid', 'Tarvel'],
      icon: 'sleep',
      notificationLink: { target: 'today', params: '{}' },
    },
    {
      __typename: 'SurveyAssignedNotification',
      fullText: 'Lakeside Health Research asks you to answer Weekly Check-in',
      account: 'lakeside',
      projectId: '3f8a6c1d-90b2-4e57-a1c4-7d2e5b9f6a01',
      questionnaireResponseId: 'response-weekly',
      surveyName: 'Weekly Check-in',
      organizationName: 'Lakeside Health Research',
    },
    {
      __typename: 'PostReplyNotification',
      fullText: 'Tomas Novak replied to you in First Fast',
      postId: 'post-6',
      replyPostId: 'post-6-1',
      replyPostUserId: byName('Tomas').id,
    },
  ];
  return news.map((item, index) => ({
    ...item,
    id: `notification-${index + 1}`,
    userId: mayaId,
    time: at(now, 5 + index * 9),
  }));
}

export const social = (now: Date): Seed => ({
  circles,
  circleMembers,
  posts: posts(now),
  reactions,
  notifications: notifications(now),
  switchedOff: [{ id: `${jonasId} PrivateMessages` }],
});
