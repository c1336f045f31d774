/*
 * Shows the signed-in user's id, names and email, each on a row that drops out when there is no
 * usable text for it.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from 'react-native-paper';
import { t } from '@/core/i18n';
import { ActivityIndicatorView } from '../ui/ActivityIndicatorView';
import { spacing } from '../ui/spacing';
import { tID } from '../ui/tID';
import { useUser } from './useUser';

export function ProfileScreen() {
  const { data: user, isLoading } = useUser();
  if (isLoading)
    return <ActivityIndicatorView message={t('profile-loading-user', { defaultValue: 'Loading user profile' })} />;
  // There may be no user although nothing is loading, for instance without an access token, when
  // useUser doesn't read. A user without a profile ends up here too, so the destructuring below is
  // sure of an object.
  if (!user?.profile)
    return (
      <ActivityIndicatorView message={t('profile-awaiting-user-data', { defaultValue: 'Waiting on user data' })} />
    );
  // The id stands outside the profile. An email of '' or a number gives no row, while the other
  // rows stay.
  const { givenName, familyName, email } = user.profile;
  return (
    <ScrollView contentContainerStyle={styles.rows}>
      <Row label={t('profile-username', { defaultValue: 'Username' })} value={user.id} />
      <Row label={t('profile-first-name', { defaultValue: 'First Name' })} value={givenName} />
      <Row label={t('profile-last-name', { defaultValue: 'Last Name' })} value={familyName} />
      <Row label={t('profile-email', { defaultValue: 'Email' })} value={email} />
    </ScrollView>
  );
}

/** The value comes from the server unchecked. */
const Row = ({ label, value }: { label: string; value: unknown }) =>
  typeof value === 'string' && value !== '' ? (
    <Text variant="bodyLarge" testID={tID(label)}>
      {t('profile-label-value', { defaultValue: '{{label}}: {{value}}', label, value })}
    </Text>
  ) : null;

const styles = StyleSheet.create({ rows: { alignItems: 'flex-start', padding: spacing.large, gap: spacing.medium } });
