/*
 * Centres a large spinner above its message in the space that the parent gives. The message is
 * also the spinner's accessibility label, and the polite live region lets Android's screen reader
 * announce a changed text without interrupting.
 */
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator, Text } from 'react-native-paper';
import { spacing } from './spacing';

/** Fills the screen while it waits. */
export const ActivityIndicatorView = ({ message }: { message: string }) => (
  <View style={styles.container}>
    <ActivityIndicator size="large" accessibilityLabel={message} />
    <Text variant="bodyMedium" accessibilityLiveRegion="polite" style={styles.message}>
      {message}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.large, gap: spacing.medium },
  message: { textAlign: 'center' },
});
