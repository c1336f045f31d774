/*
 * Checks that a component wrapped by `withFeatures` follows its own flags and isn't rendered again
 * for others.
 */
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { clearAllFeatureOverrides, overrideFeature, withFeatures } from '.';

test('a component re-renders when its flags change', async () => {
  const rendered = jest.fn();
  const Flag = withFeatures('trackTile')(({ trackTile, name }: { trackTile: boolean; name: string }) => {
    rendered();
    return <Text>{`${name}: ${trackTile}`}</Text>;
  });
  render(<Flag name="Trackers" />);
  expect(screen.getByText('Trackers: false')).toBeTruthy();
  await act(() => overrideFeature('trackTile', true));
  expect(screen.getByText('Trackers: true')).toBeTruthy();
  const before = rendered.mock.calls.length;
  // This notifies the observer too, but the values it queries are equal to the current ones, so
  // the state keeps its object and React skips the render.
  await act(() => overrideFeature('moodTracking', true));
  expect(rendered).toHaveBeenCalledTimes(before);
  await act(clearAllFeatureOverrides);
  expect(screen.getByText('Trackers: false')).toBeTruthy();
});
