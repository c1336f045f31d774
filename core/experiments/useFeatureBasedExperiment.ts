import { useEffect } from 'react';
import { Analytics } from '@/core/analytics';
import { type Feature, useFeatures } from '@/core/features';
import { isTestUser } from '@/core/session';
import { getAuthUserId } from '@/core/store';
import { sha256 } from '@/platform/device/crypto';

/** The share of users who see the enabled variant. */
export enum Enablement {
  FIFTY_PERCENT = 0,
  NINTY_PERCENT = 1,
}

export type Experiment = {
  feature: Feature;
  experimentName: string;
  enabledVariantName: string;
  disabledVariantName: string;
  enablement?: Enablement;
};

/**
 * Whether this user sees the enabled variant. The result is stable for a given user and flag. While the flag is off,
 * nobody is in the experiment.
 */
export function useFeatureBasedExperiment({
  feature,
  experimentName,
  enabledVariantName,
  disabledVariantName,
  enablement = Enablement.FIFTY_PERCENT,
}: Experiment): boolean {
  const isOn = useFeatures(feature)[feature];
  const userId = getAuthUserId();
  const takesPart = Boolean(isOn) && !isTestUser(userId);
  const isEnabled = takesPart && isChosen(hash(`${feature}-${userId}`), enablement);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the start must be tracked again for a new user
  useEffect(() => {
    if (!takesPart) return;
    void Analytics.track('$experiment_started', {
      'Experiment name': experimentName,
      'Variant name': isEnabled ? enabledVariantName : disabledVariantName,
    });
  }, [userId, takesPart, isEnabled, experimentName, enabledVariantName, disabledVariantName]);

  return isEnabled;
}

const isChosen = (value: number, enablement: Enablement) =>
  enablement === Enablement.NINTY_PERCENT ? value % 10 !== 1 : value % 2 === 0;

/** SHA-256 is uniform even in its last digit, so a user's variants in different experiments are independent. */
const hash = (text: string) => new DataView(sha256(text).buffer).getUint32(0);
