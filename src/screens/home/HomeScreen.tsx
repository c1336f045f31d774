/*
 * Chooses between a spinner, the screen for users without a project, and the tiles. The account
 * decides first, then the configuration; `HomeContent` mounts only after both, so its refresh hook
 * doesn't run before that. The look comes from the project's brand, and pulling down the list
 * loads the app's data again.
 */
import { type ReactNode, Suspense } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ActivityIndicatorView, BrandHeader, ThemedStatusBar } from '@/common/brand';
import { useActiveAccount, useAppConfig } from '@/common/contexts';
import { t } from '@/core/i18n';
import { LinearGradient } from '@/platform/gradient';
import { PillarsHomeTile, TrackTileHomeTile } from '@/src/trackers';
import { homeTileStyles } from './homeTileStyles';
import { NoProjectsScreen } from './NoProjectsScreen';
import { useRefetchAppData } from './useRefetchAppData';

/** Top to bottom. A tile that the project has switched off draws nothing. */
const tiles = [PillarsHomeTile, TrackTileHomeTile];

/**
 * The order of the checks matters. An account that is still loading may have no data yet, and
 * would pass for a missing project if that were tested first.
 */
export default function HomeScreen() {
  const account = useActiveAccount();
  const appConfig = useAppConfig();
  const loading = (
    <ActivityIndicatorView
      message={t('50265831ac4cae8c0ee68be418d87b95', { defaultValue: 'Loading account information' })}
    />
  );
  if (account.loading) return loading;
  // Comes before the configuration, which never ends loading for somebody without a project.
  if (account.error || !account.data?.hasQDAccount) return <NoProjectsScreen />;
  // Only loading is held back here. A configuration that failed has `loading` false and goes on to
  // the content.
  if (appConfig.loading) return loading;
  return <HomeContent />;
}

function HomeContent() {
  const { brand } = useAppConfig();
  const { refetchAppData, refetching } = useRefetchAppData();
  // Used for the first two stops of the gradient: the colour stays even down to 95% of the height
  // and shades into grey over the last 5%.
  const light = brand.theme.colors?.background?.light ?? '#FFFFFF';
  return (
    <View style={styles.fill} testID="home-screen">
      <ThemedStatusBar {...brand.components.HomeScreen?.StatusBar?.defaultProps} />
      <LinearGradient colors={[light, light, '#E4E7EA']} locations={[0, 0.95, 1]} style={styles.fill}>
        <HomeFrame>
          <BrandHeader
            useLogo={brand.useHomeLogo}
            title={brand.homeTitle}
            styleTitleView={brand.styles.header?.homeTitleView}
            styleTitleText={brand.styles.header?.homeTitleText}
          />
          <ScrollView
            style={brand.styles.homeScrollView}
            contentContainerStyle={brand.styles.homeScrollViewContentContainerStyle}
            overScrollMode="always"
            showsVerticalScrollIndicator={false}
            refreshControl={<RefreshControl refreshing={refetching} onRefresh={refetchAppData} />}
          >
            <Suspense>
              {tiles.map((Tile) => (
                <View key={Tile.name} style={homeTileStyles.tilesWrapper}>
                  <Tile />
                </View>
              ))}
            </Suspense>
          </ScrollView>
        </HomeFrame>
      </LinearGradient>
    </View>
  );
}

/** Keeps clear of the device's edges only where no navigation header does. */
function HomeFrame({ children }: { children: ReactNode }) {
  // The screen's own option wins over the stack's default, even when it is false: false here and
  // true there gives false, so the safe area applies. With neither set, it applies as well. The
  // bottom edge is left out in both cases.
  const { components, styles: brandStyles } = useAppConfig().brand;
  const headerShown =
    components.HomeScreen?.options?.headerShown ?? components.StackScreen?.defaultProps?.options?.headerShown;
  const style = [styles.fill, brandStyles.homeViewWrapper];
  if (headerShown) return <View style={style}>{children}</View>;
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={style}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
