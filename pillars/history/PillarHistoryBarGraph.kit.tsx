/*
 * Examples of the weekly bar graph for several pillars, with totals above and below the goal, and
 * of its empty and loading states. Each is rendered in a box of fixed height.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PillarTypes } from '@/graphql/coding';
import { EmptyHistoryGraph } from './EmptyHistoryGraph';
import { LoadingHistoryGraph, PillarHistoryBarGraph } from './PillarHistoryBarGraph';

/**
 * The first value belongs to Monday, 4 May 2020. Sleep is given in minutes, like the other
 * durations, and the graph labels it in hours.
 */
const week = (values: number[]) => values.map((value, index) => ({ date: new Date(2020, 4, 4 + index), value }));
/**
 * The third value of each week is therefore the selected one, such as the 75 minutes of activity.
 */
const wednesday = new Date(2020, 4, 6);
/**
 * The graph stretches to fill its parent and the bars are percentages of that height, so they need
 * a parent with a definite one.
 */
const space = (graph: ReactNode) => <View style={{ height: 200 }}>{graph}</View>;

export default {
  'minutes of activity, above the goal': space(
    <PillarHistoryBarGraph
      pillarType={PillarTypes.Activity}
      data={week([30, 10, 75, 0, 45.4, 0, 120])}
      targetGoal={30}
      selectedDate={wednesday}
    />,
  ),
  'servings, below the goal': space(
    <PillarHistoryBarGraph
      pillarType={PillarTypes.Nutrition}
      data={week([2.5, 1, 4, 0, 0, 0, 0])}
      targetGoal={5}
      selectedDate={wednesday}
    />,
  ),
  'hours of sleep': space(
    <PillarHistoryBarGraph
      pillarType={PillarTypes.Sleep}
      data={week([450, 480, 415, 0, 500, 430, 0])}
      targetGoal={480}
      selectedDate={wednesday}
    />,
  ),
  'without entries': space(<PillarHistoryBarGraph pillarType={PillarTypes.Mindful} targetGoal={20} />),
  'without entries in a month': space(<EmptyHistoryGraph pillarType={PillarTypes.Sleep} timeUnit="months" hideAxis />),
  loading: space(<LoadingHistoryGraph />),
};
