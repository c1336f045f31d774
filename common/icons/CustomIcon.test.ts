import { CustomIconName, isGlyphName } from './CustomIcon';

test('the icon font draws every name but the marker for a picture', () => {
  expect(Object.values(CustomIconName).filter((name) => !isGlyphName(name))).toEqual([CustomIconName.kwicon]);
});
