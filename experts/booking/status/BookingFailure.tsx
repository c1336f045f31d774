import { View } from 'react-native';
import { useBusy } from '@/common/helpers';
import { ActivityIndicator, type ConnectFormSteps, ErrorStep } from '../../widget/dialog';
import type { BookingError } from './bookingError';

type Props = {
  failure: BookingError & { detailError?: unknown };
  /** Loads what may have changed, and then leads to the step. */
  retryAt: (step: ConnectFormSteps) => Promise<void>;
};

/** "Retry" opens the step where the user can correct the problem. It never repeats the booking itself. */
export function BookingFailure({ failure: { message, step, detailError }, retryAt }: Props) {
  const [isLoading, whileLoading] = useBusy();
  if (isLoading)
    return (
      <View style={{ flex: 1, justifyContent: 'center' }}>
        <ActivityIndicator size="large" />
      </View>
    );
  return (
    <ErrorStep
      errorMessage={message}
      detailError={detailError}
      onRetry={() => void whileLoading(() => retryAt(step))}
    />
  );
}
