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

export const exercisePattern = singleChoice({
  name: 'exercisePattern',
  title: t('531a6825e1e7d97678bb36bbddaae5d1', { defaultValue: 'Exercise Pattern' }),
  question: t('7616a9edfd86b0f84ee87bde3ebb33fc', {
    defaultValue: 'How would you describe your exercise pattern (Select One)?',
  }),
  deleteMutation: DeleteExerciseMutationDocument,
});

export const dietaryPattern = singleChoice({
  name: 'dietaryPattern',
  title: t('09c286f66faa81c316e6dfefcf6e82c6', { defaultValue: 'Dietary Pattern' }),
  question: t('79f60c81480f2e0defb8b97402a5b62c', { defaultValue: 'How would you describe your dietary pattern?' }),
  deleteMutation: DeleteDietaryPatternMutationDocument,
});

export const primaryHealthConcern = singleChoice({
  name: 'primaryHealthConcern',
  title: t('6cddbef13e7a8155a331b418aeaa912f', { defaultValue: 'Primary Health Concern' }),
  question: t('ee88ec17f6b4dad9f698b54cfe310afa', {
    defaultValue: 'What is your primary health concern (select one)?',
  }),
  deleteMutation: DeletePrimaryHealthConcernMutationDocument,
});

export const occupation = singleChoice({
  name: 'occupation',
  title: t('752a9c20f00cd77f7c2aab0a5f7e78d1', { defaultValue: 'Occupation' }),
  question: t('656f701eef229682e5abc36a31fc1021', { defaultValue: 'What is your current occupation?' }),
  deleteMutation: DeleteOccupationMutationDocument,
});

export const diagnosedConditions = multipleChoice({
  name: 'diagnosedConditions',
  title: t('3dee11c0c956839c79a12c89db9ecd35', { defaultValue: 'Diagnosed Conditions' }),
  question: t('f9b5cf728c7ef8a8250d295fe000df62', {
    defaultValue: 'Has a doctor ever diagnosed you with any of the following conditions?',
  }),
  deleteMutation: DeleteConditionsMutationDocument,
  none: '0110',
  hasSubject: true,
});

export const familyConditions = multipleChoice({
  name: 'familyConditions',
  title: t('99b362acef77c49282448adf82eb6045', { defaultValue: 'Family Conditions' }),
  question: t('ae1cc802f02c1e18f847f12379b11fa7', {
    defaultValue:
      'Has a doctor ever diagnosed any first degree relative (parent, sister, brother, child) with any of the following conditions?',
  }),
  deleteMutation: DeleteFamilyConditionsMutationDocument,
  none: '0110',
});

export const { createFieldData: createExercisePatternFieldData } = exercisePattern;
export const { createFieldData: createDietaryPatternFieldData } = dietaryPattern;
export const { createFieldData: createPrimaryHealthConcernFieldData } = primaryHealthConcern;
export const { createFieldData: createOccupationFieldData } = occupation;
export const { createFieldData: createDiagnosedConditionsFieldData } = diagnosedConditions;
export const { createFieldData: createFamilyConditionsFieldData } = familyConditions;
