/*
 * Samples of the failure state: a whole screen for two kinds of error, and a part with its default
 * message.
 */
import { ConnectionError } from '@/core/errors';
import { LoadFailure } from './LoadFailure';

const retry = () => undefined;

export default {
  'no connection': <LoadFailure error={new ConnectionError()} onRetry={retry} />,
  'anything else': <LoadFailure error={new Error('500')} onRetry={retry} />,
  'a part of a screen': <LoadFailure isPart onRetry={retry} />,
};
