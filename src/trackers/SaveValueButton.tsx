import { useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { presentKWError } from '@/core/errors';
import { notifySaveEditTrackerValue, type TrackerValueRecord } from '@/track-tile';

/** Stands in the header while the editor is there to answer. */
export function SaveValueButton() {
  const navigation = useNavigation();
  const [saving, setSaving] = useState(false);
  const save = useCallback(async () => {
    setSaving(true);
    try {
      await new Promise<TrackerValueRecord | undefined>(notifySaveEditTrackerValue);
      navigation.goBack();
    } catch (failure) {
      await presentKWError(failure);
    } finally {
      setSaving(false);
    }
  }, [navigation]);
  useLayoutEffect(() => {
    const headerRight = () => (
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ disabled: saving }}
        disabled={saving}
        style={({ pressed }) => [styles.button, (pressed || saving) && styles.pale]}
        onPress={save}
      >
        <Text style={styles.text}>Save</Text>
      </Pressable>
    );
    navigation.setOptions({ headerRight });
  }, [navigation, save, saving]);
  return null;
}

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  pale: { opacity: 0.5 },
  text: { fontSize: 17, fontWeight: '600', color: '#02BFF1' },
});
