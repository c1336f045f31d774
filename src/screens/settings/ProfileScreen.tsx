/*
 * Shows the user's profile as read-only text fields inside the brand's frame and styles. The user
 * comes from the profile context, and a load in progress or a missing user ends the render early
 * with a spinner or a retry page. After that the screen builds a list of label and value pairs and
 * draws one field for each pair that has a value.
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
  if (loading)
    return (
      <ActivityIndicatorView
        message={t('dfb7a95b25b8bbe04f4decc2e9784cf6', { defaultValue: 'Loading user profile' })}
      />
    );
  // A failed load is reported only when there is no user to show, so data that is already there
  // wins over an error. With neither a user nor an error, a spinner stays up.
  if (!data?.user)
    return error ? (
      <BrandScreen>
        <LoadFailure error={error} onRetry={refetch} />
      </BrandScreen>
    ) : (
      <ActivityIndicatorView
        message={t('4014b32155c9238bd8ec6ecd676851e8', { defaultValue: 'Waiting on user data' })}
      />
    );
  const { userId, profile } = data.user;
  // The order here is the order on screen. Missing, null and empty values are left out below, so a
  // user without a profile gets the username at most.
  const fields = [
    [t('f6039d44b29456b20f8f373155ae4973', { defaultValue: 'Username' }), userId],
    [t('bc910f8bdf70f29374f496f05be0330c', { defaultValue: 'First Name' }), profile?.givenName],
    [t('77587239bf4c54ea493c7033e1dbf636', { defaultValue: 'Last Name' }), profile?.familyName],
    [t('ce8ae9da5b7cd6c3df2929543a9af92d', { defaultValue: 'Email' }), profile?.email],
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
