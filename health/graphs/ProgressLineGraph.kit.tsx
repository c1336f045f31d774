/*
 * Builds sample graphs from made-up measurements, one for each state worth seeing: a goal line,
 * fasts, a long range, few values, no values and loading. The data is computed relative to the
 * moment the module loads, so the samples reach up to today whenever they are opened. Most samples
 * go through ProgressLineGraph, which works out its own axis; the one with fasts draws LineChart
 * directly, because ProgressLineGraph takes its fasts from a query.
 */
import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { startOfDay } from 'date-fns/startOfDay';
import { ObservationType } from '@/graphql/coding';
import { lineThroughRange } from './graphPoints';
import { DateRangeOptions, getGraphSettings } from './graphSettings';
import { LineChart } from './LineChart';
import { ProgressLineGraph } from './ProgressLineGraph';

const now = new Date();
/**
 * Gives one point a day at 7:00, oldest first, as the graphs need them sorted. `valueAt` gets the
 * age in days, so 0 is today. Today's point is dropped before 7:00, because it would lie in the
 * future.
 */
const points = (days: number, valueAt: (daysAgo: number) => number) =>
  Array.from({ length: days + 1 }, (_, index) => {
    const x = addHours(startOfDay(addDays(now, index - days)), 7);
    return { x, y: valueAt(days - index) };
  }).filter(({ x }) => x < now);

/**
 * Falls slowly with a wobble of at most 0.6: about 73.8 half a year ago, and exactly 68.4 today.
 */
const kilograms = points(180, (ago) => 68.4 + ago * 0.03 + Math.sin(ago * 1.7) * 0.6);
const pounds = kilograms.map(({ x, y }) => ({ x, y: y * 2.20462 }));
const start = startOfDay(addDays(now, -7));
/**
 * Each fast starts at 19:00 and lasts 13 to 15 hours. For `ago` 1 it runs from 19:00 two days ago
 * to 9:00 yesterday, so all have ended by now, and the oldest still starts after `start`.
 */
const fasts = [1, 2, 3, 4, 5, 6].map((ago) => {
  const evening = addHours(startOfDay(addDays(now, -ago - 1)), 19);
  return { id: String(ago), start: evening.toISOString(), end: addHours(evening, 13 + (ago % 3)).toISOString() };
});

export default {
  'a month of weights in kilograms, with a goal': (
    <ProgressLineGraph
      data={kilograms.slice(-32)}
      startDate="choose-range-size"
      endDate={now}
      lineValue={66}
      {...getGraphSettings(ObservationType.Weight, 'metric')}
    />
  ),
  'a week in pounds, with fasts': (
    <LineChart
      line={lineThroughRange(pounds, start, now)}
      start={start}
      end={now}
      valueRange={[145, 158]}
      target={149}
      fasts={fasts}
      {...getGraphSettings(ObservationType.Weight, 'imperial')}
    />
  ),
  'six months': (
    <ProgressLineGraph
      data={pounds}
      startDate={DateRangeOptions.SixMonth}
      endDate={now}
      lineValue={145.5}
      {...getGraphSettings(ObservationType.Weight, 'imperial')}
    />
  ),
  'small, with few values': (
    <ProgressLineGraph
      small
      data={points(30, (ago) => 0.4 + (ago % 4) * 0.3).filter((_, index) => index % 6 === 0)}
      startDate={DateRangeOptions.OneMonth}
      endDate={now}
      {...getGraphSettings(ObservationType.Ketones, 'mmol/L')}
    />
  ),
  'without values': (
    <ProgressLineGraph
      data={[]}
      startDate={DateRangeOptions.OneWeek}
      endDate={now}
      {...getGraphSettings(ObservationType.BloodGlucose, 'mg/dL')}
    />
  ),
  loading: <ProgressLineGraph isLoading data={[]} startDate={DateRangeOptions.OneWeek} endDate={now} />,
};
