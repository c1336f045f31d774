import { scaleLinear } from 'd3-scale';

/** The marks of the chart's axis from 0 up, and the amount that fills the chart's height. */
export function chartScale(values: number[], target = 0) {
  const largest = Math.max(0, target, ...values);
  if (largest === 0) return { ticks: [], top: 0 };
  const ticks = scaleLinear()
    .domain([0, largest])
    .nice()
    .ticks(Math.max(1, Math.min(largest, 10)));
  return { ticks, top: Math.max(largest, ticks.at(-1) ?? 0) };
}
