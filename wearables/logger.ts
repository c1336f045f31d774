import { errorClient, reducedFailure } from '@/core/monitoring';

/** Errors are reduced, because an axios error contains the token and the posted records. Pass only IDs and counts. */
export const logger = {
  error: (message: string, error: unknown, ...context: unknown[]) =>
    console.error(message, reducedFailure(error), ...context),
  warn: (message: string, ...errors: unknown[]) => console.warn(message, ...errors.map(reducedFailure)),
  info: (details: Record<string, unknown>, message: string) => console.info(message, details),
};

/** A `catch` handler for work that nobody waits for. */
export const report = (message: string) => (failure: unknown) => {
  logger.error(message, failure);
  errorClient.notify(failure);
};
