export const emptyRing = { value: 0, fraction: 0, beginsLap: false, isOverTarget: false };

/** The ring's state for an amount: the fraction of the current lap, over a full lap if the target is exceeded. */
export function ringProgress(value: number, target: number, before = emptyRing) {
  const lap = target > 0 ? target : 1;
  const rising = value > before.value;
  // A full ring stays full instead of starting a third lap.
  const staysFull = rising && before.fraction === 1 && value > 2 * lap;
  const share = value > 0 ? (value % lap || lap) / lap : 0;
  return {
    value,
    fraction: staysFull ? 1 : share,
    beginsLap: rising && !staysFull && Math.ceil(value / lap) !== Math.ceil(before.value / lap),
    isOverTarget: value > lap,
  };
}
