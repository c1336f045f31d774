import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The app's navigation container, for code that runs outside screens. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Does nothing while no screen is shown. */
export function navigateTo([name, params]: readonly [string, object]) {
  if (navigationRef.isReady()) navigationRef.navigate(name, params);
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
