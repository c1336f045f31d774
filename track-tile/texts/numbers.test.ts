/*
 * Checks `readAmount` by its result: all the texts in a row must give the row's number, and
 * unreadable ones the fallback, 33.
 */
import { readAmount } from './numbers';

// "1234.5" rounds up to 1235. "0.125" gives 0 and not 125, because a group of thousands can't
// begin with a zero.
test.each([
  [1235, ['1234.5', '1,234.5', '1.234,5', '1\u202f234,5', '1’234.5', '١٬٢٣٤٫٥', '١٢٣٤٫٥']],
  [4700, ['4700', '4,700', ' 4.700', '4 700', '4’700', '٤٬٧٠٠']],
  [1234567, ['1,234,567', '1.234.567', '12,34,567']],
  [8, ['7.5', '7,5', '7.50', '٧٫٥', '8.']],
  [0, ['', '0', '-5', '0.125', '0,125']],
  [33, ['eight', '.', '1.2.3', '1,5,5']],
])('an amount of %d is read whatever signs a region or keypad has: %j', (amount, typed) => {
  expect(typed.map((text) => readAmount(text, 33))).toEqual(typed.map(() => amount));
});
