import { Analytics, Events } from '@/core/analytics';
import { errorClient } from '@/core/monitoring';
import type { AnalyticsRecord } from '../widget/analytics';

/** Sends the widget's events to the app's analytics, and its errors to the crash reporter. */
export function handleAnalyticsEvent(record: AnalyticsRecord, properties: Record<string, unknown>) {
  if (record.action === 'error') {
    const { error, message } = record;
    errorClient.notify(error, (report) =>
      report.addMetadata('custom', { ...(message && { message }), context: 'Connect' }),
    );
    return;
  }
  const { action: _, ...event } = record;
  // Every widget that a screen shows initialises, which says nothing about the user.
  if (event.eventAction !== 'initialize') void Analytics.track(Events.connect.event, { ...properties, ...event });
}
