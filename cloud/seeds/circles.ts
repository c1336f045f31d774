/*
 * Defines the community circles and their memberships as constants that don't depend on the
 * current time. Both lists come from one table of introductions, in which people appear by given
 * name, and byName turns those names into user ids. A circle starts as an open, public one, and
 * its entry in differences is laid over that.
 */
import type { Circle, CircleMember } from '../rows';
import { priyaAsCoach } from './experts';
import { byName, people } from './people';

/**
 * The fields go by position, and both mappings below skip some of them with empty commas, so a new
 * field belongs at the end or has to be added to both patterns.
 */
type Introduction = [id: string, name: string, owner: string, topic: string, members: string[], description: string];

/**
 * An owner isn't repeated among the members, because circleMembers puts the owner in front, and a
 * second mention would give two rows with the same id. That is why Everyday Habits filters Jonas
 * out of the full list of people.
 */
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
  [
    'circle-habits',
    'Everyday Habits',
    'Jonas',
    'HEALTHY_AGING',
    people.map(({ givenName }) => givenName).filter((name) => name !== 'Jonas'),
    'One small habit a week, tried together. Everybody is welcome, and every day is a good day to start.',
  ],
  [
    'circle-early',
    'Early Risers',
    'Maya',
    'EXERCISE',
    ['Mei', 'Elena', 'Noah', 'Kofi', 'Leo', 'Sofia'],
    'A few friends who are out of the door before the sun is up.',
  ],
  [
    'circle-runners',
    'Runners in Their Thirties',
    'Leo',
    'EXERCISE',
    ['Amara', 'Samuel', 'Yara'],
    'Training plans that fit between work, children and sleep.',
  ],
  [
    'circle-kitchen',
    'The Coached Kitchen',
    'Priya',
    'NUTRITION',
    ['Samuel', 'Sofia', 'Arjun'],
    'A meal plan every week, and a dietitian who answers your questions.',
  ],
  [
    'circle-sauna',
    'Sauna and Snow',
    'Hanna',
    'HEALTHY_AGING',
    ['Noah', 'Oskar'],
    'Hot, cold, tea. For everybody who likes winter, or wants to.',
  ],
];

/** How a circle differs from an open public one with a picture. */
const differences: Record<string, Partial<Circle>> = {
  'circle-lakeside': { type: 'private', accountId: 'lakeside', geographicalArea: 'Duluth, Minnesota' },
  'circle-early': { type: 'private' },
  'circle-runners': {
    restrictions: {
      age: { min: 30, max: 39 },
      exercisePattern: { allowed: ['weekly', 'multiple_times_per_week', 'every_day'] },
    },
  },
  'circle-plants': { coach: priyaAsCoach },
  'circle-kitchen': { subscription: { fee: 999, currency: 'usd' }, coach: priyaAsCoach },
  'circle-sauna': { image: undefined },
  // Their ids would give them the same colours as their neighbours in the lists.
  'circle-sleep': { image: '/pictures/scenes/midnight' },
  'circle-first-fast': { image: '/pictures/scenes/dawn' },
  'circle-quiet': { image: '/pictures/scenes/meadow' },
};

/**
 * The spread of differences comes last so that its values win. For the sauna circle, an explicit
 * undefined removes the default image, and a circle without an entry keeps the defaults, since
 * spreading undefined adds nothing. The values are replaced whole and not merged, so an entry with
 * forumSettings would have to bring all of them.
 */
export const circles = introductions.map(
  ([id, name, owner, topic, , description]): Circle => ({
    id,
    name,
    description,
    type: 'public',
    ownerId: byName(owner).id,
    image: `/pictures/scenes/${id}`,
    topicFocus: [topic],
    preferredLanguage: 'en',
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
    ...differences[id],
  }),
);

/**
 * Gives one row for each person in a circle, the owner first and as the sole admin. Lakeside
 * Walkers, with an owner and five members, gets six rows.
 */
export const circleMembers = introductions.flatMap(([circleId, , owner, , members]) =>
  [owner, ...members].map((name): CircleMember => {
    // The id joins circle and user with a space, the same form that withChallenges uses for the
    // circles of challenges.
    const userId = byName(name).id;
    const joinedAt = '2025-09-01T12:00:00.000Z';
    return { id: `${circleId} ${userId}`, circleId, userId, joinedAt, isAdmin: name === owner };
  }),
);
