import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { DialogHost } from '@/platform/views/DialogWindow';

/** Native code launches the component that is registered under the app's name. */
export function registerRoot(name: string, Root: ComponentType) {
  AppRegistry.setWrapperComponentProvider(() => DialogHost);
  AppRegistry.registerComponent(name, () => Root);
}
