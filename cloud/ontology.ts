/*
 * Builds the terminology in memory when the module loads, and answers which concept lies below
 * which. Nested trees, the answers to the profile's questions and the pillars' roots are flattened
 * into one list, where a concept points to its parent by code. A map over that list serves lookups
 * by system and code, and climbing from a concept to its ancestors; children are found by scanning
 * the list. The constants build on each other, so their order in the module matters.
 */
import { codeSystems } from '@/core/config/codeSystems';
import { t } from './texts';

/** A concept of the terminology that every project uses. */
export type Concept = {
  /**
   * Mostly the same as the code. Answers put the question's name in front, because codes such as
   * 0010 occur in every question.
   */
  id: string;
  system: string;
  code: string;
  display: string;
  /**
   * The code of the parent, not its id. It may name something that is no concept itself, such as a
   * question or a pillar's metric, and climbing ends there.
   */
  parent?: string;
  /** The same answer in public terminologies. */
  equivalents?: { system: string; code: string; display: string }[];
  content?: { title: string; description: string; thumbnail?: string; url?: string };
};

export const sleepCode = '258158006';

const { activity, nutrition, snomed, trackTileValue, trackTilePillarValue } = codeSystems;

/**
 * A plain string is a leaf, and a pair is a concept with its children.
 */
type Branch = string | [display: string, below: Branch[]];

/** Builds concepts with codes by position. */
function tree(system: string, parent: string, branches: Branch[], prefix: string): Concept[] {
  return branches.flatMap((branch, index) => {
    // With the prefix "act-", the second branch gets act-2 and its third child act-2.3. A branch
    // inserted before others renumbers them and everything below them, so new ones belong at the
    // end if stored records use the codes.
    const code = `${prefix}${index + 1}`;
    const [display, below] = typeof branch === 'string' ? [branch, []] : branch;
    // A concept comes directly before its descendants, and the recursion ends at a leaf, whose
    // list of children is empty.
    return [{ id: code, system, code, display, parent }, ...tree(system, code, below, `${code}.`)];
  });
}

/**
 * Activity and mindfulness are separate roots within the same code system, so the system alone
 * doesn't tell them apart.
 */
export const roots = { activity: '000', mindfulness: '011', food: '453091d6-3c20-467a-8a41-c555fd62920e' };

// The tracker editor treats the deepest level that it loads as the kinds, and the one above it as the categories. It
// loads three levels below a root, so all branches of a root need the same depth. Only foods may have a fourth level.

const activities = tree(
  activity,
  roots.activity,
  [
    [t('Cardio'), [t('Cycling'), t('Dancing'), t('Hiking'), t('Rowing'), t('Running'), t('Swimming'), t('Walking')]],
    [t('Flexibility & Balance'), [t('Pilates'), t('Stretching'), t('Tai Chi')]],
    [t('HIIT'), [t('Circuit Training'), t('Interval Running')]],
    [t('Strength Training'), [t('Bodyweight'), t('Resistance Bands'), t('Weight Lifting')]],
  ],
  'act-',
);

/**
 * These codes are written out, so unlike those of a tree they don't depend on the order.
 */
const mindful = [
  ['003', t('Meditating')],
  ['006', t('Mindful Yoga')],
  ['007', t('Breathing')],
  ['008', t('Prayer')],
].map(([code = '', display = '']) => ({ id: code, system: activity, code, display, parent: roots.mindfulness }));

const foods = tree(
  nutrition,
  roots.food,
  [
    [
      t('Fruits'),
      [
        [t('Berries'), [t('Blueberries'), t('Raspberries'), t('Strawberries')]],
        [
          t('Citrus Fruits'),
          [t('Grapefruit'), [t('Oranges'), [t('Blood Oranges'), t('Navel Oranges')]], t('Tangerines')],
        ],
        [t('Orchard Fruits'), [[t('Apples'), [t('Green Apples'), t('Red Apples')]], t('Cherries'), t('Pears')]],
        [t('Tropical Fruits'), [t('Bananas'), t('Mangoes'), t('Pineapple')]],
      ],
    ],
    [
      t('Nuts/Seeds/Oils'),
      [
        [t('Nuts'), [t('Almonds'), t('Hazelnuts'), t('Walnuts')]],
        [t('Oils'), [t('Flaxseed Oil'), t('Olive Oil')]],
        [t('Seeds'), [t('Chia Seeds'), t('Pumpkin Seeds'), t('Sunflower Seeds')]],
      ],
    ],
    [
      t('Starchy'),
      [
        [t('Grains'), [t('Barley'), t('Oats'), t('Quinoa')]],
        [
          t('Legumes'),
          [[t('Beans'), [t('Black Beans'), t('Kidney Beans'), t('White Beans')]], t('Chickpeas'), t('Lentils')],
        ],
        [t('Tubers'), [t('Sweet Potatoes'), t('Yams')]],
      ],
    ],
    [
      t('Vegetables'),
      [
        [t('Cabbages'), [t('Broccoli'), t('Cauliflower'), t('Red Cabbage')]],
        [t('Roots'), [t('Beets'), t('Carrots'), t('Radishes')]],
        [t('Leafy Greens'), [t('Kale'), t('Lettuce'), t('Spinach')]],
        [
          t('Garden Vegetables'),
          [t('Cucumbers'), [t('Peppers'), [t('Green Peppers'), t('Red Peppers')]], t('Tomatoes')],
        ],
      ],
    ],
  ],
  'food-',
);

/**
 * Two questions share this list. Their answers get equal codes, but differ in id and parent.
 */
const conditions = [
  t('Type 2 Diabetes'),
  t('Hypertension'),
  t('Heart Disease'),
  t('Cancer'),
  t('COPD'),
  t('Asthma'),
  t("Alzheimer's"),
  t("Parkinson's"),
  t('Autoimmune'),
  t('Multiple Sclerosis'),
  t('None'),
];

/** The questions of the health profile: system, code of the question, its answers in order. */
const questions: [system: keyof typeof codeSystems, code: string, answers: string[]][] = [
  ['tobacco', '235d250b-086f-4982-b851-556ab223f53e', [t('Never'), t('Former'), t('Occasionally'), t('Every day')]],
  [
    'race',
    'abc8b043-a744-44cf-baf1-4bd8735ade5a',
    [t('Asian'), t('Black'), t('Native American'), t('Pacific Islander'), t('White'), t('Other')],
  ],
  [
    'educationLevel',
    '8c320a6e-173f-4dee-8e4e-7fdd5b8dcb72',
    [
      t('Elementary school'),
      t('High school'),
      t('Associate or technical degree'),
      t('Baccalaureate degree'),
      t('Graduate degree'),
      t('Post graduate degree'),
    ],
  ],
  [
    'primaryConcern',
    'fb5728ff-929d-482f-b392-3d8a45d55094',
    [
      t('Losing Weight'),
      t('Healthy Aging'),
      t('Increasing Fitness'),
      t('Fighting Cancer'),
      t('Preventing Chronic Disease'),
      t('Other'),
    ],
  ],
  [
    'occupationCategory',
    'cbc45311-3ef2-45a0-a8bd-e8e81c67b697',
    [
      t('Architecture or Engineering'),
      t('Arts, Design, Entertainment, Sports, or Media'),
      t('Building, Grounds Cleaning, or maintenance'),
      t('Business or Financial Operations'),
      t('Community or Social Services'),
      t('Computer or Mathematical'),
      t('Construction or Extraction'),
      t('Education, Training, or Library'),
      t('Family Management or Full Time Caregiver'),
      t('Farming, Fishing, or Forestry'),
      t('Food Preparation or Serving'),
      t('Healthcare Practitioners or Technical Healthcare'),
      t('Healthcare Support'),
      t('Installation, Maintenance, or Repair'),
      t('Law or related'),
      t('Physical or Social Sciences'),
      t('Management'),
      t('Military'),
      t('Office and Administration Support'),
      t('Personal Care or Service'),
      t('Production and Manufacturing'),
      t('Protective Services'),
      t('Sales or related'),
      t('Student'),
      t('Transportation or Material Moving'),
      t('Other/None'),
    ],
  ],
  ['diagnosedConditions', '4026b94d-7493-40e2-a341-89affc3b3002', conditions],
  [
    'stressLevel',
    '7a76498d-236a-42ef-a276-e0aedda40e3a',
    [t('Very low'), t('Low'), t('Moderate'), t('High'), t('Very high')],
  ],
  [
    'exercisePattern',
    '806dbbc0-b1e1-477d-b347-96b35e5154cd',
    [t('Never'), t('Occasionally'), t('Weekly'), t('Multiple times per week'), t('Every day')],
  ],
  ['familyConditions', '2cac5110-ce2c-49e2-b0bd-db97219f10af', conditions],
  [
    'dietaryPattern',
    '2b4e72dc-dfd1-4565-b377-1784fe3c8b61',
    [t('Vegan'), t('Vegetarian'), t('Mostly Plants'), t('Western'), t('Paleo'), t('Keto'), t('Other')],
  ],
  [
    'wellnessProfessional',
    'cd96502a-1a35-4c6b-bec3-f29d25ed9151',
    [t('No'), t('Physician'), t('Nurse'), t('Dietitian'), t('Personal trainer'), t('Health coach')],
  ],
];

/** The public terminologies that know an answer: one, two and none in turn. */
const terminologies = [[codeSystems.snomed], [codeSystems.snomed, codeSystems.loinc], []];

const answers = questions.flatMap(([name, question, texts]) =>
  texts.map((display, index): Concept => {
    // Codes count in tens from the position: the first answer gets 0010, the eleventh 0110.
    // Reordering the texts of a question therefore changes what a stored code means.
    const code = String((index + 1) * 10).padStart(4, '0');
    // The remainder repeats every three answers: the first has one equivalent, the second two, the
    // third none, and the fourth one again. Their codes join the first eight characters of the
    // question's code with the answer's, as in 235d250b-0010.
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

/**
 * The parent is the pillar's metric id, so everything below a root is also below the metric. Sleep
 * is the only root without concepts below it.
 */
const tops: Concept[] = [
  [activity, roots.activity, t('Activity'), pillarMetrics.activity],
  [activity, roots.mindfulness, t('Mindful'), pillarMetrics.mindfulness],
  [nutrition, roots.food, t('Healthy Plants'), pillarMetrics.nutrition],
  [snomed, sleepCode, t('Sleep'), pillarMetrics.sleep],
].map(([system = '', code = '', display = '', parent]) => ({ id: code, system, code, display, parent }));

/**
 * childrenOf returns concepts in this order, so the order within each list is also the order of
 * the options.
 */
export const concepts: Concept[] = [...tops, ...activities, ...mindful, ...foods, ...answers];

/** Maps a tracker family's code to its code system. Every code in that system counts as its descendant. */
const families: Record<string, string> = {
  'f0ff8f26-eb4d-4322-9683-390c90aab83d': trackTileValue,
  'b7d1b3f4-89cd-4c11-9f00-024a9a7bd235': trackTilePillarValue,
};

/**
 * A missing system becomes the text "null" or "undefined", which matches no concept's key.
 */
const key = (system: string | null | undefined, code: string) => `${system} ${code}`;
const byCoding = new Map(concepts.map((concept) => [key(concept.system, concept.code), concept]));

/**
 * Gives undefined for an unknown coding. Both parts must match, since the same code can occur in
 * several systems.
 */
export const conceptOf = ({ system, code }: { system?: string | null; code?: string | null }) =>
  byCoding.get(key(system, code ?? ''));

/** Whether the coding is the wanted code or one of its descendants. */
export function isBelow({ system, code }: { system?: string | null; code?: string | null }, wanted: string): boolean {
  // For a family only the system counts, so even a code that is no concept is accepted.
  if (families[wanted]) return system === families[wanted];
  // For act-1.5 and the wanted code 000, the loop visits act-1.5, act-1 and 000. Each code is
  // compared before it is looked up, so a code matches itself even if it is unknown, and a metric
  // id matches although it has no concept. The system stays that of the coding all the way up. An
  // empty or missing code is below nothing.
  for (let next = code; next; next = byCoding.get(key(system, next))?.parent) if (next === wanted) return true;
  return false;
}

/**
 * Finds direct children only. The parent is stored without its system, so the optional system is
 * compared with that of the children.
 */
export const childrenOf = (code: string, system?: string | null) =>
  concepts.filter(({ parent, system: own }) => parent === code && (!system || own === system));
