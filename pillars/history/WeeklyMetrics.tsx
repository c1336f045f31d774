/*
 * Puts the weekly history graph into a titled section and turns its two paging buttons into one
 * callback. The start of the shown week comes from the result, so the parent must load the new
 * week for the graph to move.
 */
import { addWeeks } from 'date-fns/addWeeks';
import type { ComponentProps } from 'react';
import { t, upperCase } from '@/core/i18n';
import { PillarSection } from '../sections/PillarSection';
import { PillarWeeklyHistory } from './PillarWeeklyHistory';

/**
 * Derived from the component, so new props of the graph become props of this section too.
 */
type Graph = ComponentProps<typeof PillarWeeklyHistory>;

type Props = Omit<Graph, 'loading' | 'onPrevPress' | 'onNextPress'> & {
  subtitle: string;
  result: Graph['result'] & { loading: boolean };
  /** Gets the first day of the week. */
  onChangeWeek: (week: Date) => void;
};

export const WeeklyMetrics = ({ subtitle, onChangeWeek, ...graph }: Props) => (
  <PillarSection title={upperCase(t('Weekly Metrics'))} subtitle={subtitle}>
    <PillarWeeklyHistory
      {...graph}
      loading={graph.result.loading}
      onPrevPress={() => onChangeWeek(addWeeks(graph.result.startDate, -1))}
      onNextPress={() => onChangeWeek(addWeeks(graph.result.startDate, 1))}
    />
  </PillarSection>
);
