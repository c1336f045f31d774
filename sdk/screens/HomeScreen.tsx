/*
 * Waits for the account and then for the app config before it hands the config's tiles to
 * TileList, so that one loading message shows at a time.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { t } from '@/core/i18n';
import { ActivityIndicatorView } from '../components/ActivityIndicatorView';
import { useActiveAccount } from '../hooks/useActiveAccount';
import { useAppConfig } from '../hooks/useAppConfig';
import { TileList } from './TileList';

/** The app tiles of the active project. */
export function HomeScreen() {
  // Both hooks run before the first return, because React needs the same hooks in the same order
  // at each render.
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
  // A config without a homeTab, or no data at all once loading has ended, gives an empty grid.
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
