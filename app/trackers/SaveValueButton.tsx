/*
 * Puts a save button into the current screen's header and renders nothing in its own place. A
 * press notifies the tracker editor, waits for its answer, then closes the screen; a failure is
 * presented instead and the screen stays open.
 */
import { useRoute } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';
import { HeaderButtons, Item } from '@/common/headers';
import { closeScreen, useScreenNavigation } from '@/common/navigation';
import { presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { notifySaveEditTrackerValue, type TrackerValueRecord } from '@/track-tile';

/** The header's save button. Render it only while the editor is mounted to handle the press. */
export function SaveValueButton() {
  const navigation = useScreenNavigation();
  const route = useRoute();
  const [saving, setSaving] = useState(false);
  const save = useCallback(async () => {
    setSaving(true);
    try {
      // The promise's resolve and reject go straight into the notification as its arguments. Until
      // one of them is called, `saving` stays true and the button stays disabled.
      await new Promise<TrackerValueRecord | undefined>(notifySaveEditTrackerValue);
      closeScreen(navigation, route);
    } catch (failure) {
      await presentKWError(failure);
    } finally {
      setSaving(false);
    }
  }, [navigation, route]);
  useLayoutEffect(() => {
    const headerRight = () => (
      <HeaderButtons>
        <Item title={t('save-action-button', { defaultValue: 'Save' })} disabled={saving} onPress={save} />
      </HeaderButtons>
    );
    navigation.setOptions({ headerRight });
  }, [navigation, save, saving]);
  return null;
}
