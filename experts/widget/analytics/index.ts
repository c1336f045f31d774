export { experimentIds } from '@/core/config';
export { AnalyticsWrapper } from './AnalyticsWrapper';
export { AnalyticsContext, AnalyticsProvider, useAnalyticsContext } from './context';
export { ErrorBoundary } from './ErrorBoundary';
export { useABVariant } from './experiments';
export { type AnalyticsRecord, buildErrorData, buildEventData, type OnAnalyticsEvent } from './records';
export { FLOATING_WIDGET_FLYOUT_OPEN, MOBILE_BAR_SHOWING, useStorage } from './useStorage';
