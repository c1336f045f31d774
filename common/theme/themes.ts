/*
 * Defines the colour set for each part of the app, all in the shape of `PillarTheme`, so that
 * components can switch themes without knowing which one is active.
 */
import { AppColors } from './AppColors';

/** The accent colours of a part of the app. */
export type PillarTheme = {
  readonly primaryColor: string;
  readonly secondaryColor: string;
  /** The accent for text and outlines on light backgrounds. */
  readonly accessibleColor: string;
  readonly accentColor: string;
  readonly alertColor: string;
  readonly gradient: readonly [start: string, end: string];
};

/**
 * Spread first in each theme, so a theme can override either colour by listing it afterwards.
 */
const shared = { accentColor: '#33C317', alertColor: '#D40057' };

/**
 * Both gradient stops are the same, which gives a flat fill. The secondary colour is translucent,
 * so its look depends on what lies behind it.
 */
export const OvraTheme: PillarTheme = {
  ...shared,
  primaryColor: AppColors.ovraBlue,
  secondaryColor: 'rgba(40, 208, 253, 0.2)',
  accessibleColor: AppColors.ovraBlue,
  gradient: [AppColors.ovraBlue, AppColors.ovraBlue],
};

export const ActivityPillarTheme: PillarTheme = {
  ...shared,
  primaryColor: '#CD335E',
  secondaryColor: '#D94871',
  accessibleColor: '#D40057',
  gradient: ['#D94871', '#CD335E'],
};

/**
 * The gradient starts with a colour of its own here, not with `secondaryColor` as in the activity
 * and sleep themes.
 */
export const FastingPillarTheme: PillarTheme = {
  ...shared,
  primaryColor: '#02BFF1',
  secondaryColor: '#4ED2F5',
  accessibleColor: '#02BFF1',
  gradient: ['#F50057', '#02BFF1'],
};

export const MindfulPillarTheme: PillarTheme = {
  ...shared,
  primaryColor: '#EFC002',
  secondaryColor: '#FFDB4D',
  accessibleColor: '#EFC002',
  gradient: ['#00E575', '#EFC002'],
};

export const NutritionPillarTheme: PillarTheme = {
  ...shared,
  primaryColor: '#33C317',
  secondaryColor: '#70D55D',
  accessibleColor: '#33C317',
  gradient: ['#A879FF', '#33C317'],
};

export const SleepPillarTheme: PillarTheme = {
  ...shared,
  primaryColor: '#6956D0',
  secondaryColor: '#8874F6',
  accessibleColor: '#9013FE',
  gradient: ['#8874F6', '#6956D0'],
};
