/*
 * Shows a button that requests historical data for one integration, and how that request went. The
 * parent says through isBackfillEnabled whether there is an offer, while the local attempt records
 * the last press. A press runs submit, which sets attempt to running and then to submitted or
 * failed. After a failure the button can be pressed again; after a success a confirmation takes
 * its place.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { t } from '@/core/i18n';
import { logger } from '../logger';
import type { WearableIntegration } from '../WearablesSyncConfig';
import { WearableStateStatus } from '../wearableTypes';
import { ToggleButton } from './ToggleButton';
import { type WearableRowStyles, wearableRowStyles } from './wearableRowStyles';

export type BackfillOfferProps = {
  wearable: WearableIntegration;
  isBackfillEnabled?: boolean;
  /** Whether to show the failure text before the first attempt. */
  didBackfillFail?: boolean;
  /** Resolves with whether the request was submitted. */
  onBackfillWearable?: (wearable: WearableIntegration) => Promise<boolean | undefined>;
  styles?: WearableRowStyles;
};

/** A card's offer to fetch the last 30 days. It stays mounted while hidden, so that it remembers a submitted request. */
export function BackfillOffer(props: BackfillOfferProps) {
  const { wearable, isBackfillEnabled, didBackfillFail, onBackfillWearable } = props;
  const { ehrId, name, enabled, status, syncTypes } = wearable;
  const styles = wearableRowStyles(props.styles);
  // Undefined until the first press.
  const [attempt, setAttempt] = useState<'running' | 'submitted' | 'failed'>();

  async function submit() {
    setAttempt('running');
    try {
      // Only a truthy result counts as submitted. If the handler resolves with false or undefined,
      // or if there is no handler, the attempt has failed.
      setAttempt((await onBackfillWearable?.(wearable)) ? 'submitted' : 'failed');
    } catch (failure) {
      // A rejection ends here as a log entry and the failure text, since nothing awaits submit.
      logger.warn('Failed to invoke backfill', failure);
      setAttempt('failed');
    }
  }

  const isSubmitted = attempt === 'submitted';
  // A submitted request keeps the confirmation on screen even when isBackfillEnabled turns false
  // afterwards. Disconnecting or losing authorization hides it, but attempt survives, because
  // returning null doesn't unmount the component.
  if (!enabled || status === WearableStateStatus.NeedsAuthorization || !(isBackfillEnabled || isSubmitted)) return null;
  // Once there is an attempt, its outcome overrides the prop. With didBackfillFail true, the
  // failure text shows at first, disappears while the attempt is running, and returns only if that
  // attempt fails too.
  const hasFailed = attempt ? attempt === 'failed' : didBackfillFail;
  // Missing and empty syncTypes are treated alike: the offer is visible, but can't be pressed
  // until the integration is the source of some data.
  const isDisabled = attempt === 'running' || !syncTypes?.length;
  return (
    <>
      <View style={styles.divider} />
      {/* Browsers announce only changes of a live region, but Android reads it out as soon as it appears. */}
      <Text
        testID={`backfill-desc-${ehrId}`}
        aria-live="polite"
        accessibilityLiveRegion={isSubmitted ? 'polite' : 'none'}
        style={styles.backfillDescription}
      >
        {isSubmitted
          ? t(
              'Your request was successfully submitted. It can take several hours for the data to be transferred completely.',
            )
          : t(
              'This request pulls in the last 30 days of data from {{name}} and can only be performed once; configure all desired data sources before proceeding. Would you like to add this data now?',
              { name },
            )}
      </Text>
      {hasFailed && (
        <Text
          testID={`backfill-error-${ehrId}`}
          role="alert"
          accessibilityLiveRegion="assertive"
          style={styles.backfillError}
        >
          {t('We are unable to process your request at this time.')}
        </Text>
      )}
      {!isSubmitted && (
        <ToggleButton
          testID={`backfill-${ehrId}`}
          title={t('Add Historical Data')}
          accessibilityLabel={t('Add historical data for {{name}}', { name })}
          disabled={isDisabled}
          loading={attempt === 'running'}
          onPress={submit}
          styles={{
            toggleButton: [styles.backfillButton, isDisabled && styles.backfillButtonLoading],
            toggleText: styles.backfillButtonText,
          }}
        />
      )}
      <View style={styles.divider} />
    </>
  );
}
