export { LoadFailure } from './LoadFailure';
export { TryAgainButton } from './TryAgainButton';
