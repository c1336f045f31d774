import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { OnAnalyticsEvent } from './records';

type AnalyticsContextValue = { onAnalyticsEvent: OnAnalyticsEvent };

const defaultAnalyticsContext: AnalyticsContextValue = { onAnalyticsEvent: () => {} };

export const AnalyticsContext = createContext(defaultAnalyticsContext);

export const useAnalyticsContext = () => useContext(AnalyticsContext);

type Props = { metadata: Record<string, unknown>; children: ReactNode };

/** Adds metadata to every record from within. Of nested providers, the outermost wins. */
export function AnalyticsProvider({ metadata, children }: Props) {
  const { onAnalyticsEvent } = useAnalyticsContext();
  // Compared by content: effects depend on the callback, so equal metadata must not create a new one.
  const text = JSON.stringify(metadata);
  const value = useMemo<AnalyticsContextValue>(() => {
    const added: Record<string, unknown> = JSON.parse(text);
    return {
      onAnalyticsEvent: (record) => onAnalyticsEvent({ ...record, metadata: { ...record.metadata, ...added } }),
    };
  }, [onAnalyticsEvent, text]);
  return <AnalyticsContext value={value}>{children}</AnalyticsContext>;
}
