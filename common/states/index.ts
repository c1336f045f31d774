export { CircleEmptyState } from './CircleEmptyState';
export { LoadFailure } from './LoadFailure';
