/*
 * Assembles the finished graph of each measurement from ProgressLineGraph and three wrappers. From
 * the outside in, they add the last goal, then the measured values, then the settings that go with
 * the measurement. The innermost one needs the props of the other two, so the order of wrapping
 * matters.
 */
import type { ComponentType } from 'react';
import { asWrapperOf } from '@/core/hocs';
import { useMeasurementPreference } from '@/core/preferences';
import { ObservationType } from '@/graphql/coding';
import { type GoalProps, withLastObservationGoalType } from '../measurements/lastGoal';
import { type GraphType, getGraphSettings, getMeasurementTarget, preferenceMap } from './graphSettings';
import { ProgressLineGraph, type ProgressLineGraphProps } from './ProgressLineGraph';
import { type GraphDates, type LineGraphData, withObservationDateHistogram } from './withObservationDateHistogram';

/** Colours and axis settings override those of the measurement. */
type Props = GraphDates & Partial<Omit<ProgressLineGraphProps, 'data' | keyof GraphDates>>;
/**
 * Comes from the two outer wrappers, not from whoever renders the graph.
 */
type Loaded = GoalProps & { lineGraphData: LineGraphData };

/** Gives a graph the measurement's values, goal, colours and value axis. */
export const withProgressLineGraph = (type: GraphType) => (Component: ComponentType<ProgressLineGraphProps>) =>
  asWrapperOf(Component, 'WithProgressLineGraph', function WithProgressLineGraph(props: Props & Loaded) {
    // `others` is spread last, which is what lets a caller override colours or the goal.
    // `isLoading` is taken out first, so a caller can add to the loading state but not hide that
    // the values or the goal are still loading.
    const { lineGraphData, lastObservationGoal, goal, isLoading, ...others } = props;
    // The same preference decides the unit of the loaded values, so the line, the goal and the
    // axis match.
    const [unit] = useMeasurementPreference(preferenceMap[type]);
    return (
      <Component
        isLoading={isLoading || lineGraphData.loading || lastObservationGoal.loading}
        data={lineGraphData.data}
        lineValue={getMeasurementTarget(type, unit, goal)}
        onDateRangeChange={lineGraphData.onDateRangeChange}
        {...getGraphSettings(type, unit)}
        {...others}
      />
    );
  });

const progressGraph = (type: GraphType): ComponentType<Props> =>
  withLastObservationGoalType(type)(withObservationDateHistogram(type)(withProgressLineGraph(type)(ProgressLineGraph)));

/**
 * Wrapped once per module. Wrapping during a render would create a new component type each time,
 * and React would drop its state, such as the picked range.
 */
export const WeightProgressGraph = progressGraph(ObservationType.Weight);
export const WaistCircumferenceProgressGraph = progressGraph(ObservationType.WaistCircumference);
export const BloodGlucoseProgressGraph = progressGraph(ObservationType.BloodGlucose);
export const KetonesProgressGraph = progressGraph(ObservationType.Ketones);
export const BreathKetonesProgressGraph = progressGraph(ObservationType.BreathKetones);
export const BodyFatPercentProgressGraph = progressGraph(ObservationType.BodyFatPercent);
