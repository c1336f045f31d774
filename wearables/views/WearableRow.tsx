/*
 * Draws the card of one integration and runs the changes that the user makes on it. The record
 * decides what appears: an introduction while disconnected, a note with a help link while
 * connected, and a problem text if a connected source isn't syncing. The main button and the
 * background sync switch both save through change, which reports a failure and then asks for a
 * refresh. The card stores no result itself, so the button's new state arrives with the refreshed
 * record.
 */
import { LayoutAnimation, type SwitchProps, Text, View } from 'react-native';
import { GoogleLogo } from '@/common/icons/logos';
import { t } from '@/core/i18n';
import { Touchable } from '@/platform/views/touchable';
import { isAuthorizationCanceled } from '../cancellation';
import type { WearableIntegration } from '../WearablesSyncConfig';
import { EHRType, WearableStateStatus } from '../wearableTypes';
import { BackfillOffer, type BackfillOfferProps } from './BackfillOffer';
import { BackgroundSyncSection } from './BackgroundSyncSection';
import { InfoIcon, IssueIcon } from './icons';
import { ToggleButton } from './ToggleButton';
import { type ToggleOptions, toggleWearable } from './toggleWearable';
import { Padding } from './tokens';
import { WearableRowDetailSection } from './WearableRowDetailSection';
import { WearableRowHeader } from './WearableRowHeader';
import { wearableKinds } from './wearableKinds';
import { wearableRowStyles } from './wearableRowStyles';

export type WearableRowProps = ToggleOptions &
  BackfillOfferProps & {
    /**
     * Blocks the main button and the background sync switch. BackfillOffer doesn't read it and
     * follows its own conditions.
     */
    disabled?: boolean;
    onShowLearnMore: (url: string) => void;
    onRefreshNeeded: () => void;
    /** For a failed toggle it also gets the kind of integration and the requested state. */
    onError?: (error: unknown, ehrType?: EHRType, enabled?: boolean) => void;
    /** Without it, Apple Health's card has no switch for background sync. */
    onToggleBackgroundSync?: (wearable: WearableIntegration, enabled: boolean) => Promise<unknown>;
    switchProps?: SwitchProps;
  };

/** The card of one integration. */
export function WearableRow(props: WearableRowProps) {
  const { wearable, disabled, onShowLearnMore, onRefreshNeeded, onError, onToggleBackgroundSync } = props;
  const { ehrId, ehrType, name, enabled } = wearable;
  const styles = wearableRowStyles(props.styles);
  // Can be missing for an ehrType. The card then has no logo, introduction or note, but keeps its
  // name and its button.
  const kind = wearableKinds[ehrType];
  const problem = problemOf(wearable);

  /** Resolves with whether it succeeded. The list is refreshed either way, as a failed request may have been stored. */
  async function change(requested: boolean, save: () => Promise<unknown>) {
    // Applies to the next layout, so it is set before saving can bring one about.
    LayoutAnimation.easeInEaseOut();
    try {
      // A failed save becomes false instead of a rejection. The main button ignores the promise,
      // so a rejection there would go unhandled.
      await save();
      return true;
    } catch (failure) {
      // A sign-in that the user canceled isn't reported as an error, but still counts as not
      // saved, so the caller gets false.
      if (!isAuthorizationCanceled(failure)) onError?.(failure, ehrType, requested);
      return false;
    } finally {
      // Runs on success, failure and cancellation alike, and leaves the returned value as it is.
      // The refresh isn't awaited, so the result doesn't wait for the new list.
      onRefreshNeeded();
    }
  }

  return (
    <View style={styles.container}>
      <WearableRowHeader testID={`header-${ehrId}`} title={name} icon={kind && <kind.Logo />} />
      <View style={styles.details}>
        {kind && !enabled && (
          <Text testID={`intro-${ehrId}`} style={styles.introDescription}>
            {kind.intro(name)}
          </Text>
        )}
        {kind && enabled && (
          <WearableRowDetailSection icon={<InfoIcon />}>
            <Text testID={`desc-${ehrId}`} style={styles.moreInfoDescription}>
              {kind.note()}
            </Text>
            <Touchable
              testID={`info-link-${ehrId}`}
              role="link"
              hitSlop={Padding.medium}
              onPress={() => onShowLearnMore(kind.helpUrl)}
            >
              <Text style={styles.learnMoreButton}>{t('Learn More')}</Text>
            </Touchable>
          </WearableRowDetailSection>
        )}
        <BackfillOffer {...props} />
        {problem && (
          <WearableRowDetailSection icon={<IssueIcon />}>
            <Text style={styles.errorText}>{problem}</Text>
          </WearableRowDetailSection>
        )}
        {enabled && ehrType === EHRType.HealthKit && onToggleBackgroundSync && (
          <BackgroundSyncSection
            {...props}
            onChange={(changed, isOn) => change(isOn, () => onToggleBackgroundSync(changed, isOn))}
          />
        )}
        <ToggleButton
          testID={`toggle-${ehrId}`}
          accessibilityLabel={t('Toggle {{name}}', { name })}
          title={buttonTitleOf(wearable)}
          icon={!enabled && ehrType === EHRType.GoogleFit && <GoogleLogo width={25} height={25} />}
          enabled={enabled}
          disabled={disabled}
          onPress={() => change(!enabled, () => toggleWearable(wearable, !enabled, props))}
        />
      </View>
    </View>
  );
}

/**
 * Gives at most one problem, and lost authorization comes first: a source that needs authorization
 * and also has no sync types shows only the request to reauthorize.
 */
function problemOf({ enabled, status, syncTypes }: WearableIntegration) {
  if (!enabled) return undefined;
  if (status === WearableStateStatus.NeedsAuthorization)
    return t('Your data is not syncing. Please toggle back on to reauthorize.');
  // Only an empty array is a problem. If syncTypes is undefined, the comparison is undefined ===
  // 0, which is false, and no text appears.
  if (syncTypes?.length === 0)
    return t('Your data is not syncing because it is not configured as a Data Source above.');
  return undefined;
}

/**
 * The connected state is checked first, so a connected Google Fit offers to disconnect, not to
 * sign in. The name is renamed to wearableName because the translated texts use that placeholder.
 */
function buttonTitleOf({ enabled, ehrType, name: wearableName }: WearableIntegration) {
  if (enabled) return t('Disconnect {{wearableName}}', { wearableName });
  // These two are worded as a connection, while the other kinds offer a sign-in.
  if (ehrType === EHRType.HealthKit || ehrType === EHRType.SamsungHealth)
    return t('Connect to {{wearableName}}', { wearableName });
  // Names Google rather than the integration, to go with the Google logo that the card puts on
  // this button while disconnected.
  if (ehrType === EHRType.GoogleFit) return t('Sign in with Google');
  return t('Sign in with {{wearableName}}', { wearableName });
}
