/*
 * Checks how a server's overrides reach the brand that the app was built with: `readBrand` filters
 * untrusted values, `mergeBrand` lays the rest over the brand, and `applyScreenSizeStyles` then
 * picks the variant for the window. The tests share one brand object, so none of these steps may
 * change it in place.
 */
import { defaultBrandConfig } from '.';
import { mergeBrand, mergeFields } from './mergeBrand';
import { readBrand } from './readBrand';
import { applyScreenSizeStyles } from './screenSizeStyles';

const { brand } = defaultBrandConfig;

test('server overrides change only the fields they set, and only for their own brand', () => {
  // `appName: null` counts as not set, so the brand keeps its own name.
  const given = { id: brand.id, appName: null, settingsShowHelp: false, theme: { colors: { primary: '#123456' } } };
  const merged = mergeBrand(brand, readBrand(given));
  expect(merged).toEqual({
    ...brand,
    settingsShowHelp: false,
    theme: { ...brand.theme, colors: { ...brand.theme.colors, primary: '#123456' } },
  });
  // The brand itself must still have its old colour after the merge.
  expect(brand.theme.colors?.primary).toBe('#B75BFF');
  // `toBe` asks for the same object: with a foreign id nothing is merged or copied.
  expect(mergeBrand(brand, readBrand({ ...given, id: 'another' }))).toBe(brand);
});

test.each([
  { appName: 7, homeTitle: {}, useHomeLogo: 'yes', trackTileBackground: 1 },
  { logos: 'none', icons: 3, styles: 'none', components: 1, theme: 'dark' },
  { logos: { 'header-logo': 7 }, icons: { 'tab-bar-home': {}, other: true } },
  { styles: { Text: { base: { color: {}, fontFamily: 1, fontSize: 'big', transform: 2 } }, todayTile: 'none' } },
  { components: { HomeScreen: { options: { title: {}, headerLeft: 'x', headerShown: 'no' } } } },
  { components: { HomeScreen: { options: { headerTintColor: '' } } }, theme: { colors: { primary: 'greyish' } } },
  { styles: { tiles: { container: { backgroundColor: '#12', transform: [{ scale: 2 }, null] } } } },
  { styles: { homeViewWrapper: { transform: [{ scale: 'big' }] } } },
  { theme: { colors: { primary: 1 }, tiles: { gradient: 'red', borderRadius: '4' } } },
])('values of the wrong type are ignored: %j', (given) => {
  // The id has to match here. With another one the brand would come back untouched, and the test
  // would pass whatever the readers let through.
  expect(mergeBrand(brand, readBrand({ id: brand.id, ...given }))).toEqual(brand);
});

test("a project can send every style and setting that the build's brand has", () => {
  const { styles, components, theme } = brand;
  // A field whose name or type fits no reader would be missing from the result, so a new kind of
  // style in the brand fails here until `readBrand` knows it.
  expect(readBrand({ styles, components, theme })).toEqual({ styles, components, theme });
});

test.each([
  [true, { width: 52, height: 50 }],
  [false, { width: 70, height: 68 }],
])('header image size, small window: %s', (isSmall, size) => {
  expect(applyScreenSizeStyles(brand.styles, isSmall).header?.image).toEqual(size);
  // The variants are resolved in a copy, so the source keeps `large` for the next window size.
  expect(brand.styles.header?.image).toHaveProperty('large');
});

test('a large variant overrides only the fields it sets', () => {
  // The width of 1 is inherited, while the height goes from 2 to 4.
  const container = { shadowOffset: { width: 1, height: 2 }, large: { shadowOffset: { height: 4 } } };
  const { styles } = mergeBrand(brand, { id: brand.id, styles: { header: { container } } });
  expect(applyScreenSizeStyles(styles, false).header?.container?.shadowOffset).toEqual({ width: 1, height: 4 });
});

test('arrays are merged by index', () => {
  const own = { transform: [{ scale: 1, rotate: '90deg' }, { translateX: 2 }] };
  // Place 0 takes the new scale and keeps its rotation, `null` leaves place 1 alone, and place 2
  // is new.
  expect(mergeFields(own, { transform: [{ scale: 3 }, null, { translateY: 4 }] })).toEqual({
    transform: [{ scale: 3, rotate: '90deg' }, { translateX: 2 }, { translateY: 4 }],
  });
});
