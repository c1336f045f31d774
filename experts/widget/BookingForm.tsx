import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { lazyPart } from '@/common/navigation';
import { ActivityIndicator, ErrorStep } from './dialog';
import { useTranslation } from './text';

const Loading = () => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <ActivityIndicator size="large" />
  </View>
);

const ConnectScheduleForm = lazyPart(() => import('../booking/one-to-one/ConnectScheduleForm'), Loading);
export const SingleGroupCallForm = lazyPart(() => import('../booking/group-sessions/SingleGroupCallForm'), Loading);

type MissingProps = { error: unknown; onRetry: () => void };

/** Shown if the experts or the group session have failed to load, or if the session was cancelled. */
export function MissingData({ error, onRetry }: MissingProps) {
  const { t } = useTranslation();
  const message = error ? undefined : t('sessionUnavailable', { defaultValue: 'This session is no longer available.' });
  return <ErrorStep errorMessage={message} onRetry={onRetry} />;
}

type Props = ComponentProps<typeof ConnectScheduleForm> & {
  groupSessionIdFilter?: string | null;
  error?: unknown;
  onReloadData: () => void;
};

/** The booking dialog's content. Its code loads when the dialog first opens. */
export function BookingForm({ error, onReloadData, groupSessionIdFilter, ...booking }: Props) {
  const { groupSession } = booking.widgetState;
  // Don't offer an expert in place of a cancelled session.
  if (error || (groupSessionIdFilter && !groupSession)) return <MissingData error={error} onRetry={onReloadData} />;
  if (groupSession) return <SingleGroupCallForm {...booking} session={groupSession} onReload={onReloadData} />;
  return <ConnectScheduleForm {...booking} />;
}
