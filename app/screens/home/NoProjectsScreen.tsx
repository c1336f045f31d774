/*
 * The view that HomeScreen falls back to when the account failed to load or has no research
 * account. It takes no props and reads the account's state itself to tell these two cases apart.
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
  // The brand's styles are renamed, because the styles of this module already use that name.
  const { appName, styles: brand } = useAppConfig().brand;
  // The error decides alone: while it is set, the retry replaces the advice about the invitation,
  // which could be wrong for a user whose projects merely failed to load.
  const { error, refetch } = useActiveAccount();
  return (
    <BrandScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <BrandHeader />
        <View style={brand.NoProjectsScreen?.wrapper}>
          <View style={brand.NoProjectsScreen?.heading}>
            <BrandText variant="heading" role="heading">
              {t('Welcome')}
            </BrandText>
            <BrandText variant="subHeading2">{t('to {{appName}}', { appName })}</BrandText>
          </View>
          <View style={brand.NoProjectsScreen?.content}>
            {error ? (
              <LoadFailure error={error} onRetry={refetch} />
            ) : (
              <>
                <BrandText variant="subHeading1">{t('One more thing..')}</BrandText>
                <BrandText variant="subHeading2">{t('Looks like you need to complete the invitation.')}</BrandText>
                <BrandText variant="subHeading2">
                  {t('Please check your email for the invitation and follow the link provided.')}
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
 * Lets the content fill the screen when it is short.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
