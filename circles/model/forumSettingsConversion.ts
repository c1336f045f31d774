/*
 * Translates between the circle's settings from the server, nested and with times in seconds, and
 * the flat values in hours that are edited. Reading tolerates missing groups and fields, while
 * writing rebuilds the nested groups from a full set of values. The two range helpers undo each
 * other, so 57600 to 259200 seconds opens as 16 to 72 hours and is saved as the same seconds.
 */
import { secondsInHour } from 'date-fns/constants';
import { isCurrentAppZQ } from '@/core/config';
import type { ForumSettings_CircleFragment } from './circleFields.generated';
import { defaultValues, type FastDuration, type ForumSettingValues } from './forumSettings';
import { deviceLanguageOption } from './languageOptions';

type SecondsRange = { minimum: number | null; maximum: number | null };

function formatFastDuration(hours: FastDuration | null | undefined): SecondsRange | null {
  if (!hours) return null;
  const [min, max] = hours;
  // The server's open end is an explicit null, so [1.5] becomes a minimum of 5400 and a maximum of
  // null.
  return { minimum: min * secondsInHour, maximum: max ? max * secondsInHour : null };
}

function fromFastDurationRangeValue(range: SecondsRange | null | undefined): FastDuration | null {
  if (!range) return null;
  // A missing minimum counts as 0 hours, and is then written back as 0.
  const min = (range.minimum ?? 0) / secondsInHour;
  return range.maximum ? [min, range.maximum / secondsInHour] : [min];
}

/** Without arguments, the values that a new circle starts from. */
export function forumSettingsToValues(
  forumSettings?: ForumSettings_CircleFragment['forumSettings'],
  circle?: { preferredLanguage: string | null; geographicalArea: string | null },
): ForumSettingValues {
  const geographicalArea = circle?.geographicalArea ?? null;
  const preferredLanguage = circle?.preferredLanguage ?? undefined;
  // The fallback to the device's language belongs to this branch alone: a circle with stored
  // settings but no language keeps undefined. The overrides have to follow the spread, or the
  // defaults would win.
  if (!forumSettings)
    return {
      ...defaultValues,
      geographicalArea,
      preferredLanguage: preferredLanguage ?? deviceLanguageOption(),
      weeklyTopOvraPointUsers: isCurrentAppZQ(),
    };
  const { userSettings } = forumSettings;
  // Either level may be missing, in which case the switches read as off and the fast range as
  // null.
  const automaticPosts = forumSettings.notificationSettings?.ovra;
  return {
    geographicalArea,
    preferredLanguage,
    topLevelPost: Boolean(userSettings?.topLevelPost),
    comment: Boolean(userSettings?.comment),
    includeImages: Boolean(userSettings?.includeImages),
    includeLinks: Boolean(userSettings?.includeLinks),
    fastDuration: fromFastDurationRangeValue(automaticPosts?.fastDuration),
    moodUpdates: Boolean(automaticPosts?.moodUpdates),
    weeklyTopOvraPointUsers: Boolean(automaticPosts?.weeklyTopOvraPointUsers),
    joinCircle: Boolean(automaticPosts?.joinCircle),
  };
}

/** Leaves out language and location, which are input fields of the circle itself. */
export function settingsValuesToInput(values: ForumSettingValues) {
  const { topLevelPost, comment, includeImages, includeLinks } = values;
  const { fastDuration, moodUpdates, joinCircle, weeklyTopOvraPointUsers } = values;
  return {
    userSettings: { topLevelPost, comment, includeImages, includeLinks },
    notificationSettings: {
      ovra: { fastDuration: formatFastDuration(fastDuration), moodUpdates, joinCircle, weeklyTopOvraPointUsers },
    },
  };
}
