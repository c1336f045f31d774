export { CircleEmptyState } from './CircleEmptyState';
export { LoadFailure } from './LoadFailure';
export { TryAgainButton } from './TryAgainButton';
