import { CustomIconName, isGlyphName } from './CustomIcon';

test('the icon font has a glyph for every name except kwicon', () => {
  expect(Object.values(CustomIconName).filter((name) => !isGlyphName(name))).toEqual([CustomIconName.kwicon]);
});
