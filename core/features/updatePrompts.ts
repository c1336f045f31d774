/*
 * Decides from the flags whether to prompt for an update. Both functions also track the prompt
 * each time they return true, so a caller that asks repeatedly sends repeated events.
 */
import { Analytics, Events } from '@/core/analytics';
import { isCurrentAppZQ } from '@/core/config';
import { store } from '@/core/store';
import { device } from '@/platform/device/device';
import { Feature, OvraFeatures, ZQFeatures } from './featureNames';
import { remoteFeaturesSelector } from './featuresSlice';
import { hasFeatures } from './queries';

/** The server no longer supports this version. */
export function hasForceUpdate() {
  if (hasFeatures(Feature.versionIsSupported)) return false;
  void Analytics.track(Events.promptUpdate.forceUpdate, { version: device.version });
  return true;
}

/** The server has dropped features that this version still knows. */
export function hasOutdatedLocalFeatures() {
  // Reads the remote values alone, because an override would hide that the server has dropped a
  // flag. A flag sent as false still counts as present.
  const remotes = remoteFeaturesSelector(store.getState()) ?? {};
  const missing = (isCurrentAppZQ() ? ZQFeatures : OvraFeatures).filter((name) => !Object.hasOwn(remotes, name));
  if (!missing.length) return false;
  void Analytics.track(Events.promptUpdate.suggestUpdate, { missing: missing.join(',') });
  return true;
}
