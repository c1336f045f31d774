/** How the ring shows an amount: a full lap below while the amount is above the target, and the share of the lap on top. */
export function ringProgress(value: number, target: number) {
  const lap = target > 0 ? target : 1;
  const rest = value % lap;
  return {
    lapNumber: Math.ceil(value / lap),
    fraction: value > 0 ? (rest || lap) / lap : 0,
    isOverTarget: value > lap,
  };
}
