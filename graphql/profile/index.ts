export * from './answerOptions';
export {
  getMostRecentObservation,
  getMostRecentValueForPatient,
  getRaceFromPatient,
  type ProfilePatient,
} from './latestAnswers';
export { nextYearStartDate, ovraDataVariables } from './ovraDataVariables';
