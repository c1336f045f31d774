/*
 * Passes a theme down the component tree through a React context. `withThemeProvider` sets the
 * theme for everything below a component, and the hook, `Theme` and `withTheme` read the nearest
 * one.
 */
import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { asWrapperOf } from '@/core/hocs';
import { OvraTheme, type PillarTheme } from './themes';

/**
 * Components without a provider above them get `OvraTheme`.
 */
export const ThemeContext = createContext(OvraTheme);

export const useCurrentTheme = () => useContext(ThemeContext);

export const Theme = ({ children }: { children: (theme: PillarTheme) => ReactNode }) => children(useCurrentTheme());

export const withThemeProvider =
  (theme: PillarTheme) =>
  <Props extends object>(Component: ComponentType<Props>) =>
    asWrapperOf(Component, 'PillarThemeProvider', (props: Props) => (
      <ThemeContext value={theme}>
        <Component {...props} />
      </ThemeContext>
    ));

type Themed = { theme: PillarTheme };

/**
 * `theme` comes after the spread props, so the context's theme replaces one passed by the caller.
 */
export const withTheme = <Props extends Themed>(Component: ComponentType<Props>) =>
  asWrapperOf(Component, 'WithPillarTheme', (props: Omit<Props, 'theme'> & Partial<Themed>) => (
    <Theme>{(theme) => <Component {...(props as Props)} theme={theme} />}</Theme>
  ));
