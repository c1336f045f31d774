import { allFeatures } from '@/core/features/featureNames';
import type { Rows } from '../rows';

/** Flags that the app knows but that are off by default. */
const off = new Set(['chatbotLoginSupport', 'disableMessaging', 'featureToggleUpdatePrompt', 'toggleGoggles']);

const app = Object.fromEntries(allFeatures.map((name) => [name, !off.has(name)]));

export const flags: Rows['flags'][] = [
  { id: 'Mobile ovra', flags: app },
  { id: 'Mobile zq', flags: app },
  { id: 'ZRT outcomes', flags: { healthKitBackgroundSync: true, ehrBackfill: true } },
];
