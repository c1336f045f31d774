/*
 * Derives a patient's observations from two compact tables, one of measured series and one of
 * answers to questions. A measure is spread backwards over days or weeks from its latest value,
 * and an answer is looked up in the ontology to get its codings. Both kinds share the same base
 * fields, which tie them to the consumer account and its data set. The results depend only on the
 * patient, the given time and the tables, so the same input gives the same profile.
 */
import { codeSystems } from '@/core/config/codeSystems';
import { CONSUMER_ACCOUNT_ID, consumerDatasetId } from '@/core/config/identifiers';
import { childrenOf } from '../ontology';
import type { Patient, Rows } from '../rows';
import { day } from '../times';

type Observation = Rows['observations'];

const { loinc, ucum, breathDevice } = codeSystems;

/**
 * The change is per week and points backwards: a positive one means that the value has fallen
 * since, a negative one that it has risen.
 */
type Measure = [code: string, display: string, unit: string, value: number, change: number, times: number];

/** Latest value, how much higher it was a week before, and how many entries there are. Most are weekly. */
const measures: Measure[] = [
  ['8302-2', 'Body height', 'cm', 171, 0, 1],
  ['29463-7', 'Body weight', 'kg', 68.4, 0.1, 365],
  ['8280-0', 'Waist Circumference at umbilicus by Tape measure', 'cm', 78, 0.4, 8],
  ['41982-0', 'Percentage of body fat Measured', '%', 26.5, 0.2, 8],
  ['15074-8', 'Glucose [Moles/volume] in Blood', 'mmol/L', 5.1, 0.05, 12],
  ['53061-8', 'Ketones [Moles/volume] in Blood', 'mmol/L', 0.7, -0.04, 12],
  ['ACE', 'Breath Acetone', 'ACE', 14, -0.5, 6],
  ['8867-4', 'Resting Heart Rate', 'bpm', 61, 0.4, 12],
  ['33452-4', 'Peak Expiratory Flow', 'L/min', 430, -2, 3],
  ['20150-9', 'Forced Expiratory Volume', 'L', 3.2, 0, 3],
];

/** What is measured every day, and how much it varies from one day to the next. */
const daily: Record<string, number> = { '29463-7': 0.8 };

/**
 * Units whose code differs from the text that is shown. A unit that isn't listed here serves as
 * its own code.
 */
const ucumCodes: Record<string, string> = { bpm: '/min' };

/**
 * The system is a key of codeSystems, and its ending also decides the shape of the observation.
 * The question is the concept whose children are the possible answers.
 */
type Answer = [system: keyof typeof codeSystems, code: string, display: string, question: string, answers: string[]];

/**
 * Each answer has to be a child of its question in the ontology, or building the profile throws.
 */
const answers: Answer[] = [
  ['tobacco', '021db2db-3aa8-4ab6-be99-5265be3c0ad8', 'Tobacco', '235d250b-086f-4982-b851-556ab223f53e', ['0010']],
  [
    'educationLevel',
    '4ba5fc26-49f0-4028-8f76-36cbac7d09bf',
    'Education',
    '8c320a6e-173f-4dee-8e4e-7fdd5b8dcb72',
    ['0050'],
  ],
  [
    'primaryConcern',
    'fac3ca9a-8880-478e-95ec-f39d50e7cddf',
    'Primary Health Concern',
    'fb5728ff-929d-482f-b392-3d8a45d55094',
    ['0020'],
  ],
  [
    'occupationCategory',
    '8eb2a3ff-1e27-4fa5-828e-22fe95c55e43',
    'Occupation',
    'cbc45311-3ef2-45a0-a8bd-e8e81c67b697',
    ['0080'],
  ],
  ['stressLevel', '1078a148-39b7-43cf-abbd-3affe3c65ee1', 'Stress', '7a76498d-236a-42ef-a276-e0aedda40e3a', ['0030']],
  [
    'exercisePattern',
    'c04547e6-944a-43bb-bf98-e4ef5c02a774',
    'Exercise Pattern',
    '806dbbc0-b1e1-477d-b347-96b35e5154cd',
    ['0040'],
  ],
  [
    'dietaryPattern',
    '77963f19-3d46-4014-bc77-3f32f4c24c57',
    'Dietary Pattern',
    '2b4e72dc-dfd1-4565-b377-1784fe3c8b61',
    ['0030'],
  ],
  [
    'wellnessProfessional',
    '49ef3cb3-f08c-452b-80a7-40da5f8043ae',
    'Wellness Professional',
    'cd96502a-1a35-4c6b-bec3-f29d25ed9151',
    ['0020'],
  ],
  [
    'diagnosedConditions',
    'cef562e5-c61e-454c-b87d-106a54048363',
    'Conditions',
    '4026b94d-7493-40e2-a341-89affc3b3002',
    ['0060'],
  ],
  [
    'familyConditions',
    'cced3fb9-7e86-4fee-ab1b-3a402cb37291',
    'Family Conditions',
    '2cac5110-ce2c-49e2-b0bd-db97219f10af',
    ['0020', '0030'],
  ],
];

/** An answer's codings in public terminologies, followed by the organisation's. */
export function answerCoding(question: string, code: string) {
  // Answer codes such as 0020 occur under several questions, so a code is looked up only among the
  // children of its own question.
  const answer = childrenOf(question).find((concept) => concept.code === code);
  if (!answer) throw new Error(`The question ${question} has no answer ${code}`);
  const { system, display, equivalents = [] } = answer;
  return { coding: [...equivalents, { system, code, display }] };
}

/** A health profile with every field filled in. */
export function healthProfile({ id: patientId }: Patient, now: Date): Observation[] {
  // The id consists of patient, code and age, so a code may occur only once for each age. An age
  // of 0 is dated a full day before now.
  const common = (code: string, display: string, system: string, daysAgo: number) => ({
    id: `${patientId}-${code}-${daysAgo}`,
    accountId: CONSUMER_ACCOUNT_ID,
    patientId,
    resourceType: 'Observation' as const,
    status: 'final',
    effectiveDateTime: new Date(now.getTime() - (daysAgo + 1) * day).toISOString(),
    code: { coding: [{ system, code, display }] },
    meta: { tag: [{ system: codeSystems.dataset, code: consumerDatasetId }] },
  });
  // Rounds to two decimals, which hides the long fractions that the sine leaves.
  const quantity = (value: number, unit: string, system = ucum) => ({
    value: Math.round(value * 100) / 100,
    unit,
    system,
    code: ucumCodes[unit] ?? unit,
  });

  return [
    ...measures.flatMap(([code, display, unit, latest, change, times]) => {
      // Breath acetone is the one measure outside LOINC; its code and its unit both come from the
      // device's own system.
      const system = code === 'ACE' ? breathDevice : loinc;
      // Days between two entries. The 365 weights therefore cover one year, while 12 weekly
      // entries cover 11 weeks.
      const interval = code in daily ? 1 : 7;
      return Array.from({ length: times }, (_, index): Observation => {
        const daysAgo = index * interval;
        // At most half the daily variation, or half the weekly change, in either direction. It is
        // 0 at index 0, so the newest entry has exactly the value in the table.
        const wobble = (Math.sin(index * 2.4) * (daily[code] ?? change)) / 2;
        // For the waist a week before: 78 + 0.4 + 0.675 * 0.4 / 2 = 78.54. The oldest weight lies
        // 364 / 7 * 0.1 = 5.2 kg above the latest, apart from the wobble.
        const value = latest + (daysAgo / 7) * change + wobble;
        return {
          ...common(code, display, system, daysAgo),
          valueQuantity: quantity(value, unit, code === 'ACE' ? breathDevice : ucum),
        };
      });
    }),
    {
      ...common('85354-9', 'Blood pressure systolic & diastolic', loinc, 0),
      component: [
        ['8480-6', 'Blood pressure systolic', 118] as const,
        ['8462-4', 'Blood pressure diastolic', 76] as const,
      ].map(([code, display, value]) => ({
        code: { coding: [{ system: loinc, code, display }] },
        valueQuantity: { value, unit: 'mmHg', system: ucum, code: 'mm[Hg]' },
      })),
    },
    ...answers.map(([name, code, display, question, chosen]): Observation => {
      // All answers carry the same age, 21, which dates them 22 days before now.
      const observation = common(code, display, codeSystems[name], 21);
      const values = chosen.map((answer) => answerCoding(question, answer));
      // The two questions about conditions allow several answers, so theirs go into components,
      // even if there is just one. For any other question only the first answer is kept.
      return name.endsWith('Conditions')
        ? { ...observation, component: values.map((valueCodeableConcept) => ({ valueCodeableConcept })) }
        : { ...observation, valueCodeableConcept: values[0] };
    }),
  ];
}
