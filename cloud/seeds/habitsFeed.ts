/**
 * Lays out the posts and comments of one circle as flat tuples, with their age in hours instead of
 * a date. The parent of a post is the circle, and the parent of a comment is the id of its post.
 * Both source lists are read by index, which is the number of weeks back, so a story answers the
 * habit at the same position. A new entry at the top of just one list would break these pairs and
 * make all its older posts a week older.
 */
export type Written = [
  id: string,
  parentId: string,
  author: string,
  hoursAgo: number,
  message: string,
  reactions?: string,
];

/** The habit of each week, newest first. */
const habits = [
  '**Take the stairs.** Every floor counts, up or down.',
  '**Ten minutes of daylight** before you look at a screen.',
  '**One more vegetable** on every plate.',
  '**A glass of water** before the first coffee.',
  '**The same bedtime** every night, at the weekend too.',
  '**Walk after dinner,** even if it is only around the block.',
  '**Three slow breaths** whenever the phone rings.',
  '**Stretch for five minutes** while the kettle boils.',
  '**Eat at a table,** and taste the first three bites.',
  '**Call a friend** and take the call outside.',
  '**Stand up once an hour.** A timer helps.',
  '**Fruit for dessert,** any kind you like.',
  '**Write down one good thing** before you go to sleep.',
];

/** What a member wrote in each week, newest first, with the reactions and a comment. */
const stories: [author: string, message: string, reactions: string, comment?: [author: string, message: string]][] = [
  [
    'Arjun',
    'Eleven floors, twice a day. I have started to greet the fire extinguishers.',
    '😂😂👏',
    ['Chloe', 'I gave up at four, but I will be back.'],
  ],
  ['Sofia', 'I took my coffee into the garden every morning. Cold hands, clear head.', '❤️❤️'],
  [
    'Samuel',
    'It turns out that spinach disappears into almost anything.',
    '😋👍',
    ['Priya', 'Try it in a banana smoothie. Really.'],
  ],
  ['Yara', 'The water is ready on the bedside table now, so I can’t forget it.', '👍👍'],
  [
    'Fatima',
    'Half past ten, seven nights in a row. I woke before the alarm today!',
    '🎉🎉🎉',
    ['Mei', 'That is the best feeling.'],
  ],
  [
    'Maya',
    'Our evening round has grown from ten minutes to thirty. We met an owl.',
    '🦉❤️',
    ['Elena', 'The dog would like to know where.'],
  ],
  ['Kofi', 'I missed two calls while breathing, and felt fine about both.', '😂🙏'],
  ['Lucas', 'I touched my toes for the first time since school.', '👏👏'],
  ['Nadia', 'Lunch without a screen takes just as long, but feels like a real break.', '👍'],
  ['Daniel', 'An hour with my brother on the phone, and six thousand steps by accident.', '❤️👏'],
  ['Oskar', 'My old school bell is now my timer. The cat disapproves.', '😂😂'],
  [
    'Theo',
    'Hello, everybody! I am new here, and I bought a pineapple.',
    '👋👋🍍',
    ['Jonas', 'Welcome, Theo. That is a strong start.'],
  ],
];

/**
 * The distance between neighbours in either list; the fixed hours added to it place a post within
 * its week.
 */
const hoursInWeek = 7 * 24;

/** Twenty-five posts, thirteen of them announcements, so both tabs of the circle have several pages. */
export const habitsFeed: Written[] = [
  ...habits.map(
    (habit, week): Written => [
      `habit-${week + 1}`,
      'circle-habits',
      'Jonas',
      week * hoursInWeek + 75,
      `!This week’s habit: ${habit}`,
      week % 3 ? '👍👍' : '👍👍👍💪',
    ],
  ),
  ...stories.flatMap(([author, message, reactions, comment], week): Written[] => {
    // Counted from 1, like the ids of the habits. The comment's id is built from this one, so the
    // two stay linked.
    const id = `habit-story-${week + 1}`;
    // Three days after the habit of the same week: for week 2 this is 2 * 168 + 3 = 339 hours ago,
    // and the habit is 411 hours old.
    const hoursAgo = week * hoursInWeek + 3;
    const post: Written = [id, 'circle-habits', author, hoursAgo, message, reactions];
    // A comment follows one hour after its story, so even the newest, 2 hours old, isn't in the
    // future. The list of one or two tuples is flattened into the feed.
    return comment ? [post, [`${id}-1`, id, comment[0], hoursAgo - 1, comment[1]]] : [post];
  }),
];
