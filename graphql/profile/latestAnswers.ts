import { CODE_SYSTEMS, FHIR_RACE_SYSTEM } from '../coding';
import type { OvraDataQuery } from '../healthProfileDocuments.generated';
import {
  type AnswerOption,
  conditionOptions,
  dietaryPatternOptions,
  exercisePatternOptions,
  occupationOptions,
  primaryHealthConcernOptions,
  raceOptions,
} from './answerOptions';

export type ProfilePatient = NonNullable<NonNullable<OvraDataQuery['user']>['patient']>;

type Coding = { code: string | null; system: string | null };
type Concept<One extends Coding = Coding> = { coding: readonly One[] | null } | null | undefined;
type Answers = { edges: readonly { node: { effectiveDateTime: string | null; valueCodeableConcept: Concept } }[] };
type Question = keyof typeof CODE_SYSTEMS;

type Dated = { readonly effectiveDateTime: string | null };

/** In milliseconds. Dates can't be compared as texts, because their UTC offsets differ. */
export const observationTime = ({ effectiveDateTime }: Dated) =>
  effectiveDateTime ? Date.parse(effectiveDateTime) : -Infinity;

/** If several have the latest time, returns the first of them. */
export function getMostRecentObservation<Node extends Dated>(edges: readonly { node: Node }[] = []) {
  let latest: Node | undefined;
  for (const { node } of edges) if (!latest || observationTime(node) > observationTime(latest)) latest = node;
  return latest;
}

/**
 * The codings from the question's own code system. An answer also holds any number of equivalent codings from other
 * systems, so a coding's position tells nothing.
 */
export const ownCodings = <One extends Coding>(concept: Concept<One>, question: Question) =>
  (concept?.coding ?? []).filter(({ system }) => system === CODE_SYSTEMS[question].system);

const codesIn = (concept: Concept, question: Question) =>
  ownCodings(concept, question).flatMap(({ code }) => code ?? []);

/** A code that this version of the app doesn't know has no value and no label. */
const answerOf = <Value>(
  options: AnswerOption<Value>[],
  code: string,
): Partial<AnswerOption<Value>> & { code: string } => options.find((option) => option.code === code) ?? { code };

const singleChoice =
  <Name extends Question, Value>(question: Name, options: AnswerOption<Value>[]) =>
  (patient: Record<Name, Answers | null>) => {
    const [code] = codesIn(getMostRecentObservation(patient[question]?.edges)?.valueCodeableConcept, question);
    return code ? answerOf(options, code) : null;
  };

const conditions = (question: 'diagnosedConditions' | 'familyConditions') => (patient: ProfilePatient) =>
  (getMostRecentObservation(patient[question]?.edges)?.component ?? [])
    .flatMap((component) => codesIn(component?.valueCodeableConcept, question))
    .map((code) => answerOf(conditionOptions, code));

export const isRaceExtension = ({ url }: { url: string | null }) => url === FHIR_RACE_SYSTEM;

export const getRaceFromPatient = (patient: Pick<ProfilePatient, 'extension'>) =>
  patient.extension?.find(isRaceExtension);

/** By profile field, the reader of its latest value in the result of the `OvraData` query. */
export const getMostRecentValueForPatient = {
  exercisePattern: singleChoice('exercisePattern', exercisePatternOptions),
  dietaryPattern: singleChoice('dietaryPattern', dietaryPatternOptions),
  primaryHealthConcern: singleChoice('primaryHealthConcern', primaryHealthConcernOptions),
  occupation: singleChoice('occupation', occupationOptions),
  diagnosedConditions: conditions('diagnosedConditions'),
  familyConditions: conditions('familyConditions'),
  race(patient: ProfilePatient) {
    const [code] = codesIn(getRaceFromPatient(patient)?.valueCodeableConcept, 'race');
    return raceOptions.find((option) => option.code === code)?.value;
  },
  weight: (patient: ProfilePatient) => getMostRecentObservation(patient.weight?.edges)?.valueQuantity ?? undefined,
};
