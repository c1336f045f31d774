/*
 * Covers both ways a lazy screen gets its code: ahead of its first render, or after mounting, with
 * failures along the way.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { ConnectionError } from '@/core/errors';
import { lazyScreen } from './lazy';

const code = { default: ({ name }: { name: string }) => <Text>Hello {name}</Text> };

test('a preloaded screen shows in its first render', async () => {
  const Screen = lazyScreen(async () => code);
  await Screen.preload();
  render(<Screen name="Ada" />);
  // `getByText` doesn't wait, so a placeholder in the first render would fail the test.
  screen.getByText('Hello Ada');
});

test('a failed preload is repeated when the screen opens, and a failed load by "Try Again"', async () => {
  const load = jest.fn(async () => code);
  // The preload uses up the first rejection and the mount the second, so the retry is the third
  // call and gets `code`.
  load.mockRejectedValueOnce(new ConnectionError()).mockRejectedValueOnce(new ConnectionError());
  const Screen = lazyScreen(load);
  await Screen.preload();
  render(<Screen name="Ada" />);
  screen.getByLabelText('Loading');
  await screen.findByText('Network Error');
  fireEvent.click(screen.getByText('Try Again'));
  await screen.findByText('Hello Ada');
  expect(load).toHaveBeenCalledTimes(3);
});
