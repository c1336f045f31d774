/*
 * Builds the social part of a seed from one table of posts, in which a row names its parent, its
 * author by given name, its age in hours and its reactions as a string of emoji. The table is read
 * twice: posts turns it into rows with times relative to now, and reactions splits the emoji among
 * people. Notifications refer to the same posts by id. Only the parts that depend on now are built
 * when social is called; the rest is ready at load and shared between calls.
 */
import type { Notification, Post, Rows, Seed } from '../rows';
import { t } from '../texts';
import { hour } from '../times';
import { circleMembers, circles } from './circles';
import { habitsFeed, type Written } from './habitsFeed';
import { byName, jonasId, mayaId, people } from './people';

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
  ['post-9', 'circle-sleep', 'Maya', 62, 'Does anybody else wake at four and lie there planning dinner?', '😂'],
  ['post-9-1', 'post-9', 'Mei', 50, 'Keep a notepad by the bed. Once it is written down, your head lets go.', '👍'],
  [
    'post-10',
    'circle-early',
    'Maya',
    70,
    '!Sunrise walk on Friday: we meet at the lighthouse at half past six.',
    '🌅👍',
  ],
  ['post-10-1', 'post-10', 'Mei', 59, 'I will come straight from the pool.'],
  [
    'post-11',
    'circle-runners',
    'Leo',
    44,
    'Ten kilometres with the pram, and the baby slept through all of them.',
    '👏',
  ],
  ['post-12', 'circle-kitchen', 'Priya', 22, '!This week’s plan is ready: five dinners, one shopping list.', '😋'],
  ['post-13', 'circle-sauna', 'Hanna', 40, 'The lake has frozen over. I brought the saw.', '🥶🥶'],
  ...habitsFeed,
];

const at = (now: Date, hoursAgo: number) => new Date(now.getTime() - hoursAgo * hour).toISOString();

/**
 * A row states its parent but not its circle, so the circle has to be found by following the
 * parents upwards.
 */
function posts(now: Date): Post[] {
  // Holds the whole table before any lookup, so a reply may stand above its parent in the list.
  const parents = new Map(written.map(([id, parentId]) => [id, parentId]));
  // Climbs until an id starts with "circle-": "post-1-2-1" leads to "post-1-2", "post-1" and then
  // "circle-lakeside". An unknown parent yields the bare prefix "circle-", which ends the climb
  // instead of letting it run on. Parents must not form a loop, and no post id may start with that
  // prefix.
  const circleOf = (id: string): string => (id.startsWith('circle-') ? id : circleOf(parents.get(id) ?? 'circle-'));
  // The leading "!" sets the priority and is then cut off. Only the first character is affected,
  // so other exclamation marks stay. An author who is not in people makes byName throw.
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

/**
 * Gives the emoji out in the order of people, leaving out the author. "post-1" by Priya has three
 * thumbs and a heart: Maya, Jonas and Tomas give the thumbs and Amara the heart. Maya can react
 * here, unless the post is hers.
 */
const reactions: Rows['reactions'][] = written.flatMap(([postId, , author, , , given = '']) => {
  const others = people.filter(({ givenName }) => givenName !== author);
  // Splits by what a reader sees as one character. A heart is two code points, a symbol and a
  // variation selector, so spreading the string itself would make two reactions of it. A row
  // without emoji gives an empty string and no reactions.
  return [...new Intl.Segmenter().segment(given)].flatMap(({ segment: type }, index) => {
    // Each emoji needs a different person. Any beyond the number of people are dropped, which also
    // keeps an undefined user out of the id.
    const userId = others[index]?.id;
    return userId ? [{ id: `${postId} ${userId} ${type}`, postId, userId, type }] : [];
  });
});

/** Each type that the notifications tab shows. The replies also lead to circles that have no home tile. */
function notifications(now: Date): Notification[] {
  // Written without id, user and time, which are filled in below from the position. Names and
  // circles in values are plain copies for the text, while post ids must match rows of the table
  // above. Authors go through byName, so a missing person fails here.
  const news: (Partial<Notification> & { __typename: string; fullText: string })[] = [
    {
      __typename: 'CircleAdminPostNotification',
      fullText: t('{{name}} posted an announcement in {{circle}}'),
      values: { name: 'Priya Raman', circle: 'Lakeside Walkers' },
      postId: 'post-1',
      circleId: 'circle-lakeside',
      authorId: byName('Priya').id,
    },
    {
      __typename: 'PostReplyNotification',
      fullText: t('{{name}} replied to you in {{circle}}'),
      values: { name: 'Noah Bennett', circle: 'Lakeside Walkers' },
      postId: 'post-2',
      replyPostId: 'post-2-1',
      replyPostUserId: byName('Noah').id,
    },
    {
      __typename: 'EngagementNotification',
      fullText: t('You slept seven hours, three nights in a row. Keep going!'),
      messageId: 'message-sleep',
      showInApps: ['Quorid', 'Tarvel'],
      icon: 'sleep',
      notificationLink: { target: 'today', params: '{}' },
    },
    {
      __typename: 'SurveyAssignedNotification',
      fullText: t('{{organization}} asks you to answer {{survey}}'),
      values: { organization: 'Lakeside Health Research' },
      account: 'lakeside',
      projectId: '3f8a6c1d-90b2-4e57-a1c4-7d2e5b9f6a01',
      questionnaireResponseId: 'response-weekly',
      surveyName: 'Weekly Check-in',
      organizationName: 'Lakeside Health Research',
    },
    {
      __typename: 'PostReplyNotification',
      fullText: t('{{name}} replied to you in {{circle}}'),
      values: { name: 'Tomas Novak', circle: 'First Fast' },
      postId: 'post-6',
      replyPostId: 'post-6-1',
      replyPostUserId: byName('Tomas').id,
    },
    {
      __typename: 'PostReplyNotification',
      fullText: t('{{name}} replied to you in {{circle}}'),
      values: { name: 'Mei Tanaka', circle: 'Sleep Better Together' },
      postId: 'post-9',
      replyPostId: 'post-9-1',
      replyPostUserId: byName('Mei').id,
    },
    {
      __typename: 'PostReplyNotification',
      fullText: t('{{name}} replied to you in {{circle}}'),
      values: { name: 'Mei Tanaka', circle: 'Early Risers' },
      postId: 'post-10',
      replyPostId: 'post-10-1',
      replyPostUserId: byName('Mei').id,
    },
  ];
  // The order sets both number and age: the first is 5 hours old, the second 14, and the seventh 5
  // + 6 * 9 = 59, the same age as the reply "post-10-1" that it reports. An item put in between
  // makes the later ones 9 hours older and changes their ids.
  return news.map((item, index) => ({
    ...item,
    id: `notification-${index + 1}`,
    userId: mayaId,
    time: at(now, 5 + index * 9),
  }));
}

/**
 * Takes now as an argument so that posts and notifications share one moment. The switchedOff row
 * joins a user and a feature, here private messages for Jonas.
 */
export const social = (now: Date): Seed => ({
  circles,
  circleMembers,
  posts: posts(now),
  reactions,
  notifications: notifications(now),
  switchedOff: [{ id: `${jonasId} PrivateMessages` }],
});
