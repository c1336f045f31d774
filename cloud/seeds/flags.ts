import { allFeatures } from '@/core/features/featureNames';
import type { Rows } from '../rows';

/** Flags that the app knows but that are off by default. The partner's videos lead to screens that it doesn't have. */
const off = new Set([
  'chatbotLoginSupport',
  'disableMessaging',
  'featureToggleUpdatePrompt',
  'lesMillsVideos',
  'toggleGoggles',
]);

const app = Object.fromEntries(allFeatures.map((name) => [name, !off.has(name)]));

export const flags: Rows['flags'][] = [
  { id: 'Mobile ovra', flags: app },
  { id: 'Mobile zq', flags: app },
  { id: 'ZRT outcomes', flags: { healthKitBackgroundSync: true, ehrBackfill: true } },
];
