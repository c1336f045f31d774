import { readAmount } from './formatters';
import { coerceToNonnegativeValue, convertToISONumber } from './numbers';

test.each([
  ['en', '1,234.5', '1234.5'],
  ['de', '1.234,5', '1234.5'],
  ['fr', '1\u202f234,5', '1234.5'],
  ['ar', '\u0661\u066c\u0662\u0663\u0664\u066b\u0665', '1234.5'],
  ['ar', '1234.5', '1234.5'],
])('a number typed in "%s": %s', (language, text, plain) => {
  expect(convertToISONumber(text, language)).toBe(plain);
});

test.each([
  ['1,234', 1234],
  [' 2.5 ', 3],
  ['-5', 0],
  ['', 0],
  ['eight', 7],
])('"%s" is taken as %d', (text, amount) => {
  expect(coerceToNonnegativeValue(text, 7)).toBe(amount);
});

test.each(['4700', '4,700', ' 4.700'])('a whole amount may be grouped as in another country: "%s"', (text) => {
  expect(readAmount(text, 7)).toBe(4700);
});
