import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { PreferenceType, savePreference } from '@/core/preferences';
import { store } from '@/core/store';
import { ObservationType } from '@/graphql/coding';
import { openComponent } from '@/testing';
import { DateRangeOptions } from './graphSettings';
import { WeightProgressGraph } from './progressGraphs';
import { type LineGraphData, withObservationDateHistogram } from './withObservationDateHistogram';

const now = new Date();

test('a week of a year of daily weights has few points, and shares the request of the month', async () => {
  let latest: LineGraphData | undefined;
  const Weights = withObservationDateHistogram(ObservationType.Weight)(({ lineGraphData }) => {
    latest = lineGraphData;
    return null;
  });
  const { cloud } = await openComponent(<Weights startDate="choose-range-size" endDate={now} />);
  await waitFor(() => expect(latest?.data.length).toBeGreaterThan(28));
  cloud.clear();
  act(() => latest?.onDateRangeChange(DateRangeOptions.OneWeek));
  expect(latest?.data.length).toBeGreaterThan(6);
  expect(latest?.data.length).toBeLessThan(10);
  act(() => latest?.onDateRangeChange(DateRangeOptions.OneMonth));
  expect(cloud.requests()).toEqual([]);
  act(() => latest?.onDateRangeChange(DateRangeOptions.SixMonth));
  await waitFor(() => expect(latest?.data.length).toBeGreaterThan(180));
  expect(cloud.requests()).toHaveLength(1);
});

test('the graph follows the preferred unit, and shows fasts for at most a month', async () => {
  await openComponent(<WeightProgressGraph startDate="choose-range-size" endDate={now} />);
  await screen.findByRole('img', { name: /Latest value: 150\.8/ });
  void store.dispatch(savePreference({ preference: PreferenceType.Base, value: 'metric' }));
  const graph = await screen.findByRole('img', { name: /Latest value: 68\.4/ });

  const bands = () => graph.querySelectorAll('rect').length;
  expect(bands()).toBe(0);
  fireEvent.click(screen.getByRole('switch', { name: 'Overlay fasting data' }));
  await waitFor(() => expect(bands()).toBeGreaterThan(20));
  expect(screen.getAllByRole('tab').map(({ textContent }) => textContent)).toEqual(['1 Week', '1 Month']);

  fireEvent.click(screen.getByRole('switch'));
  fireEvent.click(screen.getByRole('tab', { name: '6 Months' }));
  expect(screen.queryByRole('switch')).toBeNull();
});
