import { SessionEndedError } from '@/platform/services/sessionEndedError';
import { fieldOf } from './fieldOf';

export { SessionEndedError };

/** Compares names, because a `KWError` keeps only the name of the failure that it wraps. */
export const isSessionEnded = (failure: unknown) => fieldOf(failure, 'name') === 'SessionEndedError';
