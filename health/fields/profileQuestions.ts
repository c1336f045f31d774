/*
 * Defines the coded questions of the health profile, each as a call of `singleChoice` or
 * `multipleChoice` with its name, texts and delete mutation. The functions that build the fields
 * are then exported under names of their own. The texts go through `t` once, when the module is
 * loaded, and not at each rendering.
 */
import { t } from '@/core/i18n';
import {
  DeleteConditionsMutationDocument,
  DeleteDietaryPatternMutationDocument,
  DeleteExerciseMutationDocument,
  DeleteFamilyConditionsMutationDocument,
  DeleteOccupationMutationDocument,
  DeletePrimaryHealthConcernMutationDocument,
} from './fields.generated';
import { multipleChoice, singleChoice } from './profileQuestion';

/**
 * The name selects the options and the coding, so it can't be changed on its own.
 */
export const exercisePattern = singleChoice({
  name: 'exercisePattern',
  title: t('Exercise Pattern'),
  question: t('How would you describe your exercise pattern (Select One)?'),
  deleteMutation: DeleteExerciseMutationDocument,
});

export const dietaryPattern = singleChoice({
  name: 'dietaryPattern',
  title: t('Dietary Pattern'),
  question: t('How would you describe your dietary pattern?'),
  deleteMutation: DeleteDietaryPatternMutationDocument,
});

export const primaryHealthConcern = singleChoice({
  name: 'primaryHealthConcern',
  title: t('Primary Health Concern'),
  question: t('What is your primary health concern (select one)?'),
  deleteMutation: DeletePrimaryHealthConcernMutationDocument,
});

export const occupation = singleChoice({
  name: 'occupation',
  title: t('Occupation'),
  question: t('What is your current occupation?'),
  deleteMutation: DeleteOccupationMutationDocument,
});

/**
 * With `none`, a save of '0110' first loads the stored answer again, to replace choices that the
 * screen doesn't know. `hasSubject` adds the reference to the patient to each saved observation.
 */
export const diagnosedConditions = multipleChoice({
  name: 'diagnosedConditions',
  title: t('Diagnosed Conditions'),
  question: t('Has a doctor ever diagnosed you with any of the following conditions?'),
  deleteMutation: DeleteConditionsMutationDocument,
  none: '0110',
  hasSubject: true,
});

/**
 * Has the same code for "None" as the diagnosed conditions, but its observations are saved without
 * a reference to the patient.
 */
export const familyConditions = multipleChoice({
  name: 'familyConditions',
  title: t('Family Conditions'),
  question: t(
    'Has a doctor ever diagnosed any first degree relative (parent, sister, brother, child) with any of the following conditions?',
  ),
  deleteMutation: DeleteFamilyConditionsMutationDocument,
  none: '0110',
});

/**
 * The functions can be taken out of their objects because they use variables of the enclosing call
 * and not `this`.
 */
export const { createFieldData: createExercisePatternFieldData } = exercisePattern;
export const { createFieldData: createDietaryPatternFieldData } = dietaryPattern;
export const { createFieldData: createPrimaryHealthConcernFieldData } = primaryHealthConcern;
export const { createFieldData: createOccupationFieldData } = occupation;
export const { createFieldData: createDiagnosedConditionsFieldData } = diagnosedConditions;
export const { createFieldData: createFamilyConditionsFieldData } = familyConditions;
