/*
 * Records the kind of each tap as given, even an unknown one, instead of vibrating.
 */
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

export const taps: string[] = [];

export async function tap(kind = 'impactLight') {
  taps.push(kind);
}

resetBeforeTest(() => {
  taps.length = 0;
});
