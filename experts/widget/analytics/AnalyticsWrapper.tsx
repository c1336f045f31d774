import { type ReactNode, useMemo } from 'react';
import { useStableCallback } from '@/common/helpers';
import { reducedFailure } from '@/core/monitoring';
import { useEnvironment } from '../client';
import { AnalyticsContext } from './context';
import { ErrorBoundary } from './ErrorBoundary';
import type { AnalyticsRecord, OnAnalyticsEvent } from './records';

/** Shields the widget from a host whose callback throws. */
const useWidgetAnalytics = (onAnalyticsEvent?: OnAnalyticsEvent) =>
  useStableCallback((record: AnalyticsRecord) => {
    try {
      onAnalyticsEvent?.(record);
    } catch (failure) {
      console.error('The host of the expert widget failed to handle an event', reducedFailure(failure));
    }
  });

type Props = { onAnalyticsEvent?: OnAnalyticsEvent; children: ReactNode };

/** Sends the widget's analytics to its host, and renders nothing in place of a widget that fails to render. */
export function AnalyticsWrapper({ onAnalyticsEvent, children }: Props) {
  const { disableAnalytics } = useEnvironment();
  const report = useWidgetAnalytics(onAnalyticsEvent);
  const value = useMemo(() => ({ onAnalyticsEvent: report }), [report]);
  if (disableAnalytics) return children;
  return (
    <AnalyticsContext value={value}>
      <ErrorBoundary onAnalyticsEvent={report}>{children}</ErrorBoundary>
    </AnalyticsContext>
  );
}
