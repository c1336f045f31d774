/*
 * Decides what the home tab shows: a connection error, a spinner, a request to complete the
 * invitation, a prompt for a wearable, or the tiles. The checks run in a fixed order, the account
 * first, then the project's configuration, then the wearable, and the first that applies wins.
 * Once all have passed, HomeContent draws the branded frame with pull-to-refresh, and the tiles
 * inside it read the configuration themselves.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useRequiredWearables } from '@/app/providers/RequiredWearablesProvider';
import { PillarsHomeTile, TrackTileHomeTile } from '@/app/trackers';
import { BrandColors, BrandHeader, ScreenFrame, ThemedStatusBar } from '@/common/brand';
import { homeTileStyles } from '@/common/cards';
import { useActiveAccount, useAppConfig, useHasConnection } from '@/common/contexts';
import { ActivityIndicatorView } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { AppColors } from '@/common/theme';
import { ConnectionError } from '@/core/errors';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { useRefetchAppData } from '@/marketplace';
import { LinearGradient } from '@/platform/views/gradient';
import { RefreshControl } from '@/platform/views/refreshControl';
import { ConnectHomeTile } from './ConnectHomeTile';
import { AppHomeTile, CircleHomeTile, LearningHomeTile, SupportHomeTile } from './homeTiles';
import { MissingWearablesScreen } from './MissingWearablesScreen';
import { NoProjectsScreen } from './NoProjectsScreen';
import { TodayHomeTile } from './TodayHomeTile';

/**
 * All hooks run before the first return, because React needs the same hooks in the same order on
 * each render.
 */
export function HomeScreen() {
  const account = useActiveAccount();
  const appConfig = useAppConfig();
  const { hasMissingWearable } = useRequiredWearables();
  const { hasConnection, retryConnection } = useHasConnection();
  const loading = <ActivityIndicatorView message={t('Loading account information')} />;
  // The account loads automatically as soon as the connection is back.
  if (account.loading && !hasConnection)
    return <LoadFailure error={new ConnectionError()} onRetry={() => retryConnection?.().catch(errorClient.notify)} />;
  // Reached only with a connection, as the offline case has returned above.
  if (account.loading) return loading;
  // Check this before the configuration, which stays loading forever for a user without a project.
  if (account.error || !account.data?.hasQDAccount) return <NoProjectsScreen />;
  // A configuration that failed to load passes this check, and HomeContent then shows the error
  // with a retry.
  if (appConfig.loading) return loading;
  if (hasMissingWearable) return <MissingWearablesScreen />;
  return <HomeContent />;
}

/**
 * An error replaces the tiles only while no configuration is known. If a later refresh fails, the
 * tiles of the known configuration stay. Both views sit inside the scroll view, so pulling down
 * reloads in either case.
 */
function HomeContent() {
  const { brand, error, isKnown } = useAppConfig();
  const { refetchAppData, refetching } = useRefetchAppData();
  // Used for the first two of three gradient stops, at 0 and 0.95, so the background keeps one
  // colour for 95% of its length and blends into gray in the last 5%.
  const light = brand.theme.colors?.background?.light ?? BrandColors.white;
  return (
    <View style={styles.fill} testID="home-screen">
      <ThemedStatusBar {...brand.components.HomeScreen?.StatusBar?.defaultProps} />
      <LinearGradient colors={[light, light, AppColors.ovraGray]} locations={[0, 0.95, 1]} style={styles.fill}>
        <ScreenFrame screen="HomeScreen" style={brand.styles.homeViewWrapper}>
          <BrandHeader
            useLogo={brand.useHomeLogo}
            title={brand.homeTitle}
            styleTitleView={brand.styles.header?.homeTitleView}
            styleTitleText={brand.styles.header?.homeTitleText}
          />
          <ScrollView
            style={brand.styles.homeScrollView}
            contentContainerStyle={[styles.content, brand.styles.homeScrollViewContentContainerStyle]}
            overScrollMode="always"
            showsVerticalScrollIndicator={false}
            // Or the first tap after typing in a tile's dialog would only close the keyboard.
            keyboardShouldPersistTaps="handled"
            refreshControl={<RefreshControl refreshing={refetching} onRefresh={refetchAppData} />}
          >
            {error && !isKnown ? <LoadFailure error={error} onRetry={refetchAppData} /> : <HomeTiles />}
          </ScrollView>
        </ScreenFrame>
      </LinearGradient>
    </View>
  );
}

/**
 * The order here is the order on the screen for every project. AppHomeTile and CircleHomeTile can
 * each yield several cards, one per configured entry.
 */
function HomeTiles() {
  return (
    <View style={homeTileStyles.tilesWrapper}>
      {/* Each tile renders nothing if the project has disabled it. */}
      <PillarsHomeTile />
      <TrackTileHomeTile />
      <TodayHomeTile />
      <AppHomeTile />
      <ConnectHomeTile />
      <CircleHomeTile />
      <LearningHomeTile />
      <SupportHomeTile />
    </View>
  );
}

/**
 * flexGrow lets short content fill the viewport, while longer content can still scroll.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
