/*
 * Filters a project's brand configuration down to fields of a known name and type, so that a bad
 * value falls back to the brand's own instead of reaching React Native. Fixed fields are listed
 * one by one in `readBrand`; styles and navigation options are matched by patterns on their names.
 * The small readers at the top are combined into `style`, `options` and `screen`, which
 * `readBrand` then uses. The result goes to `mergeBrand`.
 */
import { processColor } from 'react-native';
import { type Brand, styleGroupNames } from '@/common/brand/brandTypes';
import { asBoolean, asNumber, asString, objectOf, type Reader, recordOf } from '@/core/validation/untrustedData';

/** Picks a reader by field name, as React Native's styles and props are too many to list. The first match wins. */
const byName = (...rules: [RegExp, Reader<unknown>][]) =>
  recordOf((value, name) => rules.find(([pattern]) => pattern.test(name))?.[1](value));

const asScalar = (value: unknown) => asString(value) ?? asNumber(value);
/**
 * Lets through numbers, `auto` and percentages such as `-12.5%`; `12px` gives undefined.
 */
const asLength = (value: unknown) => asNumber(value) ?? asString(value)?.match(/^(auto|-?[\d.]+%)$/)?.[0];
/** React Navigation throws on a string that is not a colour. */
const asColor = (value: unknown) => (typeof value === 'string' && processColor(value) != null ? value : undefined);
const gradient = objectOf({ start: asColor, end: asColor, rowBackground: asColor });

/**
 * Rotations are strings such as `90deg`, shifts may be percentages, and scales must be numbers.
 */
const transformStep = byName(
  [/^(rotate|skew)/, asString],
  [/^translate/, asLength],
  [/^(scale|perspective)/, asNumber],
);

/** React Native throws on an empty step, and leaving one out would change what the others mean. */
function transform(value: unknown) {
  // A transform may also be a single string, which is passed on unparsed.
  if (!Array.isArray(value)) return asString(value);
  const steps = value.map(transformStep);
  // One bad step rejects the list: `[{ scale: 2 }, null]` gives undefined, so the brand's own
  // transform stays.
  return steps.every((step) => step && Object.keys(step).length > 0) ? steps : undefined;
}

/**
 * Order decides here. `shadowOffset` must meet its object rule before the numeric one for names
 * that end in "offset". `width` is a length and may be `50%`, but `borderTopWidth` misses that
 * anchored pattern and must be a number. What no earlier rule takes has to be a string.
 */
const style: Reader<unknown> = byName(
  [/^large$/, (value) => style(value)],
  [/^gradient$/, gradient],
  [/^transform$/, transform],
  [/color$/i, asColor],
  [/^(shadow|textShadow)Offset$/, objectOf({ width: asNumber, height: asNumber })],
  [/^(fontWeight|aspectRatio)$/, asScalar],
  [/^includeFontPadding$/, asBoolean],
  [
    /^(margin|padding|inset)|^((min|max)?(width|height)|top|right|bottom|left|start|end|flexBasis)$|(radius|gap)$/i,
    asLength,
  ],
  [/(width|size|opacity|offset)$|^(flex|flexGrow|flexShrink|lineHeight|letterSpacing|elevation|zIndex)$/i, asNumber],
  [/./, asString],
);

/**
 * An option that matches no pattern is dropped, for example `headerLeft`, which would have to be a
 * component.
 */
const options = byName(
  [/Style$/, style],
  [/Color$/, asColor],
  [/^title$|(Title|Align|Label|Mode)$/, asString],
  [/(Shown|Visible|Enabled|Transparent)$/, asBoolean],
  [/Height$/, asNumber],
);

const statusBar = objectOf({
  defaultProps: byName(
    [/^barStyle$/, asString],
    [/^backgroundColor$/, asColor],
    [/^(animated|hidden|translucent)$/, asBoolean],
  ),
});
const screen = objectOf({ options, StatusBar: statusBar });
const tile = objectOf({ backgroundColor: asColor });
/** These entries of the wearables' styles are the style sheets of child components. */
const nestedGroups = /^(wearableRow|selectionRowStyles|selectorView|selectorRow)$/;
/**
 * The arrow function delays the lookup of `styleGroup`, which has no value yet while this line
 * runs.
 */
const styleGroup: Reader<unknown> = byName([nestedGroups, (value) => styleGroup(value)], [/./, style]);

/** The brand fields that a project's configuration may override. */
export const readBrand = objectOf({
  id: asString,
  name: asString,
  appName: asString,
  homeTitle: asString,
  notificationsTitle: asString,
  settingsTitle: asString,
  todayTileAppName: asString,
  privacyPolicyUrl: asString,
  useHomeLogo: asBoolean,
  useNotificationsLogo: asBoolean,
  useSettingsLogo: asBoolean,
  useBackgroundGradients: asBoolean,
  useBackgroundImage: asBoolean,
  useLandingScreenAppName: asBoolean,
  settingsShowAbout: asBoolean,
  settingsShowHelp: asBoolean,
  trackTileBackground: asString,
  logos: recordOf((value) => asString(value) ?? objectOf({ uri: asString })(value)?.uri),
  icons: recordOf(asString),
  styles: recordOf((value, name) => (styleGroupNames.some((group) => group === name) ? styleGroup : style)(value)),
  components: objectOf({
    StatusBar: statusBar,
    StackScreen: objectOf({ defaultProps: objectOf({ options }) }),
    HomeScreen: screen,
    NotificationsScreen: screen,
    SettingsScreen: screen,
    WearablesScreen: screen,
    MissingWearablesScreen: styleGroup,
  } satisfies Record<keyof Brand['components'], unknown>),
  theme: objectOf({
    colors: objectOf({
      background: objectOf({ light: asColor }),
      primary: asColor,
      gradients: objectOf({ dark: gradient }),
    }),
    tiles: objectOf({ borderRadius: asNumber, gradient, trackTile: tile, pillarsTile: tile }),
    settings: objectOf({ navigationHeaderTintColor: asColor, backgroundGradient: gradient, menuBackground: asColor }),
    notifications: objectOf({ backgroundGradient: gradient }),
  } satisfies Record<keyof Brand['theme'], unknown>),
} satisfies Record<keyof Brand, unknown>);

/**
 * Derived from the reader, so a field added there is known to `mergeBrand` without a second list.
 */
export type BrandOverrides = ReturnType<typeof readBrand>;
