import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { CommonImages } from '@/common/images';
import { AppColors } from '@/common/theme';
import { dateFormatters } from '@/core/format';
import { t, upperCase } from '@/core/i18n';
import {
  autophagyStartSeconds,
  defaultFastingGoalDuration,
  fastArcEndAngle,
  fastArcStartAngle,
  heavyKetosisZoneStartSeconds,
  immuneRegenerationStartSeconds,
  initialZoneStartSeconds,
  ketosisZoneStartSeconds,
  minimumFastAngle,
  minimumInsulinStartSeconds,
  peakGHStartSeconds,
} from '@/core/pillars';

/** What the body does at a stage of a fast. */
export enum FastingZone {
  Initial = 'Initial',
  Ketosis = 'Ketosis',
  HeavyKetosis = 'Heavy Ketosis',
  Autophagy = 'Autophagy',
  PeakGH = 'PeakGH',
  MinimumInsulin = 'Minimum Insulin',
  ImmuneRegeneration = 'Immune Regeneration',
}

const { logo, zones } = CommonImages.fasting;

/** In the order in which a fast reaches them. */
const fastingZones = [
  { zone: FastingZone.Initial, start: initialZoneStartSeconds, image: logo },
  { zone: FastingZone.Ketosis, start: ketosisZoneStartSeconds, image: zones.ketosis },
  { zone: FastingZone.HeavyKetosis, start: heavyKetosisZoneStartSeconds, image: zones.heavyKetosis },
  { zone: FastingZone.Autophagy, start: autophagyStartSeconds, image: zones.autophagy },
  { zone: FastingZone.PeakGH, start: peakGHStartSeconds, image: zones.peakGH },
  { zone: FastingZone.MinimumInsulin, start: minimumInsulinStartSeconds, image: zones.minimumInsulin },
  { zone: FastingZone.ImmuneRegeneration, start: immuneRegenerationStartSeconds, image: zones.immuneRegeneration },
];

const findZone = (zone: FastingZone) => fastingZones.find((entry) => entry.zone === zone);
export const zoneStartSeconds = (zone: FastingZone) => findZone(zone)?.start;
export const zoneImage = (zone: FastingZone) => findZone(zone)?.image;

export const currentFastingZone = (elapsedSeconds: number) =>
  fastingZones.findLast(({ start }) => start <= elapsedSeconds)?.zone ?? FastingZone.Initial;

/** The zones that the fast has reached, and the next one. The initial zone is never shown. */
export function currentDisplayedFastingZones(elapsedSeconds: number) {
  const current = fastingZones.findLastIndex(({ start }) => start <= elapsedSeconds);
  return fastingZones.slice(1, Math.max(current, 0) + 2).map(({ zone }) => zone);
}

export const zoneAlertContent = new Map([
  [FastingZone.Initial, { title: '', body: '' }],
  [
    FastingZone.Ketosis,
    {
      title: t('Ketosis'),
      body: t('Your body is starting to break down and burn fat.\nSource: Obesity, 2018'),
    },
  ],
  [
    FastingZone.HeavyKetosis,
    {
      title: t('Heavy Ketosis'),
      body: t("You've switched to fat-burning mode and are generating significant ketones.\nSource: Obesity, 2018"),
    },
  ],
  [
    FastingZone.Autophagy,
    {
      title: t('Autophagy'),
      body: t(
        "Your cells are now recycling old components and breaking down misfolded proteins linked to Alzheimer's and other diseases.\nSource: Autophagy, 2010",
      ),
    },
  ],
  [
    FastingZone.PeakGH,
    {
      title: t('Peak GH'),
      body: t(
        'Your growth hormone is now five times what it was when you started your fast.\nSource: Clinical Endocrinology & Metabolism, 1992',
      ),
    },
  ],
  [
    FastingZone.MinimumInsulin,
    {
      title: t('Minimum Insulin'),
      body: t(
        'Your insulin has dropped to its lowest level and your body is becoming increasingly insulin-sensitive.\nSource: American Journal of Physiology, 1993',
      ),
    },
  ],
  [
    FastingZone.ImmuneRegeneration,
    {
      title: t('Immune Regeneration'),
      body: t('Your body is breaking down old immune cells and generating new ones.\nSource: Cell Stem Cell, 2014'),
    },
  ],
]);

type Fast = { start: string | null; end?: string | null; goalDuration?: number | null };

export const isActivelyFasting = (fast?: Pick<Fast, 'end'> | null) => !!fast && !fast.end;

/**
 * The angle at which the ring of a fast's progress ends. Once the goal is reached, the ring is as long as the one
 * behind it.
 */
export function fastArcCompleteAngle({ start, end, goalDuration }: Fast) {
  const seconds = start ? differenceInSeconds(end ?? new Date(), start) : 0;
  const progress = seconds / (goalDuration || defaultFastingGoalDuration);
  const angle = fastArcStartAngle + progress * (fastArcEndAngle - fastArcStartAngle);
  return Math.min(Math.max(angle, minimumFastAngle), fastArcEndAngle);
}

export const targetTime = (start: Date | string | number, seconds: number) =>
  new Date(new Date(start).getTime() + seconds * 1000);

/**
 * Adds `hours`, which can be negative, and returns whole hours in seconds. A part of an hour counts as a step: 16.5
 * hours and 1 give 17, and 16.5 hours and -1 give 16.
 */
export function wholeNumberHourIncrement(hours: number, seconds: number) {
  const wholeHours = hours > 0 ? Math.floor(seconds / 3600) : Math.ceil(seconds / 3600);
  return (hours + wholeHours) * 3600;
}

export const formatFastTime = (date: Date) => dateFormatters.shortTime(date);
export const formatFastDate = (date: Date) => dateFormatters.shortWeekdayShortMonth2DigitDay(date);

/** The level of a daily target, which is a number of hours. */
export function targetFastingUser(hours: string) {
  const { beginner, intermediate, highIntermediate, expert } = AppColors.fastingTarget;
  switch (hours) {
    case '12':
      return {
        title: upperCase(t('Beginner')),
        color: beginner,
      };
    case '14':
    case '48':
      return {
        title: upperCase(t('Intermediate')),
        color: intermediate,
      };
    case '16':
    case '18':
      return {
        title: upperCase(t('High Intermediate')),
        color: highIntermediate,
      };
    default:
      return {
        title: upperCase(t('Expert')),
        color: expert,
      };
  }
}

/** The name of a fasting plan: "OMAD", "AD", or a number of hours. */
export function fastTypeLabel(type: string) {
  const labels: Record<string, string> = {
    OMAD: t('One Meal a Day'),
    AD: t('Alternate Day'),
  };
  return upperCase(labels[type] ?? t('{{type}} Hour Fast', { type }));
}
