/*
 * Shows the tiles from the app config, or a progress message while the account or the config
 * loads. The config is read through `useAppConfig`, and `TileList` draws the result.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { t } from '@/core/i18n';
import { useActiveAccount } from '../account/useActiveAccount';
import { ActivityIndicatorView } from '../ui/ActivityIndicatorView';
import { TileList } from './TileList';
import { useAppConfig } from './useAppConfig';

/** The app tiles of the active project. */
export function HomeScreen() {
  // The account is checked first because the config's request waits for its headers. A query that
  // is still waiting does not count as loading, so without this check an empty list would show
  // meanwhile.
  const account = useActiveAccount();
  const config = useAppConfig();
  if (account.isLoading)
    return (
      <ActivityIndicatorView
        message={t('home-screen-loading-account', { defaultValue: 'Loading account information' })}
      />
    );
  if (config.isLoading)
    return <ActivityIndicatorView message={t('home-screen-loading-config', { defaultValue: 'Loading app config' })} />;
  // A failed or disabled read has no data, and gives an empty list instead of an error.
  return (
    <View testID="home-screen" style={styles.fill}>
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.fill}>
        <ScrollView overScrollMode="always" showsVerticalScrollIndicator={false}>
          <TileList tiles={config.data?.homeTab?.appTiles ?? []} />
        </ScrollView>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
