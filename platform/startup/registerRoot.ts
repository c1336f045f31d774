import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Native code launches the component that is registered under the app's name. */
export function registerRoot(name: string, Root: ComponentType) {
  AppRegistry.registerComponent(name, () => Root);
}
