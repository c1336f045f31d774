/*
 * Renders views under the two override providers and reads the result from the DOM, to check that
 * a host's styles and fonts replace only what they name.
 */
import { render, screen } from '@testing-library/react';
import { RadialProgress } from '../tile/RadialProgress';
import { StyleOverridesProvider } from './styleOverrides';
import { FontOverridesProvider, Text } from './Text';

test("a host's styles, also as an array, apply to the ring's shapes and keep the other defaults", () => {
  const styles = {
    trackerCircleBorder: [{ borderColor: 'red' }, { borderWidth: 3 }],
    trackerOverflowProgress: { color: 'gold' },
  };
  const { container } = render(
    <StyleOverridesProvider value={styles}>
      <RadialProgress target={10} value={15} color="blue" />
    </StyleOverridesProvider>,
  );
  const circles = [...container.querySelectorAll('circle')];
  // On the SVG shapes, the host's `borderColor` and `color` both arrive as `stroke`.
  expect(circles.map((circle) => circle.getAttribute('stroke'))).toEqual(['red', 'blue', 'black', 'gold']);
  // The width is in the second array entry, so the array has to be flattened before its values can
  // become SVG props. The host sets no opacity, so 0.4 is the default.
  expect(['stroke-width', 'opacity'].map((name) => circles[0]?.getAttribute(name))).toEqual(['3', '0.4']);
});

test("a host's font applies to its own weight only", () => {
  render(
    <FontOverridesProvider value={{ bold: { fontFamily: 'Georgia' } }}>
      <Text variant="bold">Water</Text>
      <Text>cups</Text>
    </FontOverridesProvider>,
  );
  expect(getComputedStyle(screen.getByText('Water'))).toMatchObject({ fontFamily: 'Georgia', fontWeight: 'bold' });
  expect(getComputedStyle(screen.getByText('cups')).fontFamily).not.toBe('Georgia');
});
