export * from './fasts/createFast';
export { createFastUpdate } from './fasts/createFastUpdate';
export { delayWithBackOff } from './fasts/delayWithBackOff';
export * from './fasts/fastingStatusCache';
export * from './fasts/fastStats';
export { CurentAndLastFastSinceDateDocument, FastingPillarFastsQueryDocument } from './fasts/fasts.generated';
export { handleOngoingFastError, isOngoingFastError } from './fasts/ongoingFastRecovery';
export * from './fasts/pillarHistoryCache';
export { markFastAsRecentlyEnded } from './fasts/recentlyEndedFasts';
export * from './fasts/todaysFasts';
export * from './fasts/updateFast';
export * from './fasts/userFastsCache';
// Several fields have functions of the same names, such as `onSave`.
export * as gender from './fields/gender';
export * from './fields/profileQuestions';
export * as race from './fields/race';
export * as weight from './fields/weight';
export {
  addObservationToDateHistogram,
  formatObsDateAsAggDateString,
  removeObservationsDateHistogram,
} from './graphs/dateHistogramCache';
export { currentObservation, displayedObservations } from './graphs/displayedObservations';
export * from './graphs/graphPoints';
export * from './graphs/graphSettings';
export { ProgressLineGraph, type ProgressLineGraphProps } from './graphs/ProgressLineGraph';
export * from './graphs/progressGraphs';
export { useFastingPillarFasts } from './graphs/useFastingPillarFasts';
export { withObservationDateHistogram } from './graphs/withObservationDateHistogram';
export * from './measurements/goals';
export * from './measurements/lastGoal';
export * from './measurements/measurementInput';
export {
  CreateObservationMutationDocument,
  DeleteObservationMutationDocument,
  UpdateObservationMutationDocument,
} from './measurements/measurements.generated';
export * from './measurements/mutations';
export * from './measurements/observationCache';
export * from './measurements/withPreferredMeasurement';
export { MutationResponseCacheContainer, useVPFetcher } from './pending/MutationResponseCacheContainer';
export * from './pending/mutationCacheHooks';
export { Operation } from './points/incrementCachedOvraPoints';
export { decrementSleepOvraPoints, incrementOvraPoints } from './points/pointsCacheUpdates';
export * from './procedures/createProcedure';
export { appendProcedureToProcedureCache, procedureMutationCacheUpdater } from './procedures/procedureCacheUpdate';
export { ProcedureHistory, useProcedureHistory } from './procedures/procedureHistory';
export { getProcedureHistoryVariables, getProcedureType, type ProcedurePillar } from './procedures/procedureTypes';
export { readProcedureCache } from './procedures/readProcedureCache';
export { createQueryComponent } from './queries/createQueryComponent';
export * from './queries/queryComponents';
