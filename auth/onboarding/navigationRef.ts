import { createNavigationContainerRef } from '@react-navigation/native';
import type { Routes, RouteTuple } from '@/common/navigation';
import { signedInRouteName, signedOutRouteName } from '../routes';

/** The app's navigation container, for code that runs outside screens. */
export const navigationRef = createNavigationContainerRef<Routes>();

/** The root navigator switches between these itself. Navigating to one again would cover screens opened since. */
const wholeStacks: string[] = [signedOutRouteName, signedInRouteName];

/** Does nothing until the navigation container is ready. */
export function navigateTo(route: RouteTuple) {
  if (navigationRef.isReady() && !wholeStacks.includes(route[0])) navigationRef.navigate(...route);
}

/** Resolves when the navigation container is ready. */
export async function screensAreShown() {
  if (navigationRef.isReady()) return;
  await new Promise<void>((resolve) => {
    const stopListening = navigationRef.addListener('ready', () => {
      stopListening();
      resolve();
    });
  });
}
