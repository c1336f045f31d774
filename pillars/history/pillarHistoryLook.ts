/*
 * Decides how a bar of the weekly history looks: its colour and the text of its value. A bar is
 * highlighted when its date is the same instant as the selected one, so a selected date has to be
 * a local midnight, like the dates of the points.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { AppColors } from '@/common/theme';
import { numberFormatters } from '@/core/format';
import { PillarTypes } from '@/graphql/coding';
import type { HistoryPoint } from './pillarHistoryGraphData';

const { pillar: tokens } = AppColors;
/**
 * The highlighted colour comes first, then the one for the other days. colorsForPillarType picks
 * by this position.
 */
const colors = {
  [PillarTypes.Nutrition]: [tokens.nutrition, tokens.nutritionGraph],
  [PillarTypes.Activity]: [tokens.activity, tokens.activityGraph],
  [PillarTypes.Mindful]: [tokens.mindful, tokens.mindfulGraph],
  [PillarTypes.Sleep]: [tokens.sleep, tokens.sleepGraph],
  [PillarTypes.Fasting]: [tokens.fasting, tokens.fastingGraph],
} as const;

export const colorsForPillarType = (pillar: PillarTypes, highlighted = true) => colors[pillar][highlighted ? 0 : 1];

/** Highlights the selected day, or today. */
export const fillForDataPoint = ({ date }: HistoryPoint, pillar: PillarTypes, selectedDate?: Date) =>
  colorsForPillarType(pillar, date.getTime() === (selectedDate ?? startOfDay(new Date())).getTime());

/**
 * Gets the number after rounding, so a small value also loses its label: 0.4 minutes round to 0.
 */
const label = (number: number) => (number === 0 ? '' : numberFormatters.formatFraction(number));

const formatValue = ({ value }: HistoryPoint) => label(Math.round(value));
/**
 * Keeps one decimal: a sleep of 440 minutes is 7.33 hours and reads as 7.3.
 */
const formatDecimalValue = ({ value }: HistoryPoint) => label(Math.round(value * 10) / 10);
/** Minutes as hours. */
const formatSleepValue = ({ value, date }: HistoryPoint) => formatDecimalValue({ date, value: value / 60 });

/** Writes a bar's value. A day without entries has an empty label. */
export function getFormatFunction(pillar: PillarTypes) {
  if (pillar === PillarTypes.Nutrition) return formatDecimalValue;
  return pillar === PillarTypes.Sleep ? formatSleepValue : formatValue;
}
