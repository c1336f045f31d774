/** Steps up or down and rounds to a multiple of the step. Halves round in the direction of the step. */
export function stepValue(value: number, step: number, direction: 1 | -1) {
  const moved = value / step + direction;
  // Three steps of 0.1 would be 0.30000000000000004.
  return Number(Math.max(0, step * direction * Math.round(direction * moved)).toFixed(6));
}
