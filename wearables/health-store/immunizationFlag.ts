import { App, currentApp } from '@/core/config';
import { getAuthUserId } from '@/core/store';
import { storage } from '@/platform/device/storage';
import type { WearableStateSyncType } from '../wearableTypes';

/**
 * Each user's is "true" once an applet has asked for immunizations, and "false" after that user has canceled the
 * permission sheet.
 */
export const getImmunizationsRequestedKey = () => `${getAuthUserId()}:immunizationTrackerInstalled`;

export const immunizationsRequested = () => storage.getItem(getImmunizationsRequestedKey());

export async function getSyncTypesToRequest(): Promise<WearableStateSyncType[]> {
  const optional: WearableStateSyncType[] = (await immunizationsRequested()) === 'true' ? ['immunization'] : [];
  return currentApp() === App.Tarvel
    ? ['bodyMass', ...optional]
    : ['bodyMass', 'mindfulSession', 'sleepAnalysis', 'workout', ...optional, 'bloodGlucose'];
}

/** For an integration that doesn't list its own. */
export const getSyncTypesToSync = getSyncTypesToRequest;
