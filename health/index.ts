// Most of this has no screen in this build. It is here for the other apps of the family; this one lets users edit their
// profile and view pictures (routeMaps.ts).

// Fasts: starting and changing them, and the cached lists and statistics that show them.
export { MutationCreateFast, useCreateFast } from './fasts/createFast';
export { createFastUpdate } from './fasts/createFastUpdate';
export { OPTIMISTIC_FAST_ID, updateCacheForFastingStatusChange } from './fasts/fastingStatusCache';
export {
  getFastingDuration,
  getFastsStats,
  getMaximumDurationCompleted,
  getTotalFastingTime,
  getTotalKetosisTime,
} from './fasts/fastStats';
export { CurentAndLastFastSinceDateDocument, FastingPillarFastsQueryDocument } from './fasts/fasts.generated';
export { handleOngoingFastError, isOngoingFastError } from './fasts/ongoingFastRecovery';
export {
  addFastToUserPillarHistoryCache,
  isFastingDuringWeek,
  removeFastAndUpdateUserPillarHistoryCache,
} from './fasts/pillarHistoryCache';
export { markFastAsRecentlyEnded } from './fasts/recentlyEndedFasts';
export {
  getLastFastsSinceTodayVariables,
  getTodaysFastHistory,
  removeFromTodayEatingWindowFastHistory,
  setLastFastsSinceToday,
  updateTodayEatingWindowFastHistory,
  useTodaysFastHistory,
  writeToTodayEatingWindowFastHistory,
} from './fasts/todaysFasts';
export { MutationUpdateFast, updateCacheForUpdatedFast } from './fasts/updateFast';
export {
  removeFastAndUpdateUserFastsCache,
  updateUserFastsHistory,
} from './fasts/userFastsCache';
// Fields of the health profile. Several have functions of the same names, such as `onSave`.
export * as gender from './fields/gender';
export {
  createDiagnosedConditionsFieldData,
  createDietaryPatternFieldData,
  createExercisePatternFieldData,
  createFamilyConditionsFieldData,
  createOccupationFieldData,
  createPrimaryHealthConcernFieldData,
  diagnosedConditions,
  dietaryPattern,
  exercisePattern,
  familyConditions,
  occupation,
  primaryHealthConcern,
} from './fields/profileQuestions';
export * as race from './fields/race';
export * as weight from './fields/weight';

// Graphs of measurements.
export {
  dateHistogramToLineGraphData,
  filterGraphData,
  type GraphPoint,
  graphDomain,
  lineGraphDataFromObservation,
  minimizeGraphDataPoints,
  positionBetweenPoints,
} from './graphs/graphPoints';
export {
  DateRangeOptions,
  getGraphSettings,
  getMeasurementTarget,
  preferenceMap,
} from './graphs/graphSettings';
export { ProgressLineGraph } from './graphs/ProgressLineGraph';
export {
  BloodGlucoseProgressGraph,
  BodyFatPercentProgressGraph,
  BreathKetonesProgressGraph,
  KetonesProgressGraph,
  WaistCircumferenceProgressGraph,
  WeightProgressGraph,
  withProgressLineGraph,
} from './graphs/progressGraphs';
export { useFastingPillarFasts } from './graphs/useFastingPillarFasts';
export { withObservationDateHistogram } from './graphs/withObservationDateHistogram';

// Measurements and their goals: saving and deleting them, in the user's units.
export { addGoalToCache, mutationCreateGoal } from './measurements/goals';
export {
  useLastGoalByType,
  withLastObservationGoal,
  withLastObservationGoalType,
} from './measurements/lastGoal';
export {
  convertGlucoseToMetricIfNecessary,
  convertKetonesToMetricIfNecessary,
  convertToMetricIfNecessary,
  DATASET_TAG_SYSTEM,
  getMutationCreateGoalVariables,
  getMutationCreateObservationVariables,
  kgValue,
} from './measurements/measurementInput';
export {
  CreateObservationMutationDocument,
  DeleteObservationMutationDocument,
  UpdateObservationMutationDocument,
} from './measurements/measurements.generated';
export { createImageUploadUrl, mutationDeleteObservation } from './measurements/mutations';
export {
  withPreferredBodyFatPercentMeasurement,
  withPreferredBreathKetoneMeasurement,
  withPreferredGlucoseMeasurement,
  withPreferredKetoneMeasurement,
  withPreferredMeasurement,
  withPreferredPefMeasurement,
} from './measurements/withPreferredMeasurement';

// Cached observations: the health profile's, the lists' and the graphs'.
export {
  addObservationToDateHistogram,
  formatObsDateAsAggDateString,
  removeObservationsDateHistogram,
} from './observations/dateHistogramCache';
export { currentObservation, displayedObservations } from './observations/displayedObservations';
export {
  addObservationToCache,
  removeObservationFromCache,
} from './observations/observationCache';

// Entries that the server has yet to count or to list.
export { MutationResponseCacheContainer, useVPFetcher } from './pending/MutationResponseCacheContainer';
export {
  type AddResource,
  type DeleteResource,
  useAddResourceToMutationCache,
  useDeleteResourceInMutationCache,
  useMarkResourceFromMutationCacheProcessed,
  usePendingLocalResourcesFromMutationCache,
  withAddResourceToMutationCache,
  withDeleteResourceInMutationCache,
} from './pending/mutationCacheHooks';
export { type HistoryOptions, useEntryHistory } from './pending/useEntryHistory';

// Points, shown before the server has counted them.
export { Operation } from './points/incrementCachedOvraPoints';
export { decrementSleepOvraPoints, incrementOvraPoints } from './points/pointsCacheUpdates';

// Procedures: the entries of activity, mindfulness and sleep.
export {
  type CodeDisplay,
  getMutationCreateProcedureVariables,
  optimisticProcedure,
  useCreateProcedure,
  useCreateTodayProcedure,
  withCreateProcedure,
} from './procedures/createProcedure';
export { type AddProcedure, procedureMutationCacheUpdater } from './procedures/procedureCacheUpdate';
export { ProcedureHistory, useProcedureHistory } from './procedures/procedureHistory';
export {
  appendProcedureToProcedureCache,
  getProcedureHistoryVariables,
  getProcedureType,
  isSameProcedure,
  proceduresIn,
  procedureWeek,
  procedureWeekOf,
  readProcedureCache,
  removeProcedureFromProcedureCache,
} from './procedures/procedureWeek';

// Queries as components, which pass the result to their children.
export {
  createQueryComponent,
  QueryCurrentFast,
  QueryEducationContent,
  QueryFastingPillarData,
  QueryGetPatientId,
  QueryUserFasts,
} from './queries/queryComponents';
