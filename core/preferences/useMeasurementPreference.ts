import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type Preferences, type PreferenceType, type SavedChoice, savePreference } from './preferencesSlice';

/** The preference's current value, and a function that changes and saves it. */
export function useMeasurementPreference<Key extends PreferenceType>(preference: Key) {
  const value = useAppSelector((state): Preferences[Key] => state.preferences[preference]);
  const dispatch = useAppDispatch();
  const setValue = useCallback(
    (chosen: Preferences[Key]) => {
      // The compiler can't see that a generic key and its value are one of the pairs.
      void dispatch(savePreference({ preference, value: chosen } as SavedChoice));
    },
    [dispatch, preference],
  );
  return [value, setValue] as const;
}
