/*
 * Sample routes that open the four tracker screens with fixed data. Each sample combines the
 * shared stack setup with a route from the same builders that the app uses, so a change to the
 * params shows up here as a type error. Ordinary trackers and pillars each have a base object with
 * their kind and values context, to which the samples add a tracker and, for the editor, a value.
 */
import { defaultBrandConfig } from '@/app/branding';
import { defaultNavOptions, type ScreenSamples } from '@/common/navigation';
import {
  TRACKER_CODE,
  TRACKER_CODE_SYSTEM,
  TRACKER_PILLAR_CODE,
  TRACKER_PILLAR_CODE_SYSTEM,
  type TrackerRecord,
} from '@/track-tile';
import { TrackerRouteMap } from './routeMap';
import { advancedTrackerEditorRoute, advancedTrackerRoute, trackerRoute, trackerSettingsRoute } from './routes';

const stack = { routeMaps: [TrackerRouteMap], screenOptions: defaultNavOptions('', defaultBrandConfig.brand)() };

/**
 * `as const` keeps `type` a literal; as a plain string it would not fit `ServiceKind`.
 */
const trackers = { type: 'tracker', valuesContext: { system: TRACKER_CODE_SYSTEM, codeBelow: TRACKER_CODE } } as const;
const pillars = {
  type: 'pillar',
  valuesContext: { system: TRACKER_PILLAR_CODE_SYSTEM, codeBelow: TRACKER_PILLAR_CODE },
} as const;

// The ids are those of the demo data.
const waterId = '0b7f2f14-5f0e-4f0a-9f42-6a2d1c3b0001';
/**
 * This id serves as the activity's id, metric id and code, and again as the code of the sample
 * value. They have to stay equal for the value to belong to the tracker.
 */
const activityId = '5d9e8c30-7a44-4b1c-8a55-2f6b9d1e0001';

const water: TrackerRecord = {
  id: waterId,
  metricId: waterId,
  unit: 'glasses',
  target: 8,
  order: 0,
  name: 'Water',
  description: 'A glass is about 250 ml.',
  resourceType: 'Observation',
  system: TRACKER_CODE_SYSTEM,
  units: [{ code: '{glass}', unit: 'glasses', display: 'Glasses', default: true, target: 8 }],
  color: '#02BFF1',
  icon: 'water',
};

const activity: TrackerRecord = {
  id: activityId,
  metricId: activityId,
  unit: 'minutes',
  target: 30,
  order: 0,
  code: activityId,
  name: 'Activity',
  resourceType: 'Procedure',
  system: TRACKER_PILLAR_CODE_SYSTEM,
  units: [{ code: 'min', unit: 'minutes', display: 'Minutes', default: true, target: 30, stepAmount: 5 }],
  color: '#FF8A3D',
  icon: 'running',
};

/**
 * The date is taken when the module loads, so the sample is always a recent one. The value comes
 * to 1200.
 */
const workout = {
  id: 'sample',
  createdDate: new Date().toISOString(),
  value: 20 * 60,
  code: { coding: [{ system: activity.system, code: activityId, display: activity.name }] },
};

export default {
  Tracker: { ...stack, route: trackerRoute({ ...trackers, tracker: water }) },
  'Manage trackers': { ...stack, route: trackerSettingsRoute(trackers) },
  Pillar: { ...stack, route: advancedTrackerRoute({ ...pillars, tracker: activity }) },
  'Pillar value': {
    ...stack,
    route: advancedTrackerEditorRoute({ ...pillars, tracker: activity, trackerValue: workout }),
  },
} satisfies ScreenSamples;
