/*
 * Builds what the service for coaching needs: accounts, experts, group sessions and coupons.
 * Experts come from three places, namely the study's team written out in full, Priya, and larger
 * teams generated from short lists of names and phrases. The experts function joins them and fills
 * in defaults, and groupSessions does the same for sessions, which belong to Priya unless they say
 * otherwise. Accounts and coupon ids are set when the module loads, while reviews, sessions and
 * the age of coupons follow the time passed to expertService.
 */
import { randomUUID } from 'node:crypto';
import { expertAccounts as categoryAccounts, weightLossDirectoryId } from '@/core/config/expertService';
import type { Calendar, Expert, ExpertAccount, GroupSession, Seed } from '../rows';
import { t } from '../texts';
import { day, minute } from '../times';
import { mayaId } from './people';

/** The study's own coaches, whom the home screen's tile offers. */
export const lakesideCoaches = 'lakeside-coaches';

/** Random, because the expert service knows no users: whoever has the id of a coupon can spend it. */
export const couponIds = { halfPrice: randomUUID(), welcome: randomUUID(), employer: randomUUID() };

/**
 * The circles refer to their coach by this pair, and Priya's own entry below takes its id and
 * account from it, so the two can't drift apart.
 */
export const priyaAsCoach = { account: categoryAccounts.nutrition, expertId: 'expert-priya' };

/**
 * Builds the tag for both sides of a filter: the choices of an account and the tags of its
 * experts. They match only if the names are spelled alike; skill('sleep') gives skill:zq:sleep.
 */
const skill = (name: string) => `skill:zq:${name}`;

/**
 * The study's account comes with choices for filtering, and their tags recur on the experts of
 * lakesideTeam. The accounts by category get their experts from teams, apart from the one for
 * cancer, which has none here.
 */
const accounts: ExpertAccount[] = [
  {
    id: lakesideCoaches,
    skills: [
      {
        id: 'topics',
        label: t('I need help with'),
        skills: [
          { tag: skill('nutrition'), label: t('Eating well') },
          { tag: skill('activity'), label: t('Moving more') },
          { tag: skill('sleep'), label: t('Sleeping better') },
        ],
      },
      {
        id: 'languages',
        label: t('I would like to speak'),
        skills: [
          { tag: 'language:en', label: t('English') },
          { tag: 'language:es', label: t('Spanish') },
        ],
      },
    ],
  },
  {
    id: categoryAccounts.nutrition,
    blockSize: 30,
    preCallSteps: [
      { title: t('How a session works'), path: '/cdn/before-your-call/how-it-works', frameable: true },
      { title: t('Three days of meals'), path: '/cdn/before-your-call/three-days-of-meals' },
    ],
  },
  {
    id: categoryAccounts.mindful,
    terms: {
      text: 'I agree to the {{link}}terms of the Quiet Minute teachers{{/link}}.',
      path: '/cdn/language/en/eula/index.html',
    },
  },
  { id: categoryAccounts.activity },
  { id: categoryAccounts.cancer },
  { id: categoryAccounts.fasting },
  { id: categoryAccounts.mentalhealth },
  { id: categoryAccounts.sleep },
  { id: categoryAccounts.weightloss },
  // Each app lists the group sessions of all coaches under an account of its own.
  ...['Tarvel', 'Solvane', 'Quorid'].map((app) => ({ id: `native-${app}`, gathersSessions: true })),
];

/**
 * For experts without a calendar of their own. Ida and Lena bring theirs, which replaces this one
 * whole, so a calendar there must name each field it needs.
 */
const office: Calendar = { days: 14, from: 9, to: 17, minutes: 30 };

/**
 * The order is used below: longHistory spreads the first three among empty reviews, and the
 * generated experts take neighbouring entries. Their slices begin at index 7 at the latest and
 * hold two at most, so ten entries are enough. With a shorter list, some experts would silently
 * have fewer reviews.
 */
const praise = [
  'Listened first, and had only three suggestions. I have kept two of them, which is a record.',
  'Friendly, on time and very practical.',
  'I expected a lecture and got a plan.',
  'Clear answers to questions I was embarrassed to ask.',
  'We talked about my week, not about an ideal one. That made the difference.',
  'Good advice, though I would have liked ten more minutes.',
  'Second call, and I am already sleeping better.',
  'Warm, funny and honest about what will not work.',
  'Sent me a summary afterwards, which now hangs on the fridge.',
  'My doctor noticed the change before I did.',
];

/** Newest first, a few days apart. `texts` has one entry for each review; null for stars without words. */
const reviewsOf = (now: Date, texts: (string | null)[], reply?: string): Expert['reviews'] =>
  texts.map((text, index) => ({
    createdAt: new Date(now.getTime() - (index * 6 + 2) * day).toISOString(),
    rating: index % 4 === 3 ? 4 : 5,
    text: text ?? undefined,
    reply: text && index % 5 === 2 ? reply : undefined,
  }));

/** Ten reviews of which only three have words, then seven that all have. */
const longHistory = [...praise.slice(0, 3).flatMap((text) => [null, null, text]), null, ...praise.slice(3)];

/**
 * Takes out the fields for which experts has a default, then lets them back in as optional. A
 * missing id or name is still a type error.
 */
type Introduction = Omit<Expert, 'accountId' | 'picture' | 'calendar' | 'reviews'> & Partial<Expert>;

/**
 * No one here names an account, so they land in that of the study. Between them they cover free
 * and paid calls, a later invoice, a fee for missed calls and an expert who isn't available.
 * Grace's long history gets her reply at indexes 2 and 12, the places where index % 5 is 2 and
 * there are words to answer. Rubén and Lena have no reviews and get the empty default.
 */
const lakesideTeam = (now: Date): Introduction[] => [
  {
    id: 'expert-grace',
    name: 'Grace Halloran',
    bio: 'Dietitian of the Everyday Wellness Study. Call me with any question about food; the study pays for it.',
    online: false,
    available: true,
    costPerMinute: 0,
    tags: [skill('nutrition'), 'language:en'],
    reviews: reviewsOf(now, longHistory, 'Thank you! I hope the soup worked out.'),
  },
  {
    id: 'expert-omar',
    name: 'Omar Sayegh',
    bio: 'Physiotherapist. Finds exercises that fit into a day with a desk, a commute and no gym.',
    online: true,
    available: true,
    costPerMinute: 250,
    tags: [skill('activity'), 'language:en'],
    reviews: reviewsOf(now, praise.slice(4, 7)),
  },
  {
    id: 'expert-ruben',
    name: 'Rubén Castellanos',
    bio: 'Entrenador y nutricionista. I coach in Spanish and English, and send one invoice at the end of the month.',
    online: true,
    available: true,
    costPerMinute: 150,
    billedLater: true,
    tags: [skill('nutrition'), skill('activity'), 'language:en', 'language:es'],
  },
  {
    id: 'expert-ida',
    name: 'Ida Mortensen',
    bio: 'Sleep coach with a short waiting room: a quarter of an hour is often enough to find what keeps you up.',
    online: true,
    available: true,
    costPerMinute: 100,
    tags: [skill('sleep'), 'language:en'],
    calendar: { days: 14, from: 8, to: 18, minutes: 15 },
    reviews: reviewsOf(now, [null, praise[6] ?? null]),
  },
  {
    id: 'expert-lena',
    name: 'Lena Brandt',
    bio: 'Sleep physician. My calls are free; I only charge for those that nobody joins.',
    online: false,
    available: false,
    costPerMinute: 0,
    noShowFee: 2500,
    tags: [skill('sleep'), 'language:en'],
    calendar: { days: 21, everyDays: 3, from: 16, to: 20, minutes: 30 },
  },
];

/**
 * Twenty given names and eleven family names have no common factor, so counting through both at
 * once gives 220 different pairs before one repeats. A change to the length of either list can
 * bring duplicates.
 */
const givenNames =
  'Alma Bruno Carla Dario Esther Felix Greta Hugo Irene Joel Kaya Linus Marta Nils Olga Pablo Quinn Rosa Simon Tilda'.split(
    ' ',
  );
const familyNames = 'Ashby Barros Calder Dunmore Eklund Fairley Garnet Holloway Ivarsson Jansen Kestrel'.split(' ');

/**
 * Five endings, combined with the six specialities of a large team, give thirty different bios,
 * more than the 28 members of the largest team.
 */
const backgrounds = [
  'Twelve years of practice, and still curious.',
  'Started out as a nurse on nights.',
  'Likes plain words and small steps.',
  'Teaches at the community college on Fridays.',
  'Works with people who have tried everything twice.',
];

/**
 * A short description from which teamMembers makes a whole group of experts.
 */
type Team = {
  /**
   * Selects the account, becomes part of the ids, as in expert-sleep-1, and is the skill name
   * where skillName is missing.
   */
  category: keyof typeof categoryAccounts;
  /** The last word of the skill tag by which the app filters the account. */
  skillName?: string;
  /**
   * Must not exceed 31, the distance between the name numbers of two teams. Beyond that, the last
   * members would have the same names as the first of the next team.
   */
  size: number;
  /**
   * Gets the position within the team, counted from zero. Without it, everybody in the team is
   * available.
   */
  isAvailable?: (index: number) => boolean;
  /**
   * Used in turn, so there may be fewer than members, but at least one is needed: an empty list
   * would put the word undefined into the bios.
   */
  specialities: string[];
};

/**
 * The position of a team decides the names of its members, and with them the paths of their
 * pictures. Reordering the teams gives people new names, although their ids stay.
 */
const teams: Team[] = [
  {
    // Together with Priya, the first page has twenty who are available, and there are more behind it.
    category: 'nutrition',
    size: 25,
    specialities: [
      'Plant-based cooking on a budget.',
      'Food for people with diabetes.',
      'Sports nutrition without powders.',
      'Meals for families with picky eaters.',
      'Allergies and how to shop with them.',
      'Eating well on the road.',
    ],
  },
  {
    // Five on the first page, and two on the second.
    category: 'activity',
    size: 28,
    // Seven of the 28 pass: 0, 4, 8, 12 and 16 are among the first twenty, 20 and 24 come after
    // them.
    isAvailable: (index) => index % 4 === 0,
    specialities: [
      'Running coach for people who don’t run.',
      'Strength after sixty.',
      'Back pain and how to move with it.',
      'Swimming, from the first length on.',
      'Training around shift work.',
      'Walking as a sport.',
    ],
  },
  { category: 'fasting', size: 2, specialities: ['First fasts and gentle ones.', 'Fasting and training together.'] },
  {
    category: 'mentalhealth',
    size: 2,
    specialities: ['Counsellor for worries that come at night.', 'Helps with change: new town, new job, new baby.'],
  },
  {
    category: 'mindful',
    skillName: 'meditation',
    size: 3,
    specialities: [
      'Breathing and body scans.',
      'Meditation for people who can’t sit still.',
      'Yoga, mostly on a chair.',
    ],
  },
  {
    category: 'sleep',
    size: 3,
    // Makes them offline as well, because online requires available.
    isAvailable: () => false,
    specialities: ['Insomnia without pills.', 'Sleep for new parents.', 'Jet lag and night shifts.'],
  },
  {
    category: 'weightloss',
    size: 3,
    specialities: ['Slow and lasting weight loss.', 'Weight and medication.', 'Keeping weight off after a diet.'],
  },
];

/**
 * Depends on positions alone, so the same person has the same name, price and skills in each
 * build, and only the dates of reviews move with the time.
 */
const teamMembers = (now: Date): Introduction[] =>
  teams.flatMap(({ category, skillName = category, size, isAvailable = () => true, specialities }, team) =>
    Array.from({ length: size }, (_, index) => {
      // Numbers people across the teams, which keeps their names apart. The first of the activity
      // team is 31, and 31 % 20 = 11 and 31 % 11 = 9 make Linus Jansen.
      const person = team * 31 + index;
      const available = isAvailable(index);
      // The remainders mix the cases. In the nutrition team, index 5 is available but offline,
      // since 5 % 3 is 2, costs 5 % 4 * 100 = 100 a minute and has the two reviews from
      // praise.slice(5, 7). An index divisible by three gets no reviews. In the activity team,
      // those who are available have indexes divisible by four, so their calls are free.
      return {
        id: `expert-${category}-${index + 1}`,
        accountId: categoryAccounts[category],
        name: `${givenNames[person % givenNames.length]} ${familyNames[person % familyNames.length]}`,
        bio: `${specialities[index % specialities.length]} ${backgrounds[index % backgrounds.length]}`,
        online: available && index % 3 !== 2,
        available,
        costPerMinute: (index % 4) * 100,
        tags: [skill(skillName)],
        // One of them isn't in the directory from which the app takes its experts.
        directories: category === 'weightloss' && index < 2 ? [weightLossDirectoryId] : undefined,
        reviews: reviewsOf(now, praise.slice(index % 8, (index % 8) + (index % 3))),
      };
    }),
  );

/**
 * Sets its own account and picture, which replace the defaults for the study's team and the path
 * made from the full name. Of the five reviews, the third gets the reply.
 */
const priya = (now: Date): Introduction => ({
  id: priyaAsCoach.expertId,
  accountId: priyaAsCoach.account,
  name: 'Priya Raman',
  bio: 'Dietitian and owner of Plants on Your Plate. Bring your shopping list, and we make three dinners out of it.',
  picture: '/pictures/people/priya',
  online: true,
  available: true,
  costPerMinute: 200,
  tags: [skill('nutrition')],
  reviews: reviewsOf(now, praise.slice(0, 5), 'It was a pleasure. Say hello to the lentils.'),
});

/**
 * The introduction is spread last, so whatever it sets wins over the defaults. An explicit
 * undefined would win too and leave, for example, no calendar. The picture's path comes from the
 * name, Grace Halloran giving grace-halloran, and replace changes just the first space, which is
 * enough for names of two words.
 */
const experts = (now: Date): Expert[] =>
  [...lakesideTeam(now), priya(now), ...teamMembers(now)].map((introduction) => ({
    accountId: lakesideCoaches,
    picture: `/pictures/people/${introduction.name.toLowerCase().replace(' ', '-')}`,
    calendar: office,
    reviews: [],
    ...introduction,
  }));

/**
 * Holds the start as a Date under a name of its own, so that it can't be mixed up with the text in
 * the finished row. Expert and tags may be left out.
 */
type Occasion = Omit<GroupSession, 'expertId' | 'tags' | 'startTime'> & Partial<GroupSession> & { startsAt: Date };

const week = 7 * day;

/**
 * Mixes the states that a session can be in: plenty of room, one spot left, full, free, paid, with
 * a fee for staying away, and already over.
 */
function groupSessions(now: Date): GroupSession[] {
  // Gives a full hour in local time, counted from today's date and not from the current hour. Days
  // beyond the end of a month roll over, so four days after 30 January is 3 February.
  const at = (days: number, hours: number) => new Date(now.getFullYear(), now.getMonth(), now.getDate() + days, hours);
  // The quick recipe begins on a full minute, three to four minutes ahead: at 12:00:20 the sum is
  // rounded up to 12:04. It lasts as long as its interval, so one round follows directly on the
  // other. The breakfast session lies two days back and has no repeatsEvery, which is what keeps
  // it in the past.
  const occasions: Occasion[] = [
    {
      id: 'session-quick-recipe',
      title: 'A Recipe in Five Minutes',
      description:
        'Tell us what is in your fridge, and we tell you what to make of it. Our dietitians take turns, day and night.',
      // Always about to start, so that joining a session can be tried at any time.
      startsAt: new Date(Math.ceil(now.getTime() / minute + 3) * minute),
      repeatsEvery: 5 * minute,
      minutes: 5,
      totalCost: 0,
      maxCustomers: 50,
      openSpots: 31,
      picture: '/pictures/scenes/lunch',
    },
    {
      id: 'session-shopping-list',
      title: 'One Shopping List, Five Dinners',
      description: 'We plan a week of dinners together. You leave with a list, a plan and fewer leftovers.',
      startsAt: at(2, 18),
      repeatsEvery: week,
      minutes: 60,
      totalCost: 1500,
      maxCustomers: 12,
      openSpots: 5,
      picture: '/pictures/scenes/market',
      video: '/videos/walk.mp4',
    },
    {
      id: 'session-ask-priya',
      title: 'Ask a Dietitian',
      description: 'Bring a question about food, or just listen to those of the others.',
      picture: '/pictures/scenes/questions',
      startsAt: at(3, 12),
      repeatsEvery: week,
      minutes: 45,
      totalCost: 0,
      maxCustomers: 30,
      openSpots: 18,
    },
    {
      id: 'session-more-plants',
      title: 'More Plants in Three Weeks',
      description: 'Three evenings, one new habit each. The group is small, so please only sign up if you can come.',
      startsAt: at(4, 19),
      repeatsEvery: 3 * week,
      minutes: 90,
      parts: 3,
      totalCost: 4500,
      noShowFee: 1000,
      maxCustomers: 8,
      openSpots: 1,
      picture: '/pictures/scenes/garden',
    },
    {
      id: 'session-knife-skills',
      title: 'Knife Skills for Beginners',
      description: 'Onions without tears, carrots without a trip to the doctor.',
      startsAt: at(5, 17),
      repeatsEvery: week,
      minutes: 60,
      totalCost: 2000,
      maxCustomers: 10,
      openSpots: 0,
      picture: '/pictures/scenes/kitchen',
    },
    {
      id: 'session-breakfast',
      title: 'Breakfast Beyond Toast',
      description: 'Six breakfasts that keep you going until lunch.',
      startsAt: at(-2, 9),
      minutes: 45,
      totalCost: 1000,
      maxCustomers: 12,
      openSpots: 4,
      picture: '/pictures/scenes/breakfast',
    },
    {
      id: 'session-wind-down',
      expertId: 'expert-lena',
      tags: [skill('sleep')],
      title: 'An Hour Before Bed',
      description: 'What to do, and what to leave, in the last hour of the day.',
      startsAt: at(1, 20),
      repeatsEvery: week,
      minutes: 60,
      totalCost: 0,
      noShowFee: 500,
      maxCustomers: 20,
      openSpots: 9,
      picture: '/pictures/scenes/midnight',
    },
  ];
  // Takes startsAt out, so that it doesn't end up in the stored row, and writes it as ISO text.
  // The defaults come before the spread, which lets the session about the hour before bed keep
  // Lena and the sleep tag.
  return occasions.map(({ startsAt, ...session }) => ({
    expertId: priyaAsCoach.expertId,
    tags: [skill('nutrition')],
    startTime: startsAt.toISOString(),
    ...session,
  }));
}

/**
 * Repeated calls in one process return the same coupon ids, since these are made when the module
 * loads; a new process has new ones. The three coupons belong to Maya and differ in percentage,
 * minutes and age, and one is marked as wellness.
 */
export const expertService = (now: Date): Seed => ({
  expertAccounts: accounts,
  experts: experts(now),
  groupSessions: groupSessions(now),
  coupons: [
    {
      id: couponIds.halfPrice,
      userId: mayaId,
      creationDate: new Date(now.getTime() - 3 * day).toISOString(),
      description: 'Half price on your next group session, or on the first 15 minutes of your next call.',
      percentOff: 50,
      minutes: 15,
    },
    {
      id: couponIds.welcome,
      userId: mayaId,
      creationDate: new Date(now.getTime() - 40 * day).toISOString(),
      description: 'Welcome! Your next group session is free, and so are the first 30 minutes of your next call.',
      percentOff: 100,
      minutes: 30,
    },
    {
      id: couponIds.employer,
      userId: mayaId,
      creationDate: new Date(now.getTime() - day).toISOString(),
      description: 'Your employer pays three quarters of your next hour with a coach.',
      percentOff: 75,
      minutes: 60,
      isWellness: true,
    },
  ],
});
