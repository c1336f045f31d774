/*
 * Shows the Today applet as a screen of its own that refreshes on resume and can refuse to be
 * left.
 */
import { useEffect } from 'react';
import type { ScreenProps } from '@/common/navigation';
import type { TodayParams, WebViewParams } from '../routes';
import TodayAppletView from './TodayAppletView';

export default function TodayScreen(props: ScreenProps<TodayParams>) {
  useWebViewLeaveGuard(props);
  return <TodayAppletView {...props} shouldRefreshOnResume />;
}

/** Keeps the screen open while its page can go back. */
function useWebViewLeaveGuard({ navigation, route }: ScreenProps<WebViewParams>) {
  const isBlocked = route.params?.blockBackNavigation;
  useEffect(() => {
    // Returns the listener's unsubscribe function as the effect's cleanup, so the block ends when
    // the param is cleared.
    if (isBlocked) return navigation.addListener('beforeRemove', (event) => event.preventDefault());
  }, [navigation, isBlocked]);
}
