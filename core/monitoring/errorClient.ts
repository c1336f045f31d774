import { APIConfig } from '@/core/config';
import { isSessionEnded } from '@/core/errors/SessionEndedError';
import { type CrashReport, crashReporter } from '@/platform/services/crashReporter';
import { reducedFailure } from './reducedFailure';

type ErrorClient = {
  leaveBreadcrumb(message: string, metadata?: Record<string, unknown>, type?: string): void;
  /** An analytics event leaves a breadcrumb, without its properties. */
  track(event: string, properties?: Record<string, unknown>): Promise<void>;
  notify(failure: unknown, onReport?: (report: CrashReport) => void): void;
};

const reported = new WeakSet<object>();

/** Deduplicates reports: the API client and the error alert both report the same error object. */
function isNews(failure: unknown) {
  if (typeof failure !== 'object' || failure === null) return true;
  if (reported.has(failure)) return false;
  reported.add(failure);
  return true;
}

const recording: ErrorClient = {
  leaveBreadcrumb: (message, metadata, type) => crashReporter.leaveBreadcrumb(message, metadata, type),
  track: async (event) => crashReporter.leaveBreadcrumb(event, {}),
  notify(failure, onReport) {
    if (isSessionEnded(failure)) return;
    // Batched operations share one error object, but each adds its own details to the report.
    if (isNews(failure) || onReport) crashReporter.notify(reducedFailure(failure), onReport);
  },
};

const silent: ErrorClient = { leaveBreadcrumb() {}, async track() {}, notify() {} };

export const errorClient = APIConfig.isFederal ? silent : recording;
