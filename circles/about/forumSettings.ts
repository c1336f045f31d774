/*
 * Describes a circle's forum settings for display and editing: the shape of their values, the
 * defaults, and the list of settings with their texts and kind of editor. Each entry of the list
 * names by its key the value it edits, and the types tie that key to a fitting editor.
 * filterCircleSettings is a predicate to run over the list, and formatDisplayValue turns a fast
 * range into text.
 */
import { isCurrentAppZQ } from '@/core/config';
import { numberFormatters } from '@/core/format';
import { t } from '@/core/i18n';

/** In hours. Without a maximum the range is open-ended. */
export type FastDuration = readonly [min: number, max?: number];

/** A circle's settings as they are shown and edited. The server splits them over three fields of the circle. */
export type ForumSettingValues = {
  /**
   * In AboutCircleQuery this and geographicalArea are fields of the circle itself, beside
   * forumSettings.
   */
  preferredLanguage?: string | null;
  geographicalArea: string | null;
  /**
   * This and the next three switches come from userSettings in AboutCircleQuery, where each of
   * them may be null.
   */
  topLevelPost: boolean;
  comment: boolean;
  includeImages: boolean;
  includeLinks: boolean;
  /** Null turns the automatic posts of completed fasts off. */
  fastDuration: FastDuration | null;
  /**
   * The remaining switches and fastDuration come from notificationSettings.ovra in
   * AboutCircleQuery.
   */
  moodUpdates: boolean;
  weeklyTopOvraPointUsers: boolean;
  joinCircle: boolean;
};

/**
 * Every switch starts on except weeklyTopOvraPointUsers. The default range is shown as "16 - 72
 * hours".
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
 * Collects the keys whose value type fits Value: each key maps to its own name or to never, and
 * the index at the end joins the names into a union. Without -? the optional preferredLanguage
 * would add undefined to that union. KeysOf<boolean> gives the seven switch keys, and a new
 * boolean setting joins them by itself.
 */
type KeysOf<Value> = {
  [Key in keyof ForumSettingValues]-?: ForumSettingValues[Key] extends Value ? Key : never;
}[keyof ForumSettingValues];

/**
 * The type decides which keys are allowed, so a 'switch' entry for fastDuration does not compile.
 * Testing type also narrows key, which lets code look up a value of the right kind.
 */
export type ForumSetting = { title: string; subtitle: string } & (
  | { type: 'select'; key: 'preferredLanguage' }
  | { type: 'text'; key: 'geographicalArea' }
  | { type: 'range'; key: 'fastDuration' }
  | { type: 'switch'; key: KeysOf<boolean> }
);
/**
 * Whatever is not a plain switch. A new kind added to ForumSetting lands here too, so code that
 * handles each kind must then cover it.
 */
export type SettingWithEditor = Exclude<ForumSetting, { type: 'switch' }>;

/** In the order in which they are listed. */
export const settings: readonly ForumSetting[] = [
  {
    key: 'preferredLanguage',
    type: 'select',
    title: t('a23fb2167a6f072da6e2097c04a42b85', { defaultValue: 'Preferred Language' }),
    subtitle: t('016d87f8528bef668bfbea280ac00a56', { defaultValue: 'Select the primary language' }),
  },
  {
    key: 'geographicalArea',
    type: 'text',
    title: t('ce5bf551379459c1c61d2a204061c455', { defaultValue: 'Location' }),
    subtitle: t('afbd94d7b847afba921cd873f3217934', { defaultValue: 'General location or geographical area' }),
  },
  {
    key: 'topLevelPost',
    type: 'switch',
    title: t('95f9c7a684cee3a8b6b153be0abd157e', { defaultValue: 'Members can create posts' }),
    subtitle: t('03d67e2fdcc785002b8e13c1bdd6d201', {
      defaultValue: 'This setting allows members to create new posts',
    }),
  },
  {
    key: 'comment',
    type: 'switch',
    title: t('15e4474ce1c429eb03755b063eb9bf0e', { defaultValue: 'Members can comment' }),
    subtitle: t('75d1760b69a73f778cc225940abc1ac3', { defaultValue: 'This allows members to comment on posts' }),
  },
  {
    key: 'includeImages',
    type: 'switch',
    title: t('7c964d8ae3afd8ef1e2fe25b555de6c7', { defaultValue: 'Members can upload photos and videos' }),
    subtitle: t('28cc3bd304a5559e34464fb50e219d9f', {
      defaultValue: 'This allows members to add photos and videos to posts',
    }),
  },
  {
    key: 'includeLinks',
    type: 'switch',
    title: t('3e991bcb59fd69d307c2529b699f0aac', { defaultValue: 'Members can add links' }),
    subtitle: t('774c98e7ec9fa70e1e0099592fd6fae5', { defaultValue: 'This allows members to add links in Circles' }),
  },
  {
    key: 'fastDuration',
    type: 'range',
    title: t('3d518865f6051480ed7c5f5752165811', { defaultValue: 'Fast Complete Posts' }),
    subtitle: t('f2b284efed861f0e9e2700f9f113fbaf', {
      defaultValue:
        'When this setting is turned on, a post is automatically created when Circle members complete a fast within a time range of your choosing.',
    }),
  },
  {
    key: 'moodUpdates',
    type: 'switch',
    title: t('318edf41b412a5410da8ae73d6cb05d7', { defaultValue: 'Show Member Mood updates' }),
    subtitle: t('4721b7e79a05525a4fde9cf352a8bc40', {
      defaultValue: 'This automatically adds member mood updates to the main feed',
    }),
  },
  {
    key: 'weeklyTopOvraPointUsers',
    type: 'switch',
    title: t('4be8b65fb7440814e4dfcdcca2687bee', { defaultValue: 'Weekly OVRA Points Winner' }),
    subtitle: t('1c3c38257654c2de00bebb9ac90630b6', {
      defaultValue:
        'This creates a notification/post sharing the Circle member who had the most OVRA Points for the week',
    }),
  },
  {
    key: 'joinCircle',
    type: 'switch',
    title: t('08d5cb33fcfaab83be90dccb061ec5e9', { defaultValue: 'Posts when a New Member has joined' }),
    subtitle: t('ae6c70dc3c27ded851e1ab18e1b09535', {
      defaultValue: 'This shares new members names in the Circle when they join',
    }),
  },
];

/** Only the longevity app has points, and so a weekly winner. */
export const filterCircleSettings = ({ key }: ForumSetting) => key !== 'weeklyTopOvraPointUsers' || isCurrentAppZQ();

/**
 * Gives "16 - 72 hours" for [16, 72] and "24+ hours" for [24]. Null, which stands for posts turned
 * off, is not accepted, so callers must deal with it first.
 */
export function formatDisplayValue([min, max]: FastDuration) {
  const { format } = numberFormatters;
  // A maximum of 0 is treated like a missing one and also gives the open-ended text.
  return max
    ? t('ef5ac51a07941777c70bea140de7a85e', {
        defaultValue: '{{min}} - {{max}} hours',
        min: format(min),
        max: format(max),
      })
    : t('1b84881ecba81fd74364d0bf1a6fc06b', { defaultValue: '{{min}}+ hours', min: format(min) });
}
