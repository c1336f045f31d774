/*
 * Checks how a server's brand is laid over the built-in one and how styles are then chosen for the
 * window's size. The tests start from the real default brand, so changes to its colours or header
 * picture can break them.
 */
import { defaultBrandConfig } from '.';
import { mergeBrand, mergeFields } from './mergeBrand';
import { applyScreenSizeStyles } from './screenSizeStyles';

const { brand } = defaultBrandConfig;

test('the server changes only what it names, and only in its own brand', () => {
  // `appName: null` must leave the brand's name alone, while `false` is a real value and must win.
  const given = { id: brand.id, appName: null, settingsShowHelp: false, theme: { colors: { primary: '#123456' } } };
  const merged = mergeBrand(brand, given);
  expect(merged).toEqual({
    ...brand,
    settingsShowHelp: false,
    theme: { ...brand.theme, colors: { ...brand.theme.colors, primary: '#123456' } },
  });
  // The default brand is shared, so merging must leave it unchanged.
  expect(brand.theme.colors?.primary).toBe('#B75BFF');
  // `toBe` asks for the very same object: with a foreign id nothing is merged or copied.
  expect(mergeBrand(brand, { ...given, id: 'another' })).toBe(brand);
});

test.each([
  [true, { width: 52, height: 50 }],
  [false, { width: 70, height: 68 }],
])('header picture, small window: %s', (isSmall, size) => {
  // `toEqual` would also fail if a `large` key were left in the result.
  expect(applyScreenSizeStyles(brand.styles, isSmall).header?.image).toEqual(size);
  expect(brand.styles.header?.image).toHaveProperty('large');
});

test('a large variant changes only what it names', () => {
  const container = { shadowOffset: { width: 1, height: 2 }, large: { shadowOffset: { height: 4 } } };
  const { styles } = mergeBrand(brand, { id: brand.id, styles: { header: { container } } });
  expect(applyScreenSizeStyles(styles, false).header?.container?.shadowOffset).toEqual({ width: 1, height: 4 });
});

test('lists are merged place by place', () => {
  // Place 0 merges field by field, `null` at place 1 keeps the own entry, and place 2 is new.
  const own = { transform: [{ scale: 1, rotate: '90deg' }, { translateX: 2 }] };
  expect(mergeFields(own, { transform: [{ scale: 3 }, null, { translateY: 4 }] })).toEqual({
    transform: [{ scale: 3, rotate: '90deg' }, { translateX: 2 }, { translateY: 4 }],
  });
});
