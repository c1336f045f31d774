import { useEffect } from 'react';
import type { ScreenProps } from '@/common/navigation';
import type { WebViewParams } from '../routes';

/** Keeps the screen open while its page can go back. */
export function useWebViewLeaveGuard({ navigation, route }: ScreenProps<WebViewParams>) {
  const isBlocked = route.params?.blockBackNavigation;
  useEffect(() => {
    if (isBlocked) return navigation.addListener('beforeRemove', (event) => event.preventDefault());
  }, [navigation, isBlocked]);
}
