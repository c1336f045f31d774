/*
 * Supplies fixtures for tests: a values context and a water tracker counted in glasses with a
 * target of 8. Given fields replace the defaults whole, so a test that passes `units` must list
 * all it needs.
 */
import { TRACKER_CODE, TRACKER_CODE_SYSTEM } from '../model/constants';
import type { TrackerRecord, TrackerValuesContext } from '../model/types';

export const valuesContext: TrackerValuesContext = { system: TRACKER_CODE_SYSTEM, codeBelow: TRACKER_CODE };

/** An installed tracker for tests. */
export const trackerOf = (fields: Partial<TrackerRecord> = {}): TrackerRecord => ({
  id: 'install-of-water',
  metricId: 'water',
  name: 'Water',
  resourceType: 'Observation',
  system: TRACKER_CODE_SYSTEM,
  units: [{ code: '{glass}', unit: 'glasses', display: 'Glasses', default: true, target: 8 }],
  color: '#02BFF1',
  ...fields,
});
