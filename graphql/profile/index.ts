export * from './answerOptions';
export * from './dictionaries';
export {
  getMostRecentObservation,
  getMostRecentValueForPatient,
  getRaceFromPatient,
  isRaceExtension,
  observationTime,
  ownCodings,
  type ProfilePatient,
} from './latestAnswers';
export { nextYearStartDate, ovraData } from './ovraData';
