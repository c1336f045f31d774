import { ServerError, ServerParseError } from '@apollo/client/errors';
import { isAxiosError } from 'axios';
import { ConnectionError } from '@/platform/device/connectionError';

/**
 * Whether a failed write, through REST or Apollo, may have been stored all the same: after a lost connection, a
 * timeout or a 5xx. Read what the server holds before sending such a write again, or it may be stored twice.
 */
export function isOutcomeUnknown(error: unknown): boolean {
  if (error instanceof ConnectionError || ServerParseError.is(error)) return true;
  if (ServerError.is(error)) return error.statusCode >= 500;
  return isAxiosError(error) && (error.response?.status ?? 0) >= 500;
}
