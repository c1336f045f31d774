import { codeSystems } from '@/core/config/codeSystems';
import { pillarMetrics } from '../ontology';
import type { Tracker, TrackerUnit } from '../rows';

const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

const count = (one: string, other: string, target: number, more: Partial<TrackerUnit> = {}): TrackerUnit => ({
  code: `{${one}}`,
  unit: other,
  system: codeSystems.ucum,
  display: capitalized(other),
  displayOne: `{{count}} ${capitalized(one)}`,
  displayOther: `{{count}} ${capitalized(other)}`,
  default: true,
  target,
  ...more,
});

const time = (unit: 'minutes' | 'hours', target: number, more: Partial<TrackerUnit> = {}): TrackerUnit => ({
  ...count(unit.slice(0, -1), unit, target, more),
  code: unit === 'hours' ? 'h' : 'min',
});

type Row = [id: string, name: string, icon: string, color: string, description: string, units: TrackerUnit[]];

const amounts: Row[] = [
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0001',
    'Water',
    'water',
    '#02BFF1',
    'A glass is about 250 ml. Most people feel well with six to eight a day.',
    [count('glass', 'glasses', 8)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0002',
    'Steps',
    'walking',
    '#35C98B',
    'Every walk counts: the stairs, the shop, the way to the bus.',
    [count('step', 'steps', 8000, { increment: 500 })],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0003',
    'Fruit',
    'apple',
    '#FF6B6B',
    'One serving fits in your hand. Fresh and frozen both count.',
    [count('serving', 'servings', 2)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0004',
    'Vegetables',
    'plant',
    '#8BCB3D',
    'One serving is a cup of salad or half a cup of cooked vegetables.',
    [count('serving', 'servings', 5)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0005',
    'Flossing',
    'flossing',
    '#7FD6E8',
    'Once a day, before you brush.',
    [count('time', 'times', 1)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0006',
    'Good moments',
    'smile',
    '#FFC247',
    'Note what went well today, however small.',
    [count('moment', 'moments', 3)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0007',
    'Sugary drinks',
    'soda',
    '#F08A4B',
    'Soft drinks, juice and sweetened coffee. Fewer is better.',
    [count('drink', 'drinks', 1)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0008',
    'Alcohol',
    'cocktail',
    '#C77DFF',
    'A small beer, a glass of wine or a single spirit is one drink.',
    [count('drink', 'drinks', 1)],
  ],
];

const durations: Row[] = [
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0009',
    'Reading',
    'book-open',
    '#F4A259',
    'Books, magazines, or a story for somebody else.',
    [time('minutes', 30, { increment: 5 }), time('hours', 1, { default: false })],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0010',
    'Music',
    'music',
    '#B75BFF',
    'Time spent playing, singing or listening without doing anything else.',
    [time('minutes', 20, { increment: 5 })],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0011',
    'Time outdoors',
    'running',
    '#4CC38A',
    'Daylight helps you sleep and lifts your mood.',
    [time('minutes', 45, { increment: 15 }), time('hours', 1, { default: false })],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0012',
    'Screen-free evening',
    'moon',
    '#6C8CFF',
    'Time without phone, tablet or television before you go to bed.',
    [time('minutes', 60, { increment: 15 }), time('hours', 1, { default: false })],
  ],
];

const pillars: [Row, resourceType: Tracker['resourceType']][] = [
  [
    [
      pillarMetrics.activity,
      'Activity',
      'running',
      '#FF8A3D',
      'All movement that makes you breathe faster.',
      [time('minutes', 30, { increment: 10, quickAddAmount: 15, stepAmount: 5 })],
    ],
    'Procedure',
  ],
  [
    [
      pillarMetrics.mindfulness,
      'Mindfulness',
      'sitting',
      '#B75BFF',
      'Breathing, meditation, yoga or prayer.',
      [time('minutes', 20, { increment: 5, quickAddAmount: 10, stepAmount: 5 })],
    ],
    'Procedure',
  ],
  [
    [
      pillarMetrics.nutrition,
      'Nutrition',
      'plant',
      '#7ED957',
      'Servings of fruit, vegetables, legumes, nuts and whole grains.',
      [count('serving', 'servings', 5)],
    ],
    'Observation',
  ],
  [
    [
      pillarMetrics.sleep,
      'Sleep',
      'moon',
      '#5B9DFF',
      'Time asleep, naps included.',
      [time('hours', 7, { increment: 1 })],
    ],
    'Procedure',
  ],
];

const forSleepers = ['Reading', 'Screen-free evening', 'Alcohol', 'Sleep', 'Mindfulness'];

/** The first project uses all the trackers, the second only those related to sleep. */
export function projectTrackers(projectId: string, sleepProjectId: string): Tracker[] {
  const tracker = (
    family: 'trackTileValue' | 'trackTilePillarValue',
    resourceType: Tracker['resourceType'],
    row: Row,
  ): Tracker => {
    const [id, name, icon, color, description, units] = row;
    const projectIds = forSleepers.includes(name) ? [projectId, sleepProjectId] : [projectId];
    return {
      id,
      projectIds,
      name,
      description,
      resourceType,
      system: codeSystems[family],
      code: id,
      color,
      icon,
      units,
    };
  };
  return [
    ...amounts.map((row) => tracker('trackTileValue', 'Observation', row)),
    ...durations.map((row) => tracker('trackTileValue', 'Procedure', row)),
    ...pillars.map(([row, resourceType]) => tracker('trackTilePillarValue', resourceType, row)),
  ];
}
