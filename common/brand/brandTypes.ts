/*
 * Describes what a brand can configure: its names, feature switches, pictures, per-element styles,
 * navigation options and theme colours. Nearly everything is optional, so code that reads a brand
 * needs its own fallback, as ThemedBackground and ScreenFrame have. Styles are keyed either by a
 * name that begins with a screen or by a group whose entries hold the styles.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { ImageSourcePropType, ImageStyle, StatusBarProps, TextStyle } from 'react-native';

/** A brand may restyle any kind of element. */
export type BrandStyle = TextStyle & ImageStyle;

/** `large` holds the overrides for windows wider than a small phone. */
type BrandStyleGroup = { [entry: string]: (BrandStyle & { large?: BrandStyle }) | undefined };

/**
 * Prefixes rather than full keys: BrandStyles accepts any key that starts with one of these.
 */
type Screen =
  'home' | 'landingScreen' | 'notifications' | 'profile' | 'settings' | 'tabNavigator' | 'wearablesViewWrapper';

/**
 * The one list of groups, kept as a runtime array so that code can loop over it; GroupName is
 * derived from it, so a name added here also becomes a valid key.
 */
export const styleGroupNames = [
  'NoProjectsScreen',
  'Screen',
  'Text',
  'buttons',
  'enrollmentScreen',
  'evcSignUpScreen',
  'header',
  'pillarsTileComponent',
  'pillarsTilePillarComponent',
  'tiles',
  'todayTile',
  'trackTileComponent',
  'trackerRow',
  'trackTileSettingsButton',
  'wearablesView',
] as const;

type GroupName = (typeof styleGroupNames)[number];

/**
 * No group name may start with a Screen prefix, since such a key would have to be a plain style
 * and a group at once.
 */
export type BrandStyles = { [style in `${Screen}${string}`]?: BrandStyle } & {
  [group in GroupName]?: BrandStyleGroup;
};

export type BrandIcon = ComponentType<{ color?: string; width?: number; height?: number }>;

type ScreenSettings = {
  options?: StackNavigationOptions;
  StatusBar?: { defaultProps?: StatusBarProps };
};

export type Gradient = { start: string; end: string };

export type Brand = {
  id: string;
  name: string;
  appName: string;
  homeTitle?: string;
  notificationsTitle?: string;
  settingsTitle?: string;
  todayTileAppName?: string;
  privacyPolicyUrl?: string;
  useHomeLogo?: boolean;
  useNotificationsLogo?: boolean;
  useSettingsLogo?: boolean;
  useBackgroundGradients?: boolean;
  /**
   * Takes precedence over useBackgroundGradients in ThemedBackground.
   */
  useBackgroundImage?: boolean;
  useLandingScreenAppName?: boolean;
  settingsShowAbout?: boolean;
  settingsShowHelp?: boolean;
  /**
   * A string is drawn as an image URL that fills the tile; a component is rendered without props.
   */
  trackTileBackground?: BrandIcon | string;
  /** Each is a bundled image, or a URL that the server configured. */
  logos: { [name: string]: ImageSourcePropType | string | undefined };
  icons: { [name: string]: BrandIcon | string | undefined };
  styles: BrandStyles;
  components: {
    StatusBar?: { defaultProps?: StatusBarProps };
    /**
     * The fallback for headerShown. ScreenFrame joins the two with ??, so a screen's explicit
     * false beats a true here, and only an unset value falls through.
     */
    StackScreen?: { defaultProps?: { options?: StackNavigationOptions } };
    HomeScreen?: ScreenSettings;
    NotificationsScreen?: ScreenSettings;
    SettingsScreen?: ScreenSettings;
    WearablesScreen?: ScreenSettings;
    MissingWearablesScreen?: {
      header?: BrandStyle;
      subHeader?: BrandStyle;
      content?: BrandStyle;
      deviceName?: BrandStyle;
      confirmButton?: BrandStyle & { gradient?: Gradient };
      skipButton?: BrandStyle & { gradient?: Gradient };
    };
  };
  theme: {
    colors?: { background?: { light?: string }; primary?: string; gradients?: { dark?: Gradient } };
    tiles?: {
      borderRadius?: number;
      gradient?: Gradient;
      trackTile?: { backgroundColor?: string };
      pillarsTile?: { backgroundColor?: string };
    };
    settings?: { navigationHeaderTintColor?: string; backgroundGradient?: Gradient; menuBackground?: string };
    notifications?: { backgroundGradient?: Gradient };
  };
};

export type BrandConfig = { brand: Brand };
