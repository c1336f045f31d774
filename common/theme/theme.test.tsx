/*
 * Tests that a component gets the theme of its nearest provider, and that wrapping a component
 * keeps its statics and builds a readable display name.
 */
import { render, screen } from '@testing-library/react';
import { Component, type ReactNode } from 'react';
import { Text } from 'react-native';
import { OvraTheme, type PillarTheme, SleepPillarTheme, useCurrentTheme, withTheme, withThemeProvider } from '.';

const Accent = () => <Text>{useCurrentTheme().primaryColor}</Text>;

test('the nearest theme provider wins, and without one the default theme applies', () => {
  const Inner = withThemeProvider(OvraTheme)(Accent);
  const Outer = withThemeProvider(SleepPillarTheme)(() => (
    <>
      <Accent />
      <Inner />
    </>
  ));
  render(
    <>
      <Accent />
      <Outer />
    </>,
  );
  // In document order: no provider, the outer Sleep theme, then the inner provider that overrides
  // it.
  expect(screen.getAllByText(/#/).map((text) => text.textContent)).toEqual(['#02BFF1', '#6956D0', '#02BFF1']);
});

class Screen extends Component<{ theme: PillarTheme; title: string }> {
  static navigationOptions = { title: 'Sleep' };
  static load = () => 'loaded';
  render(): ReactNode {
    return `${this.props.title} ${this.props.theme.primaryColor}`;
  }
}

test('a wrapped screen keeps its options and always gets the theme of its provider', () => {
  const Wrapped = withThemeProvider(SleepPillarTheme)(withTheme(Screen));
  // Spreading copies the wrapper's own enumerable properties, so this fails if the statics aren't
  // carried through both wrappers.
  expect({ ...Wrapped }).toMatchObject({ navigationOptions: Screen.navigationOptions, load: Screen.load });
  expect(Wrapped.displayName).toBe('PillarThemeProvider(WithPillarTheme(Screen))');
  // The `theme` passed here must lose to the provider's, so the expected colour is that of the
  // Sleep theme.
  render(<Wrapped title="Night" theme={OvraTheme} />);
  expect(screen.getByText('Night #6956D0')).toBeTruthy();
});
