import { APIConfig } from '@/core/config';
import { type CrashReport, crashReporter } from '@/platform/crashReporter';
import { reducedFailure } from './reducedFailure';

type ErrorClient = {
  leaveBreadcrumb(message: string, metadata?: Record<string, unknown>, type?: string): void;
  /** An analytics event leaves a breadcrumb, without its properties. */
  track(event: string, properties?: Record<string, unknown>): Promise<void>;
  notify(failure: unknown, onReport?: (report: CrashReport) => void): void;
};

const recording: ErrorClient = {
  leaveBreadcrumb: (message, metadata, type) => crashReporter.leaveBreadcrumb(message, metadata, type),
  track: async (event) => crashReporter.leaveBreadcrumb(event, {}),
  notify: (failure, onReport) => crashReporter.notify(reducedFailure(failure), onReport),
};

const silent: ErrorClient = { leaveBreadcrumb() {}, async track() {}, notify() {} };

export const errorClient = APIConfig.isFederal ? silent : recording;
