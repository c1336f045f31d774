/*
 * Defines the settings of a circle as one flat set of values, the defaults for a new circle, and
 * the list that describes how they are presented. An entry of the list names its value by key and
 * its kind of control by type, so the list and the values have to change together. The filter
 * drops an entry that doesn't apply to the running app, and the formatter turns a fast range into
 * text.
 */
import { isCurrentAppZQ } from '@/core/config';
import { numberFormatters } from '@/core/format';
import { t } from '@/core/i18n';

/** In hours. Without a maximum the range is open-ended. */
export type FastDuration = readonly [min: number, max?: number];

/** A circle's settings as they are shown and edited. The server splits them over three fields of the circle. */
export type ForumSettingValues = {
  /**
   * Undefined when the circle names no language, as the conversion turns a null from the circle
   * into undefined.
   */
  preferredLanguage?: string | null;
  geographicalArea: string | null;
  topLevelPost: boolean;
  comment: boolean;
  includeImages: boolean;
  includeLinks: boolean;
  /** Null turns the automatic posts of completed fasts off. */
  fastDuration: FastDuration | null;
  moodUpdates: boolean;
  weeklyTopOvraPointUsers: boolean;
  joinCircle: boolean;
};

/**
 * Starting values for a circle without stored settings. The conversion replaces the language, the
 * location and the weekly winner switch, so the false for weeklyTopOvraPointUsers isn't what a new
 * circle gets in the app that has points. Stored settings don't fall back to these values: a
 * missing switch there reads as off.
 */
export const defaultValues: ForumSettingValues = {
  preferredLanguage: undefined,
  geographicalArea: null,
  topLevelPost: true,
  comment: true,
  includeImages: true,
  includeLinks: true,
  fastDuration: [16, 72],
  moodUpdates: true,
  weeklyTopOvraPointUsers: false,
  joinCircle: true,
};

/**
 * Picks the keys whose values fit the given type by mapping the others to never, which drops out
 * of the union. The -? keeps the optional preferredLanguage from adding undefined to the result.
 * fastDuration isn't in KeysOf<boolean>, since a range or null is no boolean.
 */
type KeysOf<Value> = {
  [Key in keyof ForumSettingValues]-?: ForumSettingValues[Key] extends Value ? Key : never;
}[keyof ForumSettingValues];

/**
 * Checking type also narrows key, so code that handles a switch can index the values and get a
 * boolean.
 */
export type ForumSetting = { title: string; subtitle: string } & (
  | { type: 'select'; key: 'preferredLanguage' }
  | { type: 'text'; key: 'geographicalArea' }
  | { type: 'range'; key: 'fastDuration' }
  | { type: 'switch'; key: KeysOf<boolean> }
);
/**
 * Leaves the select, text and range settings.
 */
export type SettingWithEditor = Exclude<ForumSetting, { type: 'switch' }>;

/** In the order in which they are listed. */
export const settings: readonly ForumSetting[] = [
  {
    key: 'preferredLanguage',
    type: 'select',
    title: t('Preferred Language'),
    subtitle: t('Select the primary language'),
  },
  {
    key: 'geographicalArea',
    type: 'text',
    title: t('Location'),
    subtitle: t('General location or geographical area'),
  },
  {
    key: 'topLevelPost',
    type: 'switch',
    title: t('Members can create posts'),
    subtitle: t('This setting allows members to create new posts'),
  },
  {
    key: 'comment',
    type: 'switch',
    title: t('Members can comment'),
    subtitle: t('This allows members to comment on posts'),
  },
  {
    key: 'includeImages',
    type: 'switch',
    title: t('Members can upload photos and videos'),
    subtitle: t('This allows members to add photos and videos to posts'),
  },
  {
    key: 'includeLinks',
    type: 'switch',
    title: t('Members can add links'),
    subtitle: t('This allows members to add links in Circles'),
  },
  {
    key: 'fastDuration',
    type: 'range',
    title: t('Fast Complete Posts'),
    subtitle: t(
      'When this setting is turned on, a post is automatically created when Circle members complete a fast within a time range of your choosing.',
    ),
  },
  {
    key: 'moodUpdates',
    type: 'switch',
    title: t('Show Member Mood updates'),
    subtitle: t('This automatically adds member mood updates to the main feed'),
  },
  {
    key: 'weeklyTopOvraPointUsers',
    type: 'switch',
    title: t('Weekly OVRA Points Winner'),
    subtitle: t('This creates a notification/post sharing the Circle member who had the most OVRA Points for the week'),
  },
  {
    key: 'joinCircle',
    type: 'switch',
    title: t('Posts when a New Member has joined'),
    subtitle: t('This shares new members names in the Circle when they join'),
  },
];

/** Only the longevity app has points, and so a weekly winner. */
export const filterCircleSettings = ({ key }: ForumSetting) => key !== 'weeklyTopOvraPointUsers' || isCurrentAppZQ();

export function formatDisplayValue([min, max]: FastDuration) {
  const { format } = numberFormatters;
  // A missing maximum, like one of zero, gives the open-ended text: [16, 72] reads as "16 - 72
  // hours" and [1.5] as "1.5+ hours".
  return max
    ? t('{{min}} - {{max}} hours', { min: format(min), max: format(max) })
    : t('{{min}}+ hours', { min: format(min) });
}
