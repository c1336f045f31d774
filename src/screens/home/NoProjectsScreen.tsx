/*
 * Shows a welcome in the brand's style and, below it, either the failure of the account request
 * with a retry or the hint about the invitation. The active account's `error` alone decides
 * between the two, so it must be rendered below the providers of both the account and the
 * configuration.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BrandHeader, BrandScreen, BrandText } from '@/common/brand';
import { useActiveAccount, useAppConfig } from '@/common/contexts';
import { LoadFailure } from '@/common/states';
import { t } from '@/core/i18n';

/**
 * For a signed-in user who has no project yet and needs an invitation link. If the projects failed to load, it shows
 * the error instead.
 */
export function NoProjectsScreen() {
  // Only the brand is read, because the rest of the configuration may still be loading when this
  // screen is shown. A brand without styles for this screen leaves its wrappers unstyled.
  const { appName, styles: brand } = useAppConfig().brand;
  // A retry asks for the account again. `HomeScreen` reads the same context, so it replaces this
  // screen once a project is there.
  const { error, refetch } = useActiveAccount();
  return (
    <BrandScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <BrandHeader />
        <View style={brand.NoProjectsScreen?.wrapper}>
          <View style={brand.NoProjectsScreen?.heading}>
            <BrandText variant="heading" role="heading">
              {t('83218ac34c1834c26781fe4bde918ee4', { defaultValue: 'Welcome' })}
            </BrandText>
            <BrandText variant="subHeading2">
              {t('962ee35609586bba08028158bca6f6c5', { defaultValue: 'to {{appName}}', appName })}
            </BrandText>
          </View>
          <View style={brand.NoProjectsScreen?.content}>
            {error ? (
              <LoadFailure error={error} onRetry={refetch} />
            ) : (
              <>
                <BrandText variant="subHeading1">
                  {t('61cc9e1fd495dd3ca816e8495a4d188c', { defaultValue: 'One more thing..' })}
                </BrandText>
                <BrandText variant="subHeading2">
                  {t('a74ed56c6900591cf16448314d4b1dce', {
                    defaultValue: 'Looks like you need to complete the invitation.',
                  })}
                </BrandText>
                <BrandText variant="subHeading2">
                  {t('d94261ac6426f65e8b434745e18e8dbd', {
                    defaultValue: 'Please check your email for the invitation and follow the link provided.',
                  })}
                </BrandText>
              </>
            )}
          </View>
        </View>
      </ScrollView>
    </BrandScreen>
  );
}

/**
 * Lets short content fill the screen's height, while longer content can still grow past it and
 * scroll.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
