/*
 * Checks that a nameless component shows as "Unknown" inside the wrapper's name.
 */
import { getHOCDisplayName } from '.';

test('a wrapper is named after what it wraps', () => {
  expect(getHOCDisplayName(() => null)).toBe('WithHOC(Unknown)');
});
