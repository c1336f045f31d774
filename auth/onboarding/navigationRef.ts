import { createNavigationContainerRef } from '@react-navigation/native';
import type { Routes, RouteTuple } from '@/common/navigation';
import { signedInRouteName, signedOutRouteName } from '../routes';

/** The app's navigation container, for code that runs outside screens. */
export const navigationRef = createNavigationContainerRef<Routes>();

/** The root shows the right one by itself; going there once more would cover what has opened since. */
const wholeStacks: string[] = [signedOutRouteName, signedInRouteName];

/** Does nothing while no screen is shown. */
export function navigateTo(route: RouteTuple) {
  if (navigationRef.isReady() && !wholeStacks.includes(route[0])) navigationRef.navigate(...route);
}

/** Resolves as soon as a first screen is shown. */
export async function screensAreShown() {
  if (navigationRef.isReady()) return;
  await new Promise<void>((resolve) => {
    const stopListening = navigationRef.addListener('ready', () => {
      stopListening();
      resolve();
    });
  });
}
