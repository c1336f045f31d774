export const taps: string[] = [];

export async function tap(kind = 'impactLight') {
  taps.push(kind);
}
