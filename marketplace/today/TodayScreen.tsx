import type { ScreenProps } from '@/common/navigation';
import { useWebViewLeaveGuard } from '../applets/useWebViewLeaveGuard';
import type { TodayParams } from '../routes';
import TodayAppletView from './TodayAppletView';

export default function TodayScreen(props: ScreenProps<TodayParams>) {
  useWebViewLeaveGuard(props);
  return <TodayAppletView {...props} shouldRefreshOnResume />;
}
