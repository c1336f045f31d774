import { device } from '@/platform/device/device';
import { selectBy } from './selectBy';

export const App = { Tarvel: 'Tarvel', Solvane: 'Solvane', Quorid: 'Quorid' } as const;
export type App = (typeof App)[keyof typeof App];

export const bundleId = device.bundleId;

const appOf = /^com\.norvale\.(Solvane|solvane|Quorid|quorid)(\.gov)?$/;

/** Which of our apps this build is. An unknown bundle id counts as the fasting app. */
export function currentApp(): App {
  switch (appOf.exec(bundleId)?.[1]?.toLowerCase()) {
    case 'solvane':
      return App.Solvane;
    case 'quorid':
      return App.Quorid;
    default:
      return App.Tarvel;
  }
}

export const isCurrentAppZQ = () => currentApp() === App.Solvane;

const consumerAppId = isCurrentAppZQ() ? 'zq' : 'ovra';
const appId = currentApp() === App.Quorid ? 'qd' : consumerAppId;

/** For settings that only the consumer apps define: the research app falls back to the fasting app's entry. */
export const AppConfig = { appId: consumerAppId, select: selectBy<'zq' | 'ovra'>(consumerAppId) };

export const AppConfigWithQD = { appId, select: selectBy<'zq' | 'ovra' | 'qd'>(appId) };
