/*
 * Shows the signed-in user's profile as read-only inputs. The result of the profile hook passes
 * through the loading, failure and waiting states before the fields are built. The list of label
 * and value pairs then drives the rendering, and pairs without a value are left out.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BrandColors, BrandScreen, ScreenFrame, ThemedBackground, ThemedStatusBar, tID } from '@/common/brand';
import { useAppConfig, useUserProfile } from '@/common/contexts';
import { ValidatedTextInput } from '@/common/inputs';
import { ActivityIndicatorView } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';

export function ProfileScreen() {
  const { loading, error, data, refetch } = useUserProfile();
  const { styles: brand } = useAppConfig().brand;
  if (loading) return <ActivityIndicatorView message={t('Loading user profile')} />;
  // A user takes precedence over an error: if both are present, the fields stay on screen. The
  // failure view with its retry needs an error and no user; neither of the two counts as still
  // waiting.
  if (!data?.user)
    return error ? (
      <BrandScreen>
        <LoadFailure error={error} onRetry={refetch} />
      </BrandScreen>
    ) : (
      <ActivityIndicatorView message={t('Waiting on user data')} />
    );
  // `profile` can be missing, hence the optional chaining below; at most the username is shown
  // then.
  const { userId, profile } = data.user;
  const fields = [
    [t('Username'), userId],
    [t('First Name'), profile?.givenName],
    [t('Last Name'), profile?.familyName],
    [t('Email'), profile?.email],
  ] as const;
  return (
    <View style={brand.profileViewWrapper}>
      <ThemedStatusBar />
      <ThemedBackground>
        <ScreenFrame>
          <ScrollView style={brand.profileScrollView}>
            {fields.map(([label, value]) =>
              value ? (
                <View key={label} style={[styles.field, brand.profileInputWrapper]}>
                  <ValidatedTextInput
                    label={label}
                    testID={tID(label)}
                    value={value}
                    editable={false}
                    style={[styles.value, brand.profileInput]}
                  />
                </View>
              ) : null,
            )}
          </ScrollView>
        </ScreenFrame>
      </ThemedBackground>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: ZQSpacing.l },
  value: { color: BrandColors.white },
});
