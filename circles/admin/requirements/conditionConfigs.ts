/*
 * Describes every requirement a circle can set for its members: how its row reads and which screen
 * edits it. Two factories produce the configs, `rangeConfig` for age and weight and `listConfig`
 * for the requirements chosen from a list. Each config's `getConfig` takes the current
 * restrictions and a dispatch function, and returns the row's field together with a route whose
 * callbacks dispatch the edited value. Nothing is stored here: values come in with the
 * restrictions and leave as actions, so a caller has to run `getConfig` again to see a change.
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
import type { ConditionAction, ConditionKey, RestrictionValues } from '../../membership/restrictions';
import {
  type CircleInputParams,
  RestrictedCircleConditionsAgeRangeRoute,
  RestrictedCircleConditionsWeightRangeRoute,
  type RestrictedListParams,
  restrictedListRouteNames,
} from '../../routes';
import type { Range } from '../inputs/range';

/**
 * Receives both edits and removals; a removal is an action whose `value` is undefined.
 */
type Dispatch = (action: ConditionAction) => void;

/**
 * Common shape of range and list requirements, so that a caller can treat them alike without
 * checking the key.
 */
type ConditionConfig = {
  key: ConditionKey;
  /** What the row of a requirement shows, and the screen that edits it. */
  getConfig(conditions: RestrictionValues, dispatch: Dispatch): { field: FieldSummary; route: RouteTuple };
};

/**
 * The `Record` type makes a missing title a compile error when a key is added. These titles are
 * translated once, as the module loads, unlike the questions below, which are translated on each
 * `getConfig` call.
 */
const conditionTitleDictionary: Record<ConditionKey, string> = {
  AgeRange: t('9d8d2d5ab12b515182a505f54db7f538', { defaultValue: 'Age' }),
  WeightRange: t('weight-title-text', { defaultValue: 'Weight' }),
  BiologicalSex: t('4d681db9c842b0235a7acb365460e192', { defaultValue: 'Biological Sex' }),
  DiagnosedConditions: t('3dee11c0c956839c79a12c89db9ecd35', { defaultValue: 'Diagnosed Conditions' }),
  Race: t('4e221fc084bb69a82315a154d6dd7879', { defaultValue: 'Race' }),
  ExercisePattern: t('531a6825e1e7d97678bb36bbddaae5d1', { defaultValue: 'Exercise Pattern' }),
  Occupation: t('752a9c20f00cd77f7c2aab0a5f7e78d1', { defaultValue: 'Occupation' }),
  DietaryPattern: t('09c286f66faa81c316e6dfefcf6e82c6', { defaultValue: 'Dietary Pattern' }),
  PrimaryHealthConcern: t('6cddbef13e7a8155a331b418aeaa912f', { defaultValue: 'Primary Health Concern' }),
  FamilyConditions: t('99b362acef77c49282448adf82eb6045', { defaultValue: 'Family Conditions' }),
};

/** An editor only returns values of its own requirement's type, which the compiler can't see. */
const actionFor = (key: ConditionKey, value?: object) => ({ key, value }) as ConditionAction;

/**
 * Formats the two ends independently, so a half-open range leaves the other end undefined.
 */
function bounds(range: Range | undefined) {
  // The loose comparison catches null and undefined but not 0, which becomes the non-empty text
  // "0" and so still counts as set in the truthiness checks of `ageText` and `weightText`.
  const text = (value: number | null | undefined) => (value == null ? undefined : numberFormatters.format(value));
  return { min: text(range?.min), max: text(range?.max) };
}

/**
 * With the default texts, 20 and 30 give "20 - 30", a lone minimum of 20 gives "over 20" and a
 * lone maximum of 30 gives "under 30".
 */
function ageText(range: RestrictionValues['AgeRange']) {
  const { min, max } = bounds(range);
  if (min && max) return t('b8efcd070f2d863e316c2a02b7bd0a75', { defaultValue: '{{min}} - {{max}}', min, max });
  if (min) return t('a1d00802d7783854f3427f912c9c3a98', { defaultValue: 'over {{min}}', min });
  // Reached only without a minimum; if the maximum is missing too, the result is undefined and the
  // row has no display value.
  return max && t('acc513b6b59bc492020074724f1c308a', { defaultValue: 'under {{max}}', max });
}

/**
 * Chooses among the same cases as `ageText`, but adds the unit stored with the range to each text.
 */
function weightText(range: RestrictionValues['WeightRange']) {
  const { min, max } = bounds(range);
  // Runs before the bounds are checked, so `formatUnit` also receives undefined when no range is
  // set.
  const unit = formatUnit(range?.unit);
  if (min && max)
    return t('16a2ecf1f5553f0ec2dad33777cc3f76', { defaultValue: '{{min}} - {{max}} {{unit}}', min, max, unit });
  // Both ends were ruled out above, so a minimum here means an open upper end.
  if (min) return t('cb22adc705f71f6ae699007ee87081b4', { defaultValue: 'over {{min}} {{unit}}', min, unit });
  return max && t('698b9f52e54988e6cf744c52ea782b5e', { defaultValue: 'under {{max}} {{unit}}', max, unit });
}

/**
 * `Required` strips the optional marker, so that `Ranges[Key]` is the range type itself; places
 * where a range may be absent add undefined explicitly.
 */
type Ranges = Required<Pick<RestrictionValues, 'AgeRange' | 'WeightRange'>>;

/**
 * Ties the key, the text function and the route builder to one range type through `Key`, so age
 * text can't be paired with the weight editor. `routeOf` receives the shared inputs and adds the
 * screen name and question.
 */
const rangeConfig = <Key extends keyof Ranges>(
  key: Key,
  textOf: (range: Ranges[Key] | undefined) => string | undefined,
  routeOf: (input: CircleInputParams<Ranges[Key]>) => RouteTuple,
): ConditionConfig => ({
  key,
  // Asks only for the two ranges, which lets `conditions[key]` keep the precise type that `textOf`
  // and `routeOf` expect.
  getConfig(conditions: Partial<Ranges>, dispatch) {
    const title = conditionTitleDictionary[key];
    const value = conditions[key];
    return {
      field: { title, value, displayValue: textOf(value) },
      route: routeOf({
        actionTitle: title,
        currentValue: value,
        // The editor's callbacks carry the key with them, so the editor needn't know which
        // requirement it changes.
        onSavePressed: (range) => dispatch(actionFor(key, range)),
        // Leaving out the value marks the requirement as removed.
        onDeletePressed: () => dispatch(actionFor(key)),
      }),
    };
  },
});

/**
 * The spread passes on the title, current value and callbacks; only the question is particular to
 * age.
 */
const ageRange = rangeConfig('AgeRange', ageText, (input) => [
  RestrictedCircleConditionsAgeRangeRoute,
  {
    ...input,
    question: t('39f76c3fc01948ffb240fd9ad16ca540', {
      defaultValue:
        'Only users within this age range will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
    }),
  },
]);

/**
 * Differs from the age config in its text function, which shows the unit, and in its screen and
 * question.
 */
const weightRange = rangeConfig('WeightRange', weightText, (input) => [
  RestrictedCircleConditionsWeightRangeRoute,
  {
    ...input,
    question: t('aa8e17f87b48de2323365c4f61c23a68', {
      defaultValue:
        'Only users within this weight range will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
    }),
  },
]);

/**
 * The data that varies between list requirements; `listConfig` supplies the rest. The key excludes
 * the two ranges because their values aren't lists of codes.
 */
type ListCondition = {
  key: Exclude<ConditionKey, 'AgeRange' | 'WeightRange'>;
  /** Of the profile's field. */
  id: OvraDataFields;
  /**
   * `Partial` admits that a stored code may have no label, which `listConfig` has to handle.
   */
  labels: Partial<Record<string, string>>;
  /**
   * A function, so that the text is translated when the row is built.
   */
  question: () => string;
};

/**
 * Turns one entry of `listConditions` into a config whose field serves both as the row's summary
 * and as the editor's input.
 */
const listConfig = ({ key, id, labels, question }: ListCondition): ConditionConfig => ({
  key,
  getConfig(conditions, dispatch) {
    const value = conditions[key];
    // In `displayValue`, `flatMap` with an empty array drops codes that have no label: if only the
    // first of two codes is known, just its label is listed. An unset value stays undefined.
    const field: RestrictedListParams['field'] = {
      type: FieldType.select,
      selectType: SelectType.Multiple,
      id,
      title: conditionTitleDictionary[key],
      question: question(),
      value,
      displayValue: value && listText(value.flatMap((one) => labels[one] ?? [])),
      onSave: (chosen) => dispatch(actionFor(key, chosen)),
      // Clearing sends the same valueless action as deleting a range.
      onClear: () => dispatch(actionFor(key)),
    };
    // Biological sex has its options at hand and opens the field modal directly. The other
    // requirements pass the field on without options, which `RestrictedListLoader` fetches before
    // it opens the same modal.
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
 * Array order is display order. An entry's `id` and `labels` must belong to the same profile
 * field, since the first identifies the field to the editor and the second translates its codes
 * for the row.
 */
const listConditions: ListCondition[] = [
  {
    key: 'BiologicalSex',
    id: OvraDataFields.gender,
    labels: genderDictionary,
    question: () =>
      t('c1982c8079f82af6e2e2264f738028ac', {
        defaultValue:
          'Only users with the selected biological sexes will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      }),
  },
  {
    key: 'DiagnosedConditions',
    id: OvraDataFields.diagnosedConditions,
    labels: diagnosedConditionsDictionary,
    question: () =>
      t('cd9f5b716d4e60541ba7994f5f47bd1e', {
        defaultValue:
          'Only users diagnosed with the selected conditions will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      }),
  },
  {
    key: 'Race',
    id: OvraDataFields.race,
    labels: raceDictionary,
    question: () =>
      t('97b16038b0eac4b1186152508829f360', {
        defaultValue:
          'Only users with the selected races will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      }),
  },
  {
    key: 'ExercisePattern',
    id: OvraDataFields.exercisePattern,
    labels: exercisePatternDictionary,
    question: () =>
      t('edee21b4d52b0f0a417a55006d3593b7', {
        defaultValue:
          'Only users following the selected exercise patterns will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      }),
  },
  {
    key: 'Occupation',
    id: OvraDataFields.occupation,
    labels: occupationDictionary,
    question: () =>
      t('a84669ce979fe44efcb8271d4e4b4d34', {
        defaultValue:
          'Only users having the selected occupation will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      }),
  },
  {
    key: 'DietaryPattern',
    id: OvraDataFields.dietaryPattern,
    labels: dietaryPatternDictionary,
    question: () =>
      t('3f6400d2a839ef845d17c38adeb0331f', {
        defaultValue:
          'Only users following the selected dietary patterns will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      }),
  },
  {
    key: 'PrimaryHealthConcern',
    id: OvraDataFields.primaryHealthConcern,
    labels: primaryHealthConcernDictionary,
    question: () =>
      t('984ff2d0897ccc97595d77c91778691b', {
        defaultValue:
          'Only users having the selected primary health concerns will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      }),
  },
  {
    key: 'FamilyConditions',
    id: OvraDataFields.familyConditions,
    labels: familyConditionsDictionary,
    question: () =>
      t('9bc1410c865e8f47543aa0a8683cc763', {
        defaultValue:
          'Only users having the selected family conditions will be able to join this Circle. Remember that you cannot edit conditions once your Circle has been created.',
      }),
  },
];

/** In the order in which requirements are listed. */
export const conditionConfigs = [ageRange, weightRange, ...listConditions.map(listConfig)];
