// Several fields have functions of the same names, such as `onSave`.
export * as gender from './fields/gender';
export * from './fields/profileQuestions';
export * as race from './fields/race';
export * as weight from './fields/weight';
export { MutationResponseCacheContainer, useVPFetcher } from './pending/MutationResponseCacheContainer';
export * from './pending/mutationCacheHooks';
export { Operation } from './points/incrementCachedOvraPoints';
export { decrementSleepOvraPoints, incrementOvraPoints } from './points/pointsCacheUpdates';
export * from './procedures/createProcedure';
export { appendProcedureToProcedureCache, procedureMutationCacheUpdater } from './procedures/procedureCacheUpdate';
export { ProcedureHistory, useProcedureHistory } from './procedures/procedureHistory';
export { getProcedureHistoryVariables, getProcedureType, type ProcedurePillar } from './procedures/procedureTypes';
