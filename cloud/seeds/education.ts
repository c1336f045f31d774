import { roots, sleepCode } from '../ontology';
import type { EducationContent } from '../rows';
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
];

/** The app also uses a thumbnail as the icon of its kind, so these must match the other kinds' illustrations. */
const drawings: Record<string, string> = {
  'breathing-room': 'breathing',
  'leafy-greens': 'vegetables',
  'sleep-window': 'sleep',
  'strong-at-home': 'strength',
  'wind-down': 'yoga',
};

export function educationContent(now: Date): EducationContent[] {
  return items.map(([slug, type, title, description, codes], index) => ({
    id: `education-${slug}`,
    title,
    description,
    type,
    url: `/cdn/learn/${slug}`,
    thumbnail: drawings[slug] ? `/pictures/practices/${drawings[slug]}` : `/pictures/scenes/${slug}`,
    publishedDate: new Date(now.getTime() - (index * 9 + 2) * day).toISOString(),
    status: 'active',
    codes,
  }));
}
