/*
 * Holds the flags that a test sets, and clears them through `resetBeforeTest` so none carry over.
 */
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { TestFlags } from './readTestFlags';

export let testFlags: TestFlags | undefined;

export function setTestFlags(flags: TestFlags | undefined) {
  testFlags = flags;
}

resetBeforeTest(() => {
  testFlags = undefined;
});
