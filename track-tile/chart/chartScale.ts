import { scaleLinear } from 'd3-scale';

/** The ticks of the chart's axis, starting at 0, and the amount at the top of the chart. */
export function chartScale(values: number[], target = 0) {
  const largest = Math.max(0, target, ...values);
  if (largest === 0) return { ticks: [], top: 0 };
  const ticks = scaleLinear()
    .domain([0, largest])
    .nice()
    .ticks(Math.max(1, Math.min(largest, 10)));
  return { ticks, top: Math.max(largest, ticks.at(-1) ?? 0) };
}
