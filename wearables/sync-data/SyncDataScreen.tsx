/*
 * Shows the wearable integrations that the user can connect, or a failure message with a retry
 * when they could not be fetched. The state and the handlers come from useSyncData, narrowed by
 * the route's ehrType if there is one, and go on as props to WearablesView. The screen adds what
 * depends on the app: brand styles, the native sync module, error reporting and the opening of
 * links and sign-in pages.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { StyleSheet, Text, View } from 'react-native';
import {
  BrandColors,
  BrandText,
  headerStyles,
  ScreenFrame,
  ScreenPadding,
  ThemedBackground,
  ThemedStatusBar,
  ThemedView,
  tID,
} from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import type { ScreenProps } from '@/common/navigation';
import { TryAgainButton } from '@/common/states';
import { errorWithInfo, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { openURL } from '@/core/links';
import { ZQWearablesSync } from '@/platform/device/healthStore';
import { openPopUp } from '@/platform/device/links';
import { appNativeSyncTypes } from '../appNativeSyncTypes';
import type { WearablesParams } from '../routes';
import { WearablesView } from '../views';
import { useSyncData } from './useSyncData';

/**
 * Kept outside the component, so that each render passes the same object.
 */
const switchProps = { trackColor: { true: BrandColors.palette.blue }, thumbColor: BrandColors.white };

export default function SyncDataScreen({ route }: ScreenProps<WearablesParams>) {
  const { brand } = useAppConfig();
  const headerHeight = useHeaderHeight();
  // Whatever the hook returns besides the error reaches WearablesView through the spread below, so
  // a key renamed in the hook changes a prop here.
  const { error, ...list } = useSyncData(route.params?.ehrType);
  // An error replaces the whole list, even if older data is still there. The retry is the same
  // refetch that the list uses.
  if (error) return <FetchFailure onRetry={list.onRefreshNeeded} />;
  return (
    <View style={[styles.screen, brand.styles.wearablesViewWrapper]}>
      <ThemedStatusBar />
      <ThemedBackground>
        <ScreenFrame screen="WearablesScreen" headerHeight={headerHeight}>
          <WearablesView
            {...list}
            enableMultiWearable
            nativeWearablesSync={ZQWearablesSync}
            nativeSyncTypesToRequest={appNativeSyncTypes}
            styles={brand.styles.wearablesView}
            switchProps={switchProps}
            onError={presentKWError}
            onShowLearnMore={openURL}
            onShowWearableAuth={openSignInPage}
          />
        </ScreenFrame>
      </ThemedBackground>
    </View>
  );
}

/**
 * Rejects when the page doesn't open, so that whoever awaits it can tell, and adds a title and
 * description meant for the user.
 */
async function openSignInPage(url: string) {
  try {
    // Without the await, a rejection would leave the function without passing through the catch.
    await openPopUp(url);
  } catch (failure) {
    throw errorWithInfo(failure, {
      title: t('The sign-in page could not be opened'),
      description: t('Make sure that your browser allows pop-ups, then disconnect and try again.'),
    });
  }
}

const FetchFailure = ({ onRetry }: { onRetry: () => void }) => (
  <ThemedView style={styles.failure}>
    <Text role="heading" style={headerStyles.headerText}>
      {t('Error fetching Sync Data options')}
    </Text>
    <BrandText role="alert" accessibilityLiveRegion="assertive" variant="subHeading3" testID={tID('error-message')}>
      {t('There was a problem fetching Sync Data options. Make sure you have internet access and try again.')}
    </BrandText>
    <TryAgainButton onPress={onRetry} style={styles.retry} />
  </ThemedView>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  failure: { gap: ScreenPadding.small, paddingHorizontal: ScreenPadding.standard },
  retry: { alignSelf: 'flex-start', marginTop: ScreenPadding.small },
});
