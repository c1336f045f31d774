import type { TestFlags } from './readTestFlags';

/** Browser tests set their flags on the server. */
export const testFlags: TestFlags | undefined = undefined;
