import { resetAfterTest } from '@/platform/startup/resetAfterTest';
import type { TestFlags } from './readTestFlags';

export let testFlags: TestFlags | undefined;

export function setTestFlags(flags: TestFlags | undefined) {
  testFlags = flags;
}

resetAfterTest(() => {
  testFlags = undefined;
});
