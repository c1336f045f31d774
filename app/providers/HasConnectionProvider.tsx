/*
 * Provides whether there is a connection, a function that checks again, and a button that sets the
 * answer by hand. The network state in the store counts until the button is first pressed, and the
 * override from then on.
 */
import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SecondaryButton } from '@/common/brand';
import { ConnectivityContext } from '@/common/contexts';
import { appStateSelectors, networkStateChange, useAppDispatch, useAppSelector } from '@/core/store';
import { fetchNetworkState } from '@/platform/device/network';

export function HasConnectionProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  // A state that isn't known yet counts as no connection.
  const isConnected = useAppSelector(appStateSelectors.isConnected) ?? false;
  const [override, setOverride] = useState<boolean>();

  const ToggleConnectionButton = useCallback(
    () => (
      <SecondaryButton
        style={styles.toggle}
        title={`toggle connection (currently ${override ? 'on' : 'off'})`}
        onPress={() => setOverride(!override)}
      />
    ),
    [override],
  );
  // With `??`, an override of false also wins: false over a connected true gives false.
  const connectivity = useMemo(
    () => ({
      hasConnection: override ?? isConnected,
      // The new state reaches consumers through the store and the selector, not through the
      // returned promise. It doesn't show while an override is set.
      retryConnection: async () => void dispatch(networkStateChange(await fetchNetworkState())),
      ToggleConnectionButton,
    }),
    [override, isConnected, dispatch, ToggleConnectionButton],
  );
  return <ConnectivityContext value={connectivity}>{children}</ConnectivityContext>;
}

const styles = StyleSheet.create({
  toggle: { position: 'absolute', top: 40, right: 10, width: '90%', zIndex: 1 },
});
