import { reducedFailure } from '@/core/monitoring';

/** Whether the user has closed HealthKit's permission sheet. */
export const isAuthorizationCanceled = (failure: unknown) =>
  reducedFailure(failure).message === 'The user canceled authorization.';
