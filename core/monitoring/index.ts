export { errorClient } from './errorClient';
export { initializeInstabug, PerformanceMonitoring } from './performanceMonitoring';
export { type ReducedFailure, reducedFailure } from './reducedFailure';
