import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The phone starts the component that is registered under the app's name. */
export function registerRoot(name: string, Root: ComponentType) {
  AppRegistry.registerComponent(name, () => Root);
}
