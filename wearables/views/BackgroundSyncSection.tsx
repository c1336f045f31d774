/*
 * Draws the background sync switch of a card, with a note below it while it is on. The switch
 * moves at once and the saving follows: turn stores the choice locally, then hands onChange a
 * changed copy of the record. The local choice gives way to the record's own meta when saving
 * fails or a new record object arrives.
 */
import { useState } from 'react';
import { type SwitchProps, Text } from 'react-native';
import { t } from '@/core/i18n';
import type { WearableIntegration } from '../WearablesSyncConfig';
import { InfoIcon } from './icons';
import { SwitchRow } from './SwitchRow';
import { WearableRowDetailSection } from './WearableRowDetailSection';
import { type WearableRowStyles, wearableRowStyles } from './wearableRowStyles';

type Props = {
  wearable: WearableIntegration;
  disabled?: boolean;
  /** Gets the record with the new value in its `meta`, and resolves with whether the change was saved. */
  onChange: (wearable: WearableIntegration, isOn: boolean) => Promise<boolean>;
  /**
   * Spread onto the row last, so a value or an onValueChange in here would replace the section's
   * own.
   */
  switchProps?: SwitchProps;
  styles?: WearableRowStyles;
};

export function BackgroundSyncSection({ wearable, disabled, onChange, switchProps, styles }: Props) {
  const { ehrId, name, meta } = wearable;
  // The user's choice. It applies until the refreshed list brings a new record.
  const [change, setChange] = useState<{ of: WearableIntegration; isOn: boolean }>();
  // Compares the objects, not their ehrId, so a choice made on an earlier record object no longer
  // counts. Without meta, the switch is off.
  const isOn = change?.of === wearable ? change.isOn : Boolean(meta?.backgroundSync);

  async function turn(backgroundSync: boolean) {
    setChange({ of: wearable, isOn: backgroundSync });
    // Copying meta keeps its other entries in what is saved, and leaves the listed record
    // unchanged.
    const isSaved = await onChange({ ...wearable, meta: { ...meta, backgroundSync } }, backgroundSync);
    // Returns the switch to the value in the record.
    if (!isSaved) setChange(undefined);
  }

  return (
    <WearableRowDetailSection icon={<InfoIcon />} styles={{ iconWrapper: { marginTop: 6 } }}>
      <SwitchRow
        testID={`toggle-${ehrId}-background-sync`}
        title={t('Background Sync')}
        accessibilityLabel={t('Toggle {{wearableName}} background sync', { wearableName: name })}
        value={isOn}
        disabled={disabled}
        onValueChange={turn}
        styles={{ headerText: { fontWeight: 'normal' } }}
        {...switchProps}
      />
      {isOn && (
        <Text testID={`background-desc-${ehrId}`} style={wearableRowStyles(styles).backgroundSyncDescription}>
          {t('Records will sync in the background if allowed in device settings.')}
        </Text>
      )}
    </WearableRowDetailSection>
  );
}
