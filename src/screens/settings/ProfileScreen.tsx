import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ActivityIndicatorView, BrandColors, ThemedBackground, ThemedStatusBar, tID } from '@/common/brand';
import { useAppConfig, useUserProfile } from '@/common/contexts';
import { t } from '@/core/i18n';

export function ProfileScreen() {
  const { loading, data } = useUserProfile();
  const { styles: brand } = useAppConfig().brand;
  if (loading) return <ActivityIndicatorView message={t('#', { defaultValue: 'Loading user profile' })} />;
  if (!data?.user) return <ActivityIndicatorView message={t('#', { defaultValue: 'Waiting on user data' })} />;
  const { userId, profile } = data.user;
  const fields = [
    [t('#', { defaultValue: 'Username' }), userId],
    [t('#', { defaultValue: 'First Name' }), profile?.givenName],
    [t('#', { defaultValue: 'Last Name' }), profile?.familyName],
    [t('#', { defaultValue: 'Email' }), profile?.email],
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
