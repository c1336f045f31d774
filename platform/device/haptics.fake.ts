import { resetAfterTest } from '@/platform/startup/resetAfterTest';

export const taps: string[] = [];

export async function tap(kind = 'impactLight') {
  taps.push(kind);
}

resetAfterTest(() => {
  taps.length = 0;
});
