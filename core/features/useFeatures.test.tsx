import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { clearAllFeatureOverrides, overrideFeature, withFeatures } from '.';

test('a component re-renders when its flags change', async () => {
  const drawn = jest.fn();
  const Answer = withFeatures('trackTile')(({ trackTile, name }: { trackTile: boolean; name: string }) => {
    drawn();
    return <Text>{`${name}: ${trackTile}`}</Text>;
  });
  render(<Answer name="Trackers" />);
  expect(screen.getByText('Trackers: false')).toBeTruthy();
  await act(() => overrideFeature('trackTile', true));
  expect(screen.getByText('Trackers: true')).toBeTruthy();
  const before = drawn.mock.calls.length;
  await act(() => overrideFeature('moodTracking', true));
  expect(drawn).toHaveBeenCalledTimes(before);
  await act(clearAllFeatureOverrides);
  expect(screen.getByText('Trackers: false')).toBeTruthy();
});
