/*
 * Defines the look and the settings of one brand as a constant that is built once, when the module
 * loads. Shared pieces such as `card` and `shownHeader` come first and are reused in the styles
 * and screen options below. `mergeBrand` can lay a project's overrides over the result field by
 * field, and `applyScreenSizeStyles` resolves the `large` variants, so neither needs a change here
 * when a project or a window differs.
 */
import { BrandColors, type BrandConfig, type BrandStyle } from '@/common/brand';
import { t } from '@/core/i18n';
import { icons } from '../icons';

/**
 * Colours with a name come from the shared brand colours. The literals `#9CA3A9` and `#F1F8FB`
 * each occur twice below, and both places have to change together: the inactive tab's label and
 * icon, and the light background of the theme and of the settings screen.
 */
const { text, palette, gradients, divider } = BrandColors;

/** The tab bar looks up each tab's styles by its index. */
const forEachTab = (styles: Record<string, BrandStyle>) =>
  Object.fromEntries(
    [0, 1, 2].flatMap((tab) => Object.entries(styles).map(([name, style]) => [`tabNavigator${name}${tab}`, style])),
  );

/**
 * Used as it is for the tiles and spread into the settings menu, so a change here affects both.
 * iOS draws the shadow from the `shadow…` fields and Android from `elevation`, so both sets are
 * needed for a similar look.
 */
const card: BrandStyle = {
  backgroundColor: BrandColors.white,
  borderRadius: 10,
  shadowColor: palette.lapis,
  shadowOpacity: 0.08,
  shadowRadius: 12,
  shadowOffset: { width: 0, height: 4 },
  elevation: 3,
};

/**
 * An opaque header takes up its own space, so a screen's content starts below it. The screens that
 * also need a title or a tint spread this object and add their fields.
 */
const shownHeader = { headerShown: true, headerTransparent: false };

/**
 * The title stands in two places, as a brand field and as the header title in the screen's
 * options. A project that overrides one of them doesn't change the other, because overrides are
 * merged by field.
 */
const notificationsTitle = t('Notifications');
/**
 * Like the title above, this is translated once at load, so a later change of language doesn't
 * alter the constant.
 */
const settingsTitle = t('Settings');

/**
 * `forEachTab` turns `LabelActiveText` into `tabNavigatorLabelActiveText0`, `…1` and `…2`, so its
 * seven entries become 21 styles; a fourth tab needs its index added there. The header image is 52
 * by 50 on small windows and 70 by 68 on others. The hidden header already has its row layout, so
 * a project needs to override just `display`. In `landingScreenText`, the minimum height of 40 is
 * two lines of 20, so the two numbers must change together. Empty styles set nothing, but
 * overrides can still add fields to them.
 */
export const doderazOutcomes: BrandConfig = {
  brand: {
    id: 'doderaz-outcomes',
    name: 'Norvale Patient Mobile App',
    appName: 'Norvale Patient Mobile App',
    notificationsTitle,
    settingsTitle,
    todayTileAppName: 'HVTile',
    useHomeLogo: false,
    useBackgroundGradients: false,
    useBackgroundImage: true,
    useLandingScreenAppName: false,
    settingsShowAbout: true,
    settingsShowHelp: true,
    logos: {
      'header-logo': require('@/app/branding/doderaz-outcomes/logos/header-logo/header-logo.png'),
      'landing-screen': require('@/app/branding/doderaz-outcomes/logos/header-logo/header-logo.png'),
      'background-image': require('@/app/branding/doderaz-outcomes/logos/background-image/background-image.png'),
    },
    icons,
    styles: {
      Text: {
        base: { color: text.dark },
        heading: { fontSize: 34, fontWeight: '600' },
        subHeading1: { fontSize: 24, fontWeight: '500' },
        subHeading2: { fontSize: 18, lineHeight: 26 },
        subHeading3: { fontSize: 16 },
      },
      header: {
        // Hidden, unless the project shows it.
        container: {
          display: 'none',
          flexDirection: 'row',
          alignItems: 'center',
          gap: 12,
          padding: 16,
          paddingBottom: 0,
        },
        image: { width: 52, height: 50, large: { width: 70, height: 68 } },
        homeTitleView: {},
        homeTitleText: { color: text.dark, fontSize: 28, fontWeight: '500' },
        notificationsTitleView: {},
        notificationsTitleText: { color: text.dark, fontSize: 28, fontWeight: '500' },
        settingsTitleView: {},
        settingsTitleText: { color: text.dark, fontSize: 28, fontWeight: '500' },
      },
      NoProjectsScreen: {
        wrapper: { flexGrow: 1, padding: 28, justifyContent: 'center' },
        heading: { marginBottom: 56 },
        content: { gap: 12 },
      },
      homeViewWrapper: { flex: 1 },
      homeScrollViewContentContainerStyle: { padding: 16, paddingBottom: 32 },
      tabNavigatorView: {
        backgroundColor: BrandColors.white,
        borderTopWidth: 1,
        borderTopColor: divider,
        flexDirection: 'row',
      },
      tabNavigatorIconView: { height: 28, justifyContent: 'center', alignItems: 'center' },
      tabNavigatorNotificationsBadgeView: { position: 'absolute', top: -4, left: 14, zIndex: 1 },
      ...forEachTab({
        LabelActiveText: { color: text.dark, fontSize: 12, fontWeight: '600' },
        LabelInactiveText: { color: '#9CA3A9', fontSize: 12, fontWeight: '500' },
        IconActiveSvgProps: { color: BrandColors.black },
        IconInactiveSvgProps: { color: '#9CA3A9' },
        ActiveIndicator: { height: 3, backgroundColor: palette.charcoal },
        TabViewActive: { backgroundColor: BrandColors.white },
        TabViewInactive: { backgroundColor: 'transparent' },
      }),
      landingScreenWrapper: { flex: 1, paddingHorizontal: 28, paddingBottom: 32 },
      landingScreenImage: { width: 132, height: 128 },
      landingScreenTitle: { color: text.dark, fontSize: 28, fontWeight: '600', textAlign: 'center' },
      // Room for two lines in every language, so that the logo is where public/index.html shows it first.
      landingScreenText: { color: text.main, fontSize: 16, lineHeight: 20, minHeight: 40, textAlign: 'center' },
      landingScreenHelperText: { display: 'none' },
      landingScreenPrimaryButton: { borderRadius: 4 },
      landingScreenPrimaryButtonText: {},
      landingScreenSecondaryButton: { paddingVertical: 11 },
      landingScreenSecondaryButtonText: { color: palette.lapis },
      evcSignUpScreen: { evcSignUpScreenText: { color: text.dark } },
      buttons: {},
      tiles: {
        container: card,
        gradient: { borderRadius: 10 },
        contentsWrapper: { flexDirection: 'row', alignItems: 'center', minHeight: 84, padding: 16 },
        contents: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
        icon: { width: 30, height: 30 },
        titleText: { flex: 1, color: text.dark, fontSize: 18, fontWeight: '500' },
        arrowGradient: { borderRadius: 12 },
        arrowIconView: { width: 24, height: 24 },
        arrowIcon: { color: palette.grey },
      },
      todayTile: { badge: { top: 20, start: 38 } },
      settingsViewWrapper: { flex: 1, backgroundColor: '#F1F8FB' },
      settingsMainMenuContainer: { ...card, margin: 16, paddingHorizontal: 16 },
      settingsMainMenuItemText: { flex: 1, color: text.dark, fontSize: 17 },
      settingsMainMenuItemRightImage: { width: 20, height: 20 },
      settingsSubMenuItemText: { color: text.dark, fontSize: 16 },
      settingsVersionText: { color: text.main, fontSize: 14 },
      profileViewWrapper: { flex: 1 },
      profileScrollView: { flex: 1, padding: 16 },
      profileInput: { color: text.dark },
      profileInputWrapper: {},
      notificationsViewWrapper: { flex: 1 },
      pillarsTileComponent: {},
      trackTileComponent: {},
      enrollmentScreen: {},
      wearablesView: {},
    },
    components: {
      StatusBar: { defaultProps: { barStyle: 'dark-content' } },
      StackScreen: { defaultProps: { options: { ...shownHeader, headerTintColor: text.dark } } },
      HomeScreen: {
        options: {
          ...shownHeader,
          title: t('Patient Dashboard'),
        },
        StatusBar: { defaultProps: { barStyle: 'dark-content' } },
      },
      NotificationsScreen: { options: { ...shownHeader, title: notificationsTitle } },
      SettingsScreen: { options: { ...shownHeader, title: settingsTitle } },
      WearablesScreen: { options: shownHeader },
      MissingWearablesScreen: {
        header: { color: text.dark },
        subHeader: { color: text.dark },
        content: { color: text.dark },
        deviceName: { color: text.dark },
        confirmButton: {},
        skipButton: {},
      },
    },
    theme: {
      colors: { background: { light: '#F1F8FB' }, primary: '#B75BFF', gradients: { dark: gradients.dark } },
      tiles: {
        borderRadius: 10,
        gradient: { start: 'transparent', end: 'transparent' },
        trackTile: { backgroundColor: 'transparent' },
        pillarsTile: { backgroundColor: BrandColors.white },
      },
      settings: {
        navigationHeaderTintColor: text.dark,
        backgroundGradient: gradients.dark,
        menuBackground: gradients.dark.rowBackground,
      },
      notifications: { backgroundGradient: gradients.dark },
    },
  },
};
