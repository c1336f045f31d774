/*
 * Catches errors thrown while its children render, reports them to its callback and shows the
 * fallback content instead, or nothing without one.
 */
import { Component, type ReactNode } from 'react';
import { buildErrorData, type OnAnalyticsEvent } from './records';

type Props = {
  onAnalyticsEvent: OnAnalyticsEvent;
  /** Shown in place of children that failed to render. */
  errorContent?: ReactNode;
  children?: ReactNode;
};

export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  /**
   * Nothing here sets this back, so only a remount tries the children again.
   */
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    this.props.onAnalyticsEvent(buildErrorData({ error, message: 'Rendering failed' }));
  }

  override render() {
    return this.state.failed ? this.props.errorContent : this.props.children;
  }
}
