/*
 * Decides whether a person's health profile fits the requirements of a circle. Age, sex and race
 * come from the patient record, weight and the other answers from observations, of which the
 * newest relevant one counts. A requirement that isn't set passes, and one that is set fails if
 * the profile has no matching value.
 */
import { differenceInYears } from 'date-fns/differenceInYears';
import { codeSystems } from '@/core/config/codeSystems';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import {
  type CircleRestrictionsInput,
  DiagnosedConditions,
  DietaryPattern,
  ExercisePattern,
  FamilyConditions,
  Occupation,
  PrimaryHealthConcerns,
  Race,
} from '@/graphql/schemaTypes.generated';
import type { Cloud } from '../cloud';
import type { Rows } from '../rows';

type Concept = { coding?: { system?: string | null; code?: string | null }[] | null } | null | undefined;
type Range = { min?: number | null; max?: number | null } | null | undefined;

const bodyWeightCode = '29463-7';
const kilogramsInPound = 0.45359237;

/** The code system of each profile question, and the schema's values in the order of its answers: 0010, 0020 and so on. */
const questions = [
  ['race', codeSystems.race, Race],
  ['occupation', codeSystems.occupationCategory, Occupation],
  ['exercisePattern', codeSystems.exercisePattern, ExercisePattern],
  ['dietaryPattern', codeSystems.dietaryPattern, DietaryPattern],
  ['primaryHealthConcerns', codeSystems.primaryConcern, PrimaryHealthConcerns],
  ['diagnosedConditions', codeSystems.diagnosedConditions, DiagnosedConditions],
  ['familyConditions', codeSystems.familyConditions, FamilyConditions],
] as const;

/**
 * Codings of another system or without a code turn into an empty list, which flatMap drops.
 */
const codesIn = (concepts: Concept[], system: string) =>
  concepts
    .flatMap((concept) => concept?.coding ?? [])
    .flatMap((coding) => (coding.system === system && coding.code) || []);

/**
 * An observation can hold its answer directly or spread over components, so both places are read.
 */
const answersOf = ({ valueCodeableConcept, component }: Rows['observations']): Concept[] => [
  valueCodeableConcept,
  ...(component ?? []).map((part) => part?.valueCodeableConcept),
];

/**
 * Both ends are inclusive and a missing end is open: from 30 to 39, the value 39 passes and 40
 * doesn't. Without a value, even a range with no ends fails.
 */
const isWithin = (value: number | undefined, range: Range) =>
  !range || (value !== undefined && value >= (range.min ?? -Infinity) && value <= (range.max ?? Infinity));

/**
 * An empty list of allowed values restricts nothing. Otherwise one value in common is enough.
 */
const isAllowed = (values: (string | null | undefined)[], restriction?: { allowed: readonly string[] } | null) =>
  !restriction?.allowed.length || restriction.allowed.some((allowed) => values.includes(allowed));

/** Whether the user's health profile meets every requirement. A question without an answer meets none. */
export function meetsRestrictions({ store }: Cloud, userId: string, restrictions: CircleRestrictionsInput = {}) {
  const [patient] = store.patients.where({ userId, accountId: CONSUMER_ACCOUNT_ID });
  const newestFirst = store.observations
    .where({ patientId: patient?.id })
    .sort((a, b) => Date.parse(b.effectiveDateTime ?? '') - Date.parse(a.effectiveDateTime ?? ''));

  const age = patient?.birthDate ? differenceInYears(Date.now(), patient.birthDate) : undefined;
  const weight = newestFirst.find(({ code }) =>
    codesIn([code], codeSystems.loinc).includes(bodyWeightCode),
  )?.valueQuantity;
  // A unit that contains "lb" counts as pounds, and anything else, even no unit, as kilograms.
  const inKilograms = (unit?: string | null) => (unit?.includes('lb') ? kilogramsInPound : 1);
  // Converts through kilograms into the unit of the requirement: 68.4 kg against a range in pounds
  // is 68.4 / 0.45359237, about 150.8.
  const weightInUnit = weight?.value
    ? (weight.value * inKilograms(weight.unit)) / inKilograms(restrictions.weight?.unit)
    : undefined;

  // The race is stored on the patient, the other answers as observations.
  const records = [
    (patient?.extension ?? []).map(({ valueCodeableConcept }) => valueCodeableConcept),
    ...newestFirst.map(answersOf),
  ];
  // Takes the codes of the first record that has any in this system. Older answers to the same
  // question are ignored, not merged in.
  const latestCodes = (system: string) =>
    records.map((concepts) => codesIn(concepts, system)).find((codes) => codes.length) ?? [];

  // A code becomes a position in the schema's values: "0020" gives 20 / 10 - 1 = 1, the second
  // value. Reordering those values would change what stored answers mean. A code beyond the list
  // gives undefined, which matches no allowed value.
  return (
    isWithin(age, restrictions.age) &&
    isWithin(weightInUnit, restrictions.weight) &&
    isAllowed([patient?.gender], restrictions.biologicalSex) &&
    questions.every(([name, system, values]) =>
      isAllowed(
        latestCodes(system).map((code) => Object.values(values)[Number(code) / 10 - 1]),
        restrictions[name],
      ),
    )
  );
}
