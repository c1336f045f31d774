import { Component, type ReactNode } from 'react';
import { LoadFailure } from '@/common/states';
import { errorClient } from '@/core/monitoring';
import { restart } from '@/platform/startup/restart';

type Props = { children: ReactNode };

/** An error boundary: when a screen throws during render, it shows an error and offers to restart the app. */
export class FailedScreens extends Component<Props, { failure?: { error: unknown } }> {
  override state: { failure?: { error: unknown } } = {};

  static getDerivedStateFromError = (error: unknown) => ({ failure: { error } });

  override componentDidCatch(error: unknown) {
    errorClient.notify(error);
  }

  override render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    return <LoadFailure error={failure.error} onRetry={() => void restart().catch(errorClient.notify)} />;
  }
}
