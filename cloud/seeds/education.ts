import { videoSitePaths } from '@/core/config/identifiers';
import { roots, sleepCode } from '../ontology';
import type { EducationContent, PartnerVideo } from '../rows';
import { day } from '../times';

type Item = [slug: string, type: EducationContent['type'], title: string, description: string, codes?: string[]];

const items: Item[] = [
  [
    'first-fast',
    'article',
    'Your first fast: start with the night',
    'Twelve hours between dinner and breakfast are a fast too. How to begin gently.',
  ],
  [
    'plants-on-your-plate',
    'article',
    'Thirty plants a week, without counting',
    'Herbs, nuts and beans count. Five shelves that make variety easy.',
    [roots.food],
  ],
  [
    'sleep-window',
    'article',
    'Find your sleep window',
    'Going to bed at the same time does more than sleeping longer at weekends.',
    [sleepCode],
  ],
  [
    'breathing-room',
    'video',
    'Three minutes of breathing room',
    'A short exercise for between two meetings.',
    ['007', roots.mindfulness],
  ],
  [
    'walk-after-dinner',
    'article',
    'Why a walk after dinner works',
    'Ten minutes on your feet take the edge off a meal.',
    [roots.activity],
  ],
  [
    'strong-at-home',
    'video',
    'Strong at home: eight moves, no weights',
    'A full round takes twelve minutes.',
    ['act-4'],
  ],
  ['better-breakfast', 'article', 'Breakfast that keeps you full', 'Protein, fibre, and why juice is not fruit.'],
  ['wind-down', 'video', 'Wind down with us', 'Soft stretches for the last quarter of an hour of the day.', ['006']],
  ['read-a-label', 'article', 'Read a food label in ten seconds', 'Three numbers tell you nearly everything.'],
  [
    'habit-stacking',
    'article',
    'Tie a new habit to an old one',
    'Brush your teeth, then stretch. The trick behind habits that stay.',
  ],
  ['hydration', 'article', 'How much water do you need?', 'Thirst is a good guide, with three exceptions.'],
  [
    'leafy-greens',
    'article',
    'What is a serving of leafy greens?',
    'Two open hands of raw leaves, or half a cup cooked.',
    ['food-4.3'],
  ],
  ['morning-light', 'article', 'Morning light sets your clock', 'Ten minutes outside help you fall asleep at night.'],
  ['last-coffee', 'article', 'When to have your last coffee', 'Half of the caffeine is still there six hours later.'],
  ['short-naps', 'article', 'The twenty-minute nap', 'Long enough to refresh, short enough to spare the night.'],
  ['take-the-stairs', 'article', 'Small moves add up', 'Stairs, errands and gardening count as exercise.'],
  ['bad-days', 'article', 'What to do after a bad day', 'Missing once is an accident. How not to miss twice.'],
  ['evening-walk', 'video', 'An evening walk by the lake', 'Come along at an easy pace.'],
  ['desk-break', 'video', 'A five-minute break from your desk', 'For neck, shoulders and wrists.'],
  ['one-pan-dinner', 'video', 'Dinner from one pan', 'Four vegetables, a tin of beans and twenty minutes.'],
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

export function educationContent(now: Date): EducationContent[] {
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

const workouts: [title: string, category: string, intensity: string, minutes: number, description: string][] = [
  ['Sunrise flow', 'Yoga', 'Low', 20, 'Wake up your spine with slow poses and long breaths.'],
  ['Sprint intervals', 'HIIT', 'High', 15, 'Short bursts and shorter rests. Keep a towel near.'],
  ['Strong core', 'Core', 'Medium', 12, 'Planks and twists that support your back.'],
  ['Hill climb', 'Cycling', 'Med-High', 65, 'An hour in the saddle, with three long climbs.'],
  ['Calm breathing', 'Breathwork', '0', 8, 'Breathe out for longer than you breathe in.'],
  ['Kitchen dance', 'Dance', 'Medium', 25, 'Easy steps that need no more room than a kitchen has.'],
  ['Full-body strength', 'Strength', 'High', 45, 'Squats, presses and rows with light weights.'],
  ['Evening stretch', 'Flexibility', 'Low', 10, 'Loosen hips and shoulders before bed.'],
  ['First punches', 'Martial Arts', 'Medium', 30, 'Learn four punches and put them together.'],
  ['Brisk walk', 'Cardio', 'Low', 30, 'Raise your pulse without leaving the living room.'],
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
