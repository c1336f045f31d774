import { codeSystems } from '@/core/config/codeSystems';

/** A concept of the terminology that every project uses. */
export type Concept = {
  id: string;
  system: string;
  code: string;
  display: string;
  parent?: string;
  /** The same answer in public terminologies. */
  equivalents?: { system: string; code: string; display: string }[];
  content?: { title: string; description: string; thumbnail?: string; url?: string };
};

export const sleepCode = '258158006';

const { activity, nutrition, snomed, trackTileValue, trackTilePillarValue } = codeSystems;

type Branch = string | [display: string, below: Branch[]];

/** Builds concepts with codes by position. */
function tree(system: string, parent: string, branches: Branch[], prefix: string): Concept[] {
  return branches.flatMap((branch, index) => {
    const code = `${prefix}${index + 1}`;
    const [display, below] = typeof branch === 'string' ? [branch, []] : branch;
    return [{ id: code, system, code, display, parent }, ...tree(system, code, below, `${code}.`)];
  });
}

export const roots = { activity: '000', mindfulness: '011', food: '453091d6-3c20-467a-8a41-c555fd62920e' };

// The tracker editor treats the deepest level that it loads as the kinds, and the one above it as the categories. It
// loads three levels below a root, so all branches of a root need the same depth. Only foods may have a fourth level.

const activities = tree(
  activity,
  roots.activity,
  [
    ['Cardio', ['Cycling', 'Dancing', 'Hiking', 'Rowing', 'Running', 'Swimming', 'Walking']],
    ['Flexibility & Balance', ['Pilates', 'Stretching', 'Tai Chi']],
    ['HIIT', ['Circuit Training', 'Interval Running']],
    ['Strength Training', ['Bodyweight', 'Resistance Bands', 'Weight Lifting']],
  ],
  'act-',
);

const mindful = [
  ['003', 'Meditating'],
  ['006', 'Mindful Yoga'],
  ['007', 'Breathing'],
  ['008', 'Prayer'],
].map(([code = '', display = '']) => ({ id: code, system: activity, code, display, parent: roots.mindfulness }));

const foods = tree(
  nutrition,
  roots.food,
  [
    [
      'Fruits',
      [
        ['Berries', ['Blueberries', 'Raspberries', 'Strawberries']],
        ['Citrus Fruits', ['Grapefruit', ['Oranges', ['Blood Oranges', 'Navel Oranges']], 'Tangerines']],
        ['Orchard Fruits', [['Apples', ['Green Apples', 'Red Apples']], 'Cherries', 'Pears']],
        ['Tropical Fruits', ['Bananas', 'Mangoes', 'Pineapple']],
      ],
    ],
    [
      'Nuts/Seeds/Oils',
      [
        ['Nuts', ['Almonds', 'Hazelnuts', 'Walnuts']],
        ['Oils', ['Flaxseed Oil', 'Olive Oil']],
        ['Seeds', ['Chia Seeds', 'Pumpkin Seeds', 'Sunflower Seeds']],
      ],
    ],
    [
      'Starchy',
      [
        ['Grains', ['Barley', 'Oats', 'Quinoa']],
        ['Legumes', [['Beans', ['Black Beans', 'Kidney Beans', 'White Beans']], 'Chickpeas', 'Lentils']],
        ['Tubers', ['Sweet Potatoes', 'Yams']],
      ],
    ],
    [
      'Vegetables',
      [
        ['Cabbages', ['Broccoli', 'Cauliflower', 'Red Cabbage']],
        ['Roots', ['Beets', 'Carrots', 'Radishes']],
        ['Leafy Greens', ['Kale', 'Lettuce', 'Spinach']],
        ['Garden Vegetables', ['Cucumbers', ['Peppers', ['Green Peppers', 'Red Peppers']], 'Tomatoes']],
      ],
    ],
  ],
  'food-',
);

const conditions = [
  'Type 2 Diabetes',
  'Hypertension',
  'Heart Disease',
  'Cancer',
  'COPD',
  'Asthma',
  "Alzheimer's",
  "Parkinson's",
  'Autoimmune',
  'Multiple Sclerosis',
  'None',
];

/** The questions of the health profile: system, code of the question, its answers in order. */
const questions: [system: keyof typeof codeSystems, code: string, answers: string[]][] = [
  ['tobacco', '235d250b-086f-4982-b851-556ab223f53e', ['Never', 'Former', 'Occasionally', 'Every day']],
  [
    'race',
    'abc8b043-a744-44cf-baf1-4bd8735ade5a',
    ['Asian', 'Black', 'Native American', 'Pacific Islander', 'White', 'Other'],
  ],
  [
    'educationLevel',
    '8c320a6e-173f-4dee-8e4e-7fdd5b8dcb72',
    [
      'Elementary school',
      'High school',
      'Associate or technical degree',
      'Baccalaureate degree',
      'Graduate degree',
      'Post graduate degree',
    ],
  ],
  [
    'primaryConcern',
    'fb5728ff-929d-482f-b392-3d8a45d55094',
    ['Losing Weight', 'Healthy Aging', 'Increasing Fitness', 'Fighting Cancer', 'Preventing Chronic Disease', 'Other'],
  ],
  [
    'occupationCategory',
    'cbc45311-3ef2-45a0-a8bd-e8e81c67b697',
    [
      'Architecture or Engineering',
      'Arts, Design, Entertainment, Sports, or Media',
      'Building, Grounds Cleaning, or maintenance',
      'Business or Financial Operations',
      'Community or Social Services',
      'Computer or Mathematical',
      'Construction or Extraction',
      'Education, Training, or Library',
      'Family Management or Full Time Caregiver',
      'Farming, Fishing, or Forestry',
      'Food Preparation or Serving',
      'Healthcare Practitioners or Technical Healthcare',
      'Healthcare Support',
      'Installation, Maintenance, or Repair',
      'Law or related',
      'Physical or Social Sciences',
      'Management',
      'Military',
      'Office and Administration Support',
      'Personal Care or Service',
      'Production and Manufacturing',
      'Protective Services',
      'Sales or related',
      'Student',
      'Transportation or Material Moving',
      'Other/None',
    ],
  ],
  ['diagnosedConditions', '4026b94d-7493-40e2-a341-89affc3b3002', conditions],
  ['stressLevel', '7a76498d-236a-42ef-a276-e0aedda40e3a', ['Very low', 'Low', 'Moderate', 'High', 'Very high']],
  [
    'exercisePattern',
    '806dbbc0-b1e1-477d-b347-96b35e5154cd',
    ['Never', 'Occasionally', 'Weekly', 'Multiple times per week', 'Every day'],
  ],
  ['familyConditions', '2cac5110-ce2c-49e2-b0bd-db97219f10af', conditions],
  [
    'dietaryPattern',
    '2b4e72dc-dfd1-4565-b377-1784fe3c8b61',
    ['Vegan', 'Vegetarian', 'Mostly Plants', 'Western', 'Paleo', 'Keto', 'Other'],
  ],
  [
    'wellnessProfessional',
    'cd96502a-1a35-4c6b-bec3-f29d25ed9151',
    ['No', 'Physician', 'Nurse', 'Dietitian', 'Personal trainer', 'Health coach'],
  ],
];

/** The public terminologies that know an answer: one, two and none in turn. */
const terminologies = [[codeSystems.snomed], [codeSystems.snomed, codeSystems.loinc], []];

const answers = questions.flatMap(([name, question, texts]) =>
  texts.map((display, index): Concept => {
    const code = String((index + 1) * 10).padStart(4, '0');
    const systems = terminologies[index % terminologies.length] ?? [];
    return {
      id: `${name}-${code}`,
      system: codeSystems[name],
      code,
      display,
      parent: question,
      equivalents: systems.map((system) => ({ system, code: `${question.slice(0, 8)}-${code}`, display })),
    };
  }),
);

/** The metric ids of the pillar trackers. Each is the parent of its pillar's root concept. */
export const pillarMetrics = {
  activity: '5d9e8c30-7a44-4b1c-8a55-2f6b9d1e0001',
  mindfulness: '5d9e8c30-7a44-4b1c-8a55-2f6b9d1e0002',
  nutrition: '5d9e8c30-7a44-4b1c-8a55-2f6b9d1e0003',
  sleep: '5d9e8c30-7a44-4b1c-8a55-2f6b9d1e0004',
};

const tops: Concept[] = [
  [activity, roots.activity, 'Activity', pillarMetrics.activity],
  [activity, roots.mindfulness, 'Mindful', pillarMetrics.mindfulness],
  [nutrition, roots.food, 'Healthy Plants', pillarMetrics.nutrition],
  [snomed, sleepCode, 'Sleep', pillarMetrics.sleep],
].map(([system = '', code = '', display = '', parent]) => ({ id: code, system, code, display, parent }));

export const concepts: Concept[] = [...tops, ...activities, ...mindful, ...foods, ...answers];

/** Maps a tracker family's code to its code system. Every code in that system counts as its descendant. */
const families: Record<string, string> = {
  'f0ff8f26-eb4d-4322-9683-390c90aab83d': trackTileValue,
  'b7d1b3f4-89cd-4c11-9f00-024a9a7bd235': trackTilePillarValue,
};

const key = (system: string | null | undefined, code: string) => `${system} ${code}`;
const byCoding = new Map(concepts.map((concept) => [key(concept.system, concept.code), concept]));

/** Whether the coding is the wanted code or one of its descendants. */
export function isBelow({ system, code }: { system?: string | null; code?: string | null }, wanted: string): boolean {
  if (families[wanted]) return system === families[wanted];
  for (let next = code; next; next = byCoding.get(key(system, next))?.parent) if (next === wanted) return true;
  return false;
}

export const childrenOf = (code: string, system?: string | null) =>
  concepts.filter(({ parent, system: own }) => parent === code && (!system || own === system));
