/** One step up or down to the nearest multiple of the step; halves go the way of the step. */
export function stepValue(value: number, step: number, direction: 1 | -1) {
  const moved = value / step + direction;
  return Math.max(0, step * direction * Math.round(direction * moved));
}
