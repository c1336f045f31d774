import { renderHook } from '@testing-library/react';
import { useSocialRouter } from './socialRouter';

test('a screen that asks for the router before the app has installed one fails, and the developer is told why', () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderHook(useSocialRouter)).toThrow();
  expect(error).toHaveBeenCalledWith('You must initialize the social router by calling `installSocialRouterHook`');
});
