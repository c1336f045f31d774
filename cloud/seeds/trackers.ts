/*
 * Builds the seed trackers for two projects. The trackers are written as short tuples in three
 * lists, with unitOf filling in what their units have in common, and these lists are made once,
 * when the module loads. projectTrackers then turns each tuple into a Tracker. The list that a
 * tuple stands in decides its code system, and its name alone decides whether the second project
 * gets it too.
 */
import { codeSystems } from '@/core/config/codeSystems';
import { pillarMetrics } from '../ontology';
import type { Tracker, TrackerUnit } from '../rows';
import { t } from '../texts';

/** By the name that is stored with each amount. */
const units = {
  drinks: { code: '{drink}', display: t('Drinks'), displayOne: '{{count}} Drink', displayOther: '{{count}} Drinks' },
  glasses: { code: '{glass}', display: t('Glasses'), displayOne: '{{count}} Glass', displayOther: '{{count}} Glasses' },
  hours: { code: 'h', display: t('Hours'), displayOne: '{{count}} Hour', displayOther: '{{count}} Hours' },
  minutes: { code: 'min', display: t('Minutes'), displayOne: '{{count}} Minute', displayOther: '{{count}} Minutes' },
  moments: {
    code: '{moment}',
    display: t('Moments'),
    displayOne: '{{count}} Moment',
    displayOther: '{{count}} Moments',
  },
  servings: {
    code: '{serving}',
    display: t('Servings'),
    displayOne: '{{count}} Serving',
    displayOther: '{{count}} Servings',
  },
  // In small letters, because a tracker has the same name, and Arabic distinguishes the two.
  steps: { code: '{step}', display: t('steps'), displayOne: '{{count}} Step', displayOther: '{{count}} Steps' },
  times: { code: '{time}', display: t('Times'), displayOne: '{{count}} Time', displayOther: '{{count}} Times' },
};

/**
 * The spread of `more` comes last, so it can replace anything set before it. For example,
 * unitOf('hours', 1, { default: false }) takes code 'h' and the display texts from `units`, then
 * ends up with target 1 and default false. Because default starts as true, a row with two units
 * has to turn it off for one of them.
 */
const unitOf = (unit: keyof typeof units, target: number, more: Partial<TrackerUnit> = {}): TrackerUnit => ({
  ...units[unit],
  unit,
  system: codeSystems.ucum,
  default: true,
  target,
  ...more,
});

/**
 * The first five entries are all strings, so the compiler doesn't notice if two of them are
 * swapped. Their order must match the destructuring in projectTrackers.
 */
type Row = [id: string, name: string, icon: string, color: string, description: string, units: TrackerUnit[]];

/**
 * Things that are counted, which become Observations. Each id also serves as the tracker's code,
 * so no two rows may share one.
 */
const amounts: Row[] = [
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0001',
    t('Water'),
    'water',
    '#02BFF1',
    t('A glass is about 250 ml. Most people feel well with six to eight a day.'),
    [unitOf('glasses', 8)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0002',
    t('Steps'),
    'walking',
    '#35C98B',
    t('Every walk counts: the stairs, the shop, the way to the bus.'),
    [unitOf('steps', 8000, { increment: 500 })],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0003',
    t('Fruit'),
    'apple',
    '#FF6B6B',
    t('One serving fits in your hand. Fresh and frozen both count.'),
    [unitOf('servings', 2)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0004',
    t('Vegetables'),
    'plant',
    '#8BCB3D',
    t('One serving is a cup of salad or half a cup of cooked vegetables.'),
    [unitOf('servings', 5)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0005',
    t('Flossing'),
    'flossing',
    '#7FD6E8',
    t('Once a day, before you brush.'),
    [unitOf('times', 1)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0006',
    t('Good moments'),
    'smile',
    '#FFC247',
    t('Note what went well today, however small.'),
    [unitOf('moments', 3)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0007',
    t('Sugary drinks'),
    'soda',
    '#F08A4B',
    t('Soft drinks, juice and sweetened coffee. Fewer is better.'),
    [unitOf('drinks', 1)],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0008',
    t('Alcohol'),
    'cocktail',
    '#C77DFF',
    t('A small beer, a glass of wine or a single spirit is one drink.'),
    [unitOf('drinks', 1)],
  ],
];

/**
 * Things measured in time, which become Procedures. Where a row offers minutes and hours, each
 * unit has its own target and neither is converted from the other: time outdoors has 45 minutes or
 * 1 hour.
 */
const durations: Row[] = [
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0009',
    t('Reading'),
    'book-open',
    '#F4A259',
    t('Books, magazines, or a story for somebody else.'),
    [unitOf('minutes', 30, { increment: 5 }), unitOf('hours', 1, { default: false })],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0010',
    t('Music'),
    'music',
    '#B75BFF',
    t('Time spent playing, singing or listening without doing anything else.'),
    [unitOf('minutes', 20, { increment: 5 })],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0011',
    t('Time outdoors'),
    'running',
    '#4CC38A',
    t('Daylight helps you sleep and lifts your mood.'),
    [unitOf('minutes', 45, { increment: 15 }), unitOf('hours', 1, { default: false })],
  ],
  [
    '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0012',
    t('Screen-free evening'),
    'moon',
    '#6C8CFF',
    t('Time without phone, tablet or television before you go to bed.'),
    [unitOf('minutes', 60, { increment: 15 }), unitOf('hours', 1, { default: false })],
  ],
];

/**
 * These ids come from pillarMetrics instead of being written here. Each row carries its own
 * resource type because the list is mixed: nutrition counts servings and is an Observation, while
 * the other three are durations and Procedures.
 */
const pillars: [Row, resourceType: Tracker['resourceType']][] = [
  [
    [
      pillarMetrics.activity,
      t('Activity'),
      'running',
      '#FF8A3D',
      t('All movement that makes you breathe faster.'),
      [unitOf('minutes', 30, { increment: 10, quickAddAmount: 15, stepAmount: 5 })],
    ],
    'Procedure',
  ],
  [
    [
      pillarMetrics.mindfulness,
      t('Mindfulness'),
      'sitting',
      '#B75BFF',
      t('Breathing, meditation, yoga or prayer.'),
      [unitOf('minutes', 20, { increment: 5, quickAddAmount: 10, stepAmount: 5 })],
    ],
    'Procedure',
  ],
  [
    [
      pillarMetrics.nutrition,
      t('Nutrition'),
      'plant',
      '#7ED957',
      t('Servings of fruit, vegetables, legumes, nuts and whole grains.'),
      [unitOf('servings', 5)],
    ],
    'Observation',
  ],
  [
    [
      pillarMetrics.sleep,
      t('Sleep'),
      'moon',
      '#5B9DFF',
      t('Time asleep, naps included.'),
      [unitOf('hours', 7, { increment: 1 })],
    ],
    'Procedure',
  ],
];

/**
 * Must repeat the names in the rows exactly. A tracker renamed only there drops out of the second
 * project without an error.
 */
const forSleepers = ['Reading', 'Screen-free evening', 'Alcohol', 'Sleep', 'Mindfulness'];

/** The first project uses all the trackers, the second only those related to sleep. */
export function projectTrackers(projectId: string, sleepProjectId: string): Tracker[] {
  const tracker = (
    family: 'trackTileValue' | 'trackTilePillarValue',
    resourceType: Tracker['resourceType'],
    row: Row,
  ): Tracker => {
    // Within this function, `units` is the row's own list and hides the module's table of the same
    // name.
    const [id, name, icon, color, description, units] = row;
    // 'Sleep' is in the list and gets both project ids, whereas 'Water' gets only the first. A
    // shared tracker is thus one row with two projects, not two rows.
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
  // Gives 8 + 4 + 4 = 16 trackers, five of which also belong to the second project. Each call
  // makes new trackers, but their unit lists are the same objects every time, so changing one in
  // place would affect later calls.
  return [
    ...amounts.map((row) => tracker('trackTileValue', 'Observation', row)),
    ...durations.map((row) => tracker('trackTileValue', 'Procedure', row)),
    ...pillars.map(([row, resourceType]) => tracker('trackTilePillarValue', resourceType, row)),
  ];
}
