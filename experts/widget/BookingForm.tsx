import type { Dispatch } from 'react';
import { View } from 'react-native';
import { lazyPart } from '@/common/navigation';
import type { ConsentType } from '../booking/consentType';
import { ActivityIndicator, ErrorStep } from './dialog';
import type { WidgetAction, WidgetState } from './state';

const Loading = () => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <ActivityIndicator size="large" />
  </View>
);

const ConnectScheduleForm = lazyPart(() => import('../booking/one-to-one/ConnectScheduleForm'), Loading);
export const SingleGroupCallForm = lazyPart(() => import('../booking/group-sessions/SingleGroupCallForm'), Loading);

type Props = {
  widgetState: WidgetState;
  dispatch: Dispatch<WidgetAction>;
  groupSessionIdFilter?: string | null;
  error?: unknown;
  onReloadData: () => void;
  consentType?: ConsentType;
  questions?: string[];
  skipInitialQuestion?: boolean;
};

/** The booking dialog's content. Its code loads when the dialog first opens. */
export function BookingForm({ error, onReloadData, groupSessionIdFilter, ...props }: Props) {
  const { widgetState, dispatch, consentType, questions, skipInitialQuestion } = props;
  const { groupSession } = widgetState;
  // If the requested group session wasn't found, show an error instead of offering an expert.
  if (error || (groupSessionIdFilter && !groupSession)) return <ErrorStep onRetry={onReloadData} />;
  if (groupSession)
    return (
      <SingleGroupCallForm session={groupSession} onReload={onReloadData} {...{ widgetState, dispatch, consentType }} />
    );
  return <ConnectScheduleForm {...{ widgetState, dispatch, consentType, questions, skipInitialQuestion }} />;
}
