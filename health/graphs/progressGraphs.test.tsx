/*
 * Tests the graphs together with their data loading, against the demo user's measurements. Two
 * tests look only at the data that the loading wrapper injects, through a component that renders
 * nothing, and also count the requests made. The last one renders the whole weight graph and works
 * its controls as a user would.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { subDays } from 'date-fns/subDays';
import { PreferenceType, savePreference } from '@/core/preferences';
import { store } from '@/core/store';
import { ObservationType } from '@/graphql/coding';
import { openComponent } from '@/testing';
import { DateRangeOptions } from './graphSettings';
import { WeightProgressGraph } from './progressGraphs';
import { type GraphDates, type LineGraphData, withObservationDateHistogram } from './withObservationDateHistogram';

/**
 * Created once, so that each render gets the same end date.
 */
const now = new Date();

/** The demo user has a year of daily weights. */
async function openWeights(startDate: GraphDates['startDate']) {
  // Holds what the wrapper injected at the latest render.
  let latest: LineGraphData | undefined;
  const Weights = withObservationDateHistogram(ObservationType.Weight)(({ lineGraphData }) => {
    latest = lineGraphData;
    return null;
  });
  const { cloud } = await openComponent(<Weights startDate={startDate} endDate={now} />);
  await waitFor(() => expect(latest?.data.length).toBeGreaterThan(28));
  // Forgets the requests of the first load, so the tests count only those that come after it.
  cloud.clear();
  return {
    cloud,
    // Reads `latest` when called. A plain number would stay at the value of the first load.
    count: () => latest?.data.length,
    show: (range: DateRangeOptions) => latest?.onDateRangeChange(range),
  };
}

test('a graph from an older date has the values since then', async () => {
  const { count } = await openWeights(subDays(now, 100));
  // A hundred days of daily weights, plus one point from before the range; the bounds leave room
  // for the time of day.
  expect(count()).toBeGreaterThan(98);
  expect(count()).toBeLessThan(103);
});

test('a week has few points, and shares the request of the month', async () => {
  const { cloud, count, show } = await openWeights('choose-range-size');
  act(() => show(DateRangeOptions.OneWeek));
  expect(count()).toBeGreaterThan(6);
  expect(count()).toBeLessThan(10);
  act(() => show(DateRangeOptions.OneMonth));
  // The week and the month both ask for values by the minute, so the cached result serves both.
  // Six months asks for daily values, which is the one request expected below.
  expect(cloud.requests()).toEqual([]);
  act(() => show(DateRangeOptions.SixMonth));
  await waitFor(() => expect(count()).toBeGreaterThan(180));
  expect(cloud.requests()).toHaveLength(1);
});

test('the graph follows the preferred unit, and shows fasts for at most a month', async () => {
  await openComponent(<WeightProgressGraph startDate="choose-range-size" endDate={now} />);
  // The same weight in both units: 68.4 kg times 2.20462 is about 150.8 pounds.
  await screen.findByRole('img', { name: /Latest value: 150\.8/ });
  void store.dispatch(savePreference({ preference: PreferenceType.Base, value: 'metric' }));
  const graph = await screen.findByRole('img', { name: /Latest value: 68\.4/ });

  const bands = () => graph.querySelectorAll('rect').length;
  // Proves that the chart draws no other rectangles, so those counted later are fasts.
  expect(bands()).toBe(0);
  fireEvent.click(screen.getByRole('switch', { name: 'Overlay fasting data' }));
  await waitFor(() => expect(bands()).toBeGreaterThan(20));
  expect(screen.getAllByRole('tab').map(({ textContent }) => textContent)).toEqual(['1 Week', '1 Month']);

  // Fasts have to be off first, because the tab for six months is missing while they are shown.
  fireEvent.click(screen.getByRole('switch'));
  fireEvent.click(screen.getByRole('tab', { name: '6 Months' }));
  expect(screen.queryByRole('switch')).toBeNull();
});
