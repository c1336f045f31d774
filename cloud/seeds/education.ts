/*
 * Provides the articles and videos to learn from, and a separate list of workout videos from
 * partners. Both start as short tables whose texts pass through t when the module loads. The slug
 * of an item leads to its id, its address and its picture, and its position decides how old it is
 * and which form a video's link takes. Publishing dates are relative to the time given to
 * educationContent, whereas the partner videos have no dates and are a constant.
 */
import { videoSitePaths } from '@/core/config/identifiers';
import { roots, sleepCode } from '../ontology';
import type { EducationContent, PartnerVideo } from '../rows';
import { t } from '../texts';
import { day } from '../times';

/**
 * The slug has to be unique, since the id is made from it. For videos, its first 11 characters
 * have to be unique too, because the rest is cut off in the link. Without codes, the finished row
 * has undefined there.
 */
type Item = [slug: string, type: EducationContent['type'], title: string, description: string, codes?: string[]];

/**
 * Newest first. A row put in the middle makes the later ones nine days older, and it also changes
 * the link form of the videos behind it, which depends on whether their index is odd. As the list
 * stands, desk-break at index 18 is the one video with a short link; the others have odd indexes
 * and get the long form.
 */
const items: Item[] = [
  [
    'first-fast',
    'article',
    t('Your first fast: start with the night'),
    t('Twelve hours between dinner and breakfast are a fast too. How to begin gently.'),
  ],
  [
    'plants-on-your-plate',
    'article',
    t('Thirty plants a week, without counting'),
    t('Herbs, nuts and beans count. Five shelves that make variety easy.'),
    [roots.food],
  ],
  [
    'sleep-window',
    'article',
    t('Find your sleep window'),
    t('Going to bed at the same time does more than sleeping longer at weekends.'),
    [sleepCode],
  ],
  [
    'breathing-room',
    'video',
    t('Three minutes of breathing room'),
    t('A short exercise for between two meetings.'),
    ['007', roots.mindfulness],
  ],
  [
    'walk-after-dinner',
    'article',
    t('Why a walk after dinner works'),
    t('Ten minutes on your feet take the edge off a meal.'),
    [roots.activity],
  ],
  [
    'strong-at-home',
    'video',
    t('Strong at home: eight moves, no weights'),
    t('A full round takes twelve minutes.'),
    ['act-4'],
  ],
  ['better-breakfast', 'article', t('Breakfast that keeps you full'), t('Protein, fibre, and why juice is not fruit.')],
  [
    'wind-down',
    'video',
    t('Wind down with us'),
    t('Soft stretches for the last quarter of an hour of the day.'),
    ['006'],
  ],
  ['read-a-label', 'article', t('Read a food label in ten seconds'), t('Three numbers tell you nearly everything.')],
  [
    'habit-stacking',
    'article',
    t('Tie a new habit to an old one'),
    t('Brush your teeth, then stretch. The trick behind habits that stay.'),
  ],
  ['hydration', 'article', t('How much water do you need?'), t('Thirst is a good guide, with three exceptions.')],
  [
    'leafy-greens',
    'article',
    t('What is a serving of leafy greens?'),
    t('Two open hands of raw leaves, or half a cup cooked.'),
    ['food-4.3'],
  ],
  [
    'morning-light',
    'article',
    t('Morning light sets your clock'),
    t('Ten minutes outside help you fall asleep at night.'),
  ],
  [
    'last-coffee',
    'article',
    t('When to have your last coffee'),
    t('Half of the caffeine is still there six hours later.'),
  ],
  ['short-naps', 'article', t('The twenty-minute nap'), t('Long enough to refresh, short enough to spare the night.')],
  ['take-the-stairs', 'article', t('Small moves add up'), t('Stairs, errands and gardening count as exercise.')],
  ['bad-days', 'article', t('What to do after a bad day'), t('Missing once is an accident. How not to miss twice.')],
  ['evening-walk', 'video', t('An evening walk by the lake'), t('Come along at an easy pace.')],
  ['desk-break', 'video', t('A five-minute break from your desk'), t('For neck, shoulders and wrists.')],
  ['one-pan-dinner', 'video', t('Dinner from one pan'), t('Four vegetables, a tin of beans and twenty minutes.')],
];

/** The app also uses a thumbnail as the icon of its kind, so these must match the other kinds' illustrations. */
const drawings: Record<string, string> = {
  'breathing-room': 'breathing',
  'leafy-greens': 'vegetables',
  'sleep-window': 'sleep',
  'strong-at-home': 'strength',
  'wind-down': 'yoga',
};

/** IDs on the video site have 11 characters. */
const videoIdOf = (slug: string) => slug.padEnd(11, '_').slice(0, 11);

/** Editors paste both the long and the short form of a video's link. */
const videoLink = (slug: string, index: number) =>
  index % 2 ? `${videoSitePaths.main}/watch?v=${videoIdOf(slug)}` : `${videoSitePaths.shortLinks}/${videoIdOf(slug)}`;

/**
 * Call it with the same time as the rest of the seed, so that the ages fit together. A video's id
 * is its slug, cut or filled up to 11 characters: breathing-room becomes breathing-r, and
 * wind-down becomes wind-down__. Articles keep their whole slug in a path on the app's own server.
 */
export function educationContent(now: Date): EducationContent[] {
  // The first item is 0 * 9 + 2 = 2 days old, the second 11 and the twentieth 173, so none lies in
  // the future. A slug that is missing from drawings falls back to a scene named after it, which
  // means that a new item needs a picture of that name.
  return items.map(([slug, type, title, description, codes], index) => ({
    id: `education-${slug}`,
    title,
    description,
    type,
    url: type === 'video' ? videoLink(slug, index) : `/cdn/learn/${slug}`,
    thumbnail: drawings[slug] ? `/pictures/practices/${drawings[slug]}` : `/pictures/scenes/${slug}-thumbnail`,
    publishedDate: new Date(now.getTime() - (index * 9 + 2) * day).toISOString(),
    status: 'active',
    codes,
  }));
}

/**
 * The minutes become seconds in the finished row: 20 turns into a duration of 1200. The ids count
 * from workout-1 by position, so a new row in the middle renames those behind it along with their
 * thumbnails. The last row is the one that goes without thumbnail and file. A row added at the end
 * takes over that role, and Brisk walk then gets both. The rows with a file share the same one.
 */
const workouts: [title: string, category: string, intensity: string, minutes: number, description: string][] = [
  [t('Sunrise flow'), 'Yoga', 'Low', 20, t('Wake up your spine with slow poses and long breaths.')],
  [t('Sprint intervals'), 'HIIT', 'High', 15, t('Short bursts and shorter rests. Keep a towel near.')],
  [t('Strong core'), 'Core', 'Medium', 12, t('Planks and twists that support your back.')],
  [t('Hill climb'), 'Cycling', 'Med-High', 65, t('An hour in the saddle, with three long climbs.')],
  [t('Calm breathing'), 'Breathwork', '0', 8, t('Breathe out for longer than you breathe in.')],
  [t('Kitchen dance'), 'Dance', 'Medium', 25, t('Easy steps that need no more room than a kitchen has.')],
  [t('Full-body strength'), 'Strength', 'High', 45, t('Squats, presses and rows with light weights.')],
  [t('Evening stretch'), 'Flexibility', 'Low', 10, t('Loosen hips and shoulders before bed.')],
  [t('First punches'), 'Martial Arts', 'Medium', 30, t('Learn four punches and put them together.')],
  [t('Brisk walk'), 'Cardio', 'Low', 30, t('Raise your pulse without leaving the living room.')],
];

/** The last video has neither a thumbnail nor a file. */
export const partnerVideos = workouts.map(
  ([title, category, intensity, minutes, description], index): PartnerVideo => ({
    id: `workout-${index + 1}`,
    title,
    description,
    category,
    intensity,
    duration: minutes * 60,
    ...(index < workouts.length - 1 && {
      thumbnail: `/pictures/scenes/workout-${index + 1}`,
      file: '/videos/walk.mp4',
    }),
  }),
);
