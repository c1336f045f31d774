/*
 * Guards the list of names against glyphs missing from `selection.json`.
 */
import { CustomIconName, isGlyphName } from './CustomIcon';

test('every name except kwicon has a glyph', () => {
  expect(Object.values(CustomIconName).filter((name) => !isGlyphName(name))).toEqual([CustomIconName.kwicon]);
});
