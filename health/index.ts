// Several fields have functions of the same names, such as `onSave`.
export * as gender from './fields/gender';
export * from './fields/profileQuestions';
export * as race from './fields/race';
export * as weight from './fields/weight';
