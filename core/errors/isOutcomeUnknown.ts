import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { isAxiosError } from 'axios';
import { ConnectionError } from '@/platform/device/connectionError';

/**
 * Whether a failed REST or Apollo write may still have been stored: after a lost connection, a timeout or a 5xx, or if a
 * GraphQL response has both a result and an error. Check the server's state before retrying such a write, or it may be
 * stored twice.
 */
export function isOutcomeUnknown(error: unknown): boolean {
  if (error instanceof ConnectionError) return true;
  if (CombinedGraphQLErrors.is(error)) return Object.values(error.data ?? {}).some(Boolean);
  if (ServerError.is(error)) return error.statusCode >= 500;
  return isAxiosError(error) && (error.response?.status ?? 0) >= 500;
}
