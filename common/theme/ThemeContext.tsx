import { type ComponentType, createContext, type FunctionComponent, type ReactNode, useContext } from 'react';
import { getHOCDisplayName } from '@/core/shared';
import { OvraTheme, type PillarTheme } from './themes';

export const ThemeContext = createContext(OvraTheme);

export const useCurrentTheme = () => useContext(ThemeContext);

export const Theme = ({ children }: { children: (theme: PillarTheme) => ReactNode }) => children(useCurrentTheme());

const reactOwned = new Set([
  '$$typeof',
  'type',
  'render',
  'compare',
  'displayName',
  'prototype',
  'defaultProps',
  'propTypes',
]);

/** Sets the wrapper's `displayName` and hoists the component's statics, such as a screen's options. */
function asWrapperOf<Inner, Outer>(component: ComponentType<Inner>, name: string, wrapper: FunctionComponent<Outer>) {
  for (const [key, member] of Object.entries(Object.getOwnPropertyDescriptors(component)))
    if (!reactOwned.has(key) && !Object.hasOwn(wrapper, key)) Object.defineProperty(wrapper, key, member);
  wrapper.displayName = getHOCDisplayName(component, name);
  return wrapper;
}

export const withThemeProvider =
  (theme: PillarTheme) =>
  <Props extends object>(Component: ComponentType<Props>) =>
    asWrapperOf(Component, 'PillarThemeProvider', (props: Props) => (
      <ThemeContext value={theme}>
        <Component {...props} />
      </ThemeContext>
    ));

type Themed = { theme: PillarTheme };

export const withTheme = <Props extends Themed>(Component: ComponentType<Props>) =>
  asWrapperOf(Component, 'WithPillarTheme', (props: Omit<Props, 'theme'> & Partial<Themed>) => (
    <Theme>{(theme) => <Component {...(props as Props)} theme={theme} />}</Theme>
  ));
