import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ActivityIndicatorView, BrandColors, ThemedBackground, ThemedStatusBar, tID } from '@/common/brand';
import { useAppConfig, useUserProfile } from '@/common/contexts';
import { t } from '@/core/i18n';

export function ProfileScreen() {
  const { loading, data } = useUserProfile();
  const { styles: brand } = useAppConfig().brand;
  if (loading)
    return (
      <ActivityIndicatorView
        message={t('dfb7a95b25b8bbe04f4decc2e9784cf6', { defaultValue: 'Loading user profile' })}
      />
    );
  if (!data?.user)
    return (
      <ActivityIndicatorView
        message={t('4014b32155c9238bd8ec6ecd676851e8', { defaultValue: 'Waiting on user data' })}
      />
    );
  const { userId, profile } = data.user;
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
        <ScrollView style={brand.profileScrollView}>
          {fields.map(
            ([label, value]) =>
              value && (
                <View key={label} style={[styles.field, brand.profileInputWrapper]}>
                  <Text style={styles.label}>{label}</Text>
                  <Text testID={tID(label)} aria-label={label} style={[styles.value, brand.profileInput]}>
                    {value}
                  </Text>
                </View>
              ),
          )}
        </ScrollView>
      </ThemedBackground>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 24 },
  label: { color: BrandColors.text.main, fontSize: 14 },
  value: { color: BrandColors.text.veryLight, fontSize: 18 },
});
