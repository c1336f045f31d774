/*
 * Turns the partner's raw video data into what the screens show: the order of the tags, an
 * intensity badge, a duration text and a playable source. Missing input gives undefined instead of
 * an empty value, so callers can leave the element out with a simple check.
 */
import { durationFormatters } from '@/common/helpers';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { restApiClient } from '@/core/rest';
import { device } from '@/platform/device/device';
import type { LesMillsVideoFragment } from '../partnerVideos.generated';

/** The partner's own names, which aren't translated. */
export const categoryTags = [
  'Breathwork',
  'Cardio',
  'Core',
  'Cycling',
  'Dance',
  'Flexibility',
  'HIIT',
  'Learn',
  'Martial Arts',
  'Meditation',
  'Mind Body',
  'Strength',
  'Yoga',
];

/**
 * Moves the tag to the front without repeating it: 'Yoga' gives 'Yoga', 'Breathwork', 'Cardio' and
 * so on, still 13 entries. A tag outside the list is added, which makes 14.
 */
export const tagsStartingWith = (tag: string) => [tag, ...categoryTags.filter((other) => other !== tag)];

const { low, medium, high } = AppColors.lesMills.intensity;

type Badge = { text: string; color?: string };

/**
 * A Map has no inherited keys, so a tag such as 'constructor' isn't found and gets the general
 * text. 'Med-High' shares the text and colour of 'Medium'.
 */
const badges = new Map<string, Badge>([
  ['Low', { text: t('Low Intensity'), color: low }],
  ['Medium', { text: t('Medium Intensity'), color: medium }],
  ['Med-High', { text: t('Medium Intensity'), color: medium }],
  ['High', { text: t('High Intensity'), color: high }],
]);

export function intensityBadge(intensities?: readonly string[] | null): Badge | undefined {
  const intensity = intensities?.[0];
  // Only the first intensity counts: ['0', 'High'] gives no badge, although a known one follows.
  if (!intensity || intensity === '0') return undefined;
  return badges.get(intensity) ?? { text: t('{{intensity}} Intensity', { intensity }) };
}

export function durationText(seconds?: number | null) {
  if (!seconds) return undefined;
  const { hoursMinutesSecondsTimer, minutesSecondsTimer } = durationFormatters;
  // The hour format starts at exactly 3600: 3599 gives 59:59 and 3600 gives 01:00:00.
  return (seconds >= 3600 ? hoursMinutesSecondsTimer : minutesSecondsTimer)({ seconds });
}

/** DASH on Android and HLS elsewhere. The user's headers go only to the configured video host. */
export function playbackSource(manifests?: LesMillsVideoFragment['manifests']) {
  // If the platform's own manifest is missing there is no source at all; the other format isn't
  // tried.
  const uri = device.os === 'android' ? manifests?.mpdUrl : manifests?.m3u8Url;
  return uri ? { uri, headers: restApiClient.getLesMillsVideoHeaders(uri) } : undefined;
}
