/*
 * Turns each kind of join requirement into a summary for its row and a route to the screen that
 * edits it. The two ranges go through one builder, which takes their text and route functions, and
 * the other kinds go through a second builder that reads a table of labels and questions. Nothing
 * is stored here: the current values come in as an argument, and an editor's callbacks send an
 * action with the requirement's key to the dispatch function passed in beside them. Both builders
 * return the same shape, so a caller can loop over the exported array without knowing which kind
 * it has.
 */
import { type FieldSummary, FieldType, fieldModalRoute, OvraDataFields } from '@/common/fields';
import { SelectType } from '@/common/lists';
import type { RouteTuple } from '@/common/navigation';
import { listText, numberFormatters } from '@/core/format';
import { t } from '@/core/i18n';
import { formatUnit } from '@/core/units';
import {
  diagnosedConditionsDictionary,
  dietaryPatternDictionary,
  exercisePatternDictionary,
  familyConditionsDictionary,
  genderDictionary,
  genderOptions,
  occupationDictionary,
  primaryHealthConcernDictionary,
  raceDictionary,
} from '@/graphql/profile';
import type { Range } from '../inputs/range';
import type { ConditionAction, ConditionKey, RestrictionValues } from '../model/restrictions';
import {
  type CircleInputParams,
  RestrictedCircleConditionsAgeRangeRoute,
  RestrictedCircleConditionsWeightRangeRoute,
  type RestrictedListParams,
  restrictedListRouteNames,
} from '../routes';

type Dispatch = (action: ConditionAction) => void;

type ConditionConfig = {
  key: ConditionKey;
  /** What the row of a requirement shows, and the screen that edits it. */
  getConfig(conditions: RestrictionValues, dispatch: Dispatch): { field: FieldSummary; route: RouteTuple };
};

/**
 * The record type makes the compiler demand a title for a newly added key. The titles are
 * translated once, when the module loads, whereas the questions further down are translated when a
 * config is built.
 */
const conditionTitleDictionary: Record<ConditionKey, string> = {
  AgeRange: t('Age'),
  WeightRange: t('weight-title-text', { defaultValue: 'Weight' }),
  BiologicalSex: t('Biological Sex'),
  DiagnosedConditions: t('Diagnosed Conditions'),
  Race: t('Race'),
  ExercisePattern: t('Exercise Pattern'),
  Occupation: t('Occupation'),
  DietaryPattern: t('Dietary Pattern'),
  PrimaryHealthConcern: t('Primary Health Concern'),
  FamilyConditions: t('Family Conditions'),
};

/** An editor only returns values of its own requirement's type, which the compiler can't see. */
const actionFor = (key: ConditionKey, value?: object) => ({ key, value }) as ConditionAction;

/**
 * Formats each limit on its own. An absent limit stays undefined, and the `== null` test keeps a
 * limit of 0 as text, so callers can test the results for truth.
 */
function bounds(range: Range | undefined) {
  const text = (value: number | null | undefined) => (value == null ? undefined : numberFormatters.format(value));
  return { min: text(range?.min), max: text(range?.max) };
}

/**
 * With both limits the text is a span, such as "40 - 50" for 40 and 50. With one limit, a minimum
 * of 18 gives "over 18". Without a range the result is undefined, so the row has no value to
 * display.
 */
function ageText(range: RestrictionValues['AgeRange']) {
  const { min, max } = bounds(range);
  if (min && max) return t('{{min}} - {{max}}', { min, max });
  if (min) return t('over {{min}}', { min });
  return max && t('under {{max}}', { max });
}

/**
 * Follows the same cases as `ageText` and adds the unit stored with the range: a minimum of 62.5
 * in kg reads "over 62.5 kg". The numbers are shown in that stored unit and are not converted.
 */
function weightText(range: RestrictionValues['WeightRange']) {
  const { min, max } = bounds(range);
  const unit = formatUnit(range?.unit);
  if (min && max)
    return t('16a2ecf1f5553f0ec2dad33777cc3f76', { defaultValue: '{{min}} - {{max}} {{unit}}', min, max, unit });
  if (min) return t('cb22adc705f71f6ae699007ee87081b4', { defaultValue: 'over {{min}} {{unit}}', min, unit });
  return max && t('698b9f52e54988e6cf744c52ea782b5e', { defaultValue: 'under {{max}} {{unit}}', max, unit });
}

/**
 * `Required` removes the optional marks, so `Ranges[Key]` is the range itself, and the places that
 * accept a missing range have to say so.
 */
type Ranges = Required<Pick<RestrictionValues, 'AgeRange' | 'WeightRange'>>;

/**
 * `Key` ties the text function and the editor's parameters to the same requirement, so pairing the
 * age key with the weight text doesn't compile.
 */
const rangeConfig = <Key extends keyof Ranges>(
  key: Key,
  textOf: (range: Ranges[Key] | undefined) => string | undefined,
  routeOf: (input: CircleInputParams<Ranges[Key]>) => RouteTuple,
): ConditionConfig => ({
  key,
  // The parameter is declared with the two ranges alone, so that indexing it with the generic key
  // gives a range and not the value of a list requirement.
  getConfig(conditions: Partial<Ranges>, dispatch) {
    const title = conditionTitleDictionary[key];
    const value = conditions[key];
    return {
      field: { title, value, displayValue: textOf(value) },
      route: routeOf({
        actionTitle: title,
        currentValue: value,
        // Saving and deleting send the same kind of action. A deletion is the one whose value is
        // undefined.
        onSavePressed: (range) => dispatch(actionFor(key, range)),
        onDeletePressed: () => dispatch(actionFor(key)),
      }),
    };
  },
});

/**
 * Supplies the question that the age editor needs on top of the shared input parameters. It is
 * translated inside the function, so each call of `getConfig` looks it up again.
 */
const ageRange = rangeConfig('AgeRange', ageText, (input) => [
  RestrictedCircleConditionsAgeRangeRoute,
  {
    ...input,
    question: t(
      'Only users within this age range will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
    ),
  },
]);

const weightRange = rangeConfig('WeightRange', weightText, (input) => [
  RestrictedCircleConditionsWeightRangeRoute,
  {
    ...input,
    question: t(
      'Only users within this weight range will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
    ),
  },
]);

type ListCondition = {
  key: Exclude<ConditionKey, 'AgeRange' | 'WeightRange'>;
  /** The health profile's field for the same question. */
  id: OvraDataFields;
  /**
   * Partial, because a stored value may have no label here. Code that reads a label has to handle
   * undefined.
   */
  labels: Partial<Record<string, string>>;
  question: () => string;
};

/**
 * Builds the config of a requirement whose value is a list of strings. Values without a label are
 * dropped from the displayed text but stay in `value`, so the editor still receives them.
 */
const listConfig = ({ key, id, labels, question }: ListCondition): ConditionConfig => ({
  key,
  getConfig(conditions, dispatch) {
    const value = conditions[key];
    const field: RestrictedListParams['field'] = {
      type: FieldType.select,
      selectType: SelectType.Multiple,
      id,
      title: conditionTitleDictionary[key],
      question: question(),
      value,
      displayValue: value && listText(value.flatMap((one) => labels[one] ?? [])),
      onSave: (chosen) => dispatch(actionFor(key, chosen)),
      onClear: () => dispatch(actionFor(key)),
    };
    // Biological sex has a fixed set of options in the app, so it opens the general field modal
    // with them filled in. The other keys open a screen of their own, and their field goes without
    // options because those come from the server. The comparison also narrows `key` to the names
    // that `restrictedListRouteNames` contains.
    return {
      field,
      route:
        key === 'BiologicalSex'
          ? fieldModalRoute({ field: { ...field, options: genderOptions } })
          : [restrictedListRouteNames[key], { field }],
    };
  },
});

/**
 * The `id` matters beyond the profile: `listOptions.ts` uses the same ids to find the code of the
 * question and to turn the server's codes into values. Gender has no entry there, since its
 * options don't come from the server.
 */
const listConditions: ListCondition[] = [
  {
    key: 'BiologicalSex',
    id: OvraDataFields.gender,
    labels: genderDictionary,
    question: () =>
      t(
        'Only users with the selected biological sexes will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      ),
  },
  {
    key: 'DiagnosedConditions',
    id: OvraDataFields.diagnosedConditions,
    labels: diagnosedConditionsDictionary,
    question: () =>
      t(
        'Only users diagnosed with the selected conditions will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      ),
  },
  {
    key: 'Race',
    id: OvraDataFields.race,
    labels: raceDictionary,
    question: () =>
      t(
        'Only users with the selected races will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      ),
  },
  {
    key: 'ExercisePattern',
    id: OvraDataFields.exercisePattern,
    labels: exercisePatternDictionary,
    question: () =>
      t(
        'Only users following the selected exercise patterns will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      ),
  },
  {
    key: 'Occupation',
    id: OvraDataFields.occupation,
    labels: occupationDictionary,
    question: () =>
      t(
        'Only users having the selected occupation will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      ),
  },
  {
    key: 'DietaryPattern',
    id: OvraDataFields.dietaryPattern,
    labels: dietaryPatternDictionary,
    question: () =>
      t(
        'Only users following the selected dietary patterns will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      ),
  },
  {
    key: 'PrimaryHealthConcern',
    id: OvraDataFields.primaryHealthConcern,
    labels: primaryHealthConcernDictionary,
    question: () =>
      t(
        'Only users having the selected primary health concerns will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      ),
  },
  {
    key: 'FamilyConditions',
    id: OvraDataFields.familyConditions,
    labels: familyConditionsDictionary,
    question: () =>
      t(
        'Only users having the selected family conditions will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      ),
  },
];

/** In the order in which requirements are listed. */
export const conditionConfigs = [ageRange, weightRange, ...listConditions.map(listConfig)];
