/*
 * Checks that `darkenHexColor` stops at zero: 02 less 37 gives 00.
 */
import { darkenHexColor } from './colors';

test('darkened colours stay in range, and named colours are unchanged', () => {
  expect(['#02BFF1', 'teal'].map((color) => darkenHexColor(color, -37))).toEqual(['#009acc', 'teal']);
});
