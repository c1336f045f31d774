export { errorClient } from './errorClient';
export { initializeInstabug, PerformanceMonitoring } from './performanceMonitoring';
export { reducedFailure } from './reducedFailure';
