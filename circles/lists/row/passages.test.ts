/*
 * Sends each passage through both helpers, dots first and split second, against one shared
 * description. The expected pieces therefore carry the dots inside the plain text around the
 * emphasized words.
 */
import { addLeadingAndTrailingEllipses, splitDescriptionStringOnEmphasis } from './passages';

const description = 'Fasting for beginners. On Sundays we walk together to the lake.';

test.each([
  ['<em>Fasting</em> for beginners.', ['', 'Fasting', ' for beginners...']],
  ['we <em>walk</em> together', ['...we ', 'walk', ' together...']],
  ['to <em>the</em> <em>lake</em>.', ['...to ', 'the', ' ', 'lake', '.']],
  [description, [description]],
])('the pieces of the passage "%s"', (passage, pieces) => {
  expect(splitDescriptionStringOnEmphasis(addLeadingAndTrailingEllipses(passage, description))).toEqual(pieces);
});
