/*
 * Combines the project's list of required wearables with the user's wearable integrations, and
 * provides whether the required one still has to be set up. Consumers can dismiss that state,
 * which lasts as long as this provider stays mounted.
 */
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { type RequiredWearable, useAppConfig } from '@/common/contexts';
import { useWearablesSync, type WearableIntegration, WearableStateStatus } from '@/wearables';

/**
 * Display names by type. A type that isn't listed has no name, but can still be reported as
 * missing.
 */
const names = new Map([
  ['fitbit', 'Fitbit'],
  ['garmin', 'Garmin'],
  ['healthKit', 'Apple Health'],
  ['ketoMojo', 'Keto-Mojo'],
  ['oura', 'Oura'],
  ['googleFit', 'Google Fit'],
]);

type RequiredWearables = {
  requiredWearables?: RequiredWearable[];
  requiredType?: string;
  requiredName?: string;
  hasMissingWearable?: boolean;
  clearMissingWearable?: () => void;
};

const RequiredWearablesContext = createContext<RequiredWearables>({});

export const useRequiredWearables = () => useContext(RequiredWearablesContext);

/** Whether the project's first required wearable is set up. None is missing while the list isn't known. */
export function RequiredWearablesProvider({ children }: { children?: ReactNode }) {
  const { wearables: requiredWearables } = useAppConfig();
  const { data } = useWearablesSync();
  // The skip isn't tied to a wearable: it also holds if the list changes later.
  const [isSkipped, setIsSkipped] = useState(false);

  const state = useMemo(() => {
    // Later entries of the list are passed on but not checked. An empty list gives undefined, so
    // nothing is missing.
    const requiredType = requiredWearables[0]?.ehrType;
    // An integration of the right type in another status doesn't count: if oura is required and
    // listed but not syncing, it is missing.
    const isSyncing = ({ ehrType, status }: WearableIntegration) =>
      ehrType === requiredType && status === WearableStateStatus.Syncing;
    return {
      requiredWearables,
      requiredType,
      requiredName: names.get(requiredType ?? ''),
      hasMissingWearable: Boolean(requiredType && data && !data.items.some(isSyncing) && !isSkipped),
      clearMissingWearable: () => setIsSkipped(true),
    };
  }, [requiredWearables, data, isSkipped]);
  return <RequiredWearablesContext value={state}>{children}</RequiredWearablesContext>;
}
