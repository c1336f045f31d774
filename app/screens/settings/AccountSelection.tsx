/*
 * Lists the accounts from the active-account context as buttons; a tap stores the chosen id and
 * then closes the screen. When there are no accounts to list, an effect closes the screen without
 * a tap.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PrimaryButton, ScreenPadding, ThemedView, tID } from '@/common/brand';
import { useActiveAccount } from '@/common/contexts';
import { closeScreen, type ScreenProps } from '@/common/navigation';

export function AccountSelection({ navigation, route }: ScreenProps) {
  const { data, setActiveAccountId } = useActiveAccount();
  // True for missing data as well as for an empty list, so both close the screen.
  const nothingToChoose = !data?.accountsWithQD?.length;
  useEffect(() => {
    if (nothingToChoose) closeScreen(navigation, route);
  }, [nothingToChoose, navigation, route]);
  if (!data?.hasQDAccount) return null;
  return (
    <ThemedView testID={tID('acounts-screen-container')}>
      <ScrollView contentContainerStyle={styles.list}>
        {data.accountsWithQD.map(({ id, name }) => (
          <PrimaryButton
            key={id}
            title={name}
            testID={tID(`select-account-${id}`)}
            // Without a patient record there is nothing to show in that account.
            disabled={!data.qdPatientMappings[id]}
            onPress={async () => {
              // Awaited so that the screen closes only after the switch has gone through; a
              // rejection leaves it open.
              await setActiveAccountId(id);
              closeScreen(navigation, route);
            }}
          />
        ))}
      </ScrollView>
    </ThemedView>
  );
}

const styles = StyleSheet.create({ list: { padding: ScreenPadding.standard, gap: 16 } });
