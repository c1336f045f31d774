import type { TestFlags } from './readTestFlags';

/** Browser tests set the feature flags on the server instead. */
export const testFlags: TestFlags | undefined = undefined;
