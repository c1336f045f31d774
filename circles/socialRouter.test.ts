/*
 * Checks how `useSocialRouter` fails, which requires that nothing in this test has installed a
 * hook.
 */
import { renderHook } from '@testing-library/react';
import { useSocialRouter } from './socialRouter';

test('using the router before the app has installed one throws and logs the reason', () => {
  // Keeps the expected message out of the test output.
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderHook(useSocialRouter)).toThrow();
  expect(error).toHaveBeenCalledWith('You must initialize the social router by calling `installSocialRouterHook`');
});
