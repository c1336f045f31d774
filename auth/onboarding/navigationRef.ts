import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { signedInRouteName, signedOutRouteName } from '../routes';

/** The app's navigation container, for code that runs outside screens. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The root shows the right one by itself; going there once more would cover what has opened since. */
const wholeStacks: string[] = [signedOutRouteName, signedInRouteName];

/** Does nothing while no screen is shown. */
export function navigateTo([name, params]: readonly [string, object]) {
  if (navigationRef.isReady() && !wholeStacks.includes(name)) navigationRef.navigate(name, params);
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
