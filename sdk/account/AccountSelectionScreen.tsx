/*
 * Lists the accounts that `useActiveAccount` offers as rows to press. A press hands the id to the
 * account context and then goes back to the screen before, so the choice is kept there and not
 * here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from 'react-native-paper';
import { Touchable } from '@/platform/views/touchable';
import { useKitNavigation } from '../routes';
import { spacing } from '../ui/spacing';
import { tID } from '../ui/tID';
import { useActiveAccount } from './useActiveAccount';

export function AccountSelectionScreen() {
  const { accountsWithProduct, setActiveAccountId } = useActiveAccount();
  const navigation = useKitNavigation();

  async function choose(id: string) {
    // The provider sets the account before it stores the id, and only warns if storing fails. The
    // screen therefore closes in that case too, with the new account active.
    await setActiveAccountId(id);
    // After a double tap, the second call would leave the settings too.
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  }

  return (
    <View testID={tID('acounts-screen-container')} style={styles.screen}>
      <ScrollView>
        {accountsWithProduct.map(({ id, name }) => (
          <Touchable
            key={id}
            accessibilityRole="button"
            testID={tID(`select-account-${id}`)}
            onPress={() => choose(id)}
            style={styles.row}
          >
            <Text variant="titleMedium">{name}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  row: { alignItems: 'flex-start', paddingHorizontal: spacing.large, paddingVertical: spacing.medium },
});
