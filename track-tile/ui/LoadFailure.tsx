/*
 * Shows a failed load as an alert, with a message and a button that calls `onRetry`. It keeps no
 * state, so the caller has to remove it once a retry begins or succeeds.
 */
import { Pressable, View } from 'react-native';
import { t } from '../texts/i18n';
import { useStyleOverrides } from './styleOverrides';
import { Text } from './Text';

type Props = {
  /**
   * The default is translated during each render that goes without a message, so it isn't fixed to
   * the language at startup.
   */
  message?: string;
  onRetry: () => void;
  /**
   * Applies to the message only; the button's text has its own colour.
   */
  color?: string;
};

export function LoadFailure({
  message = t('aa16bb8028cd4767568a48d382e64d0a', { defaultValue: 'Could not load your data\nPlease try again later' }),
  onRetry,
  color,
}: Props) {
  const styles = useStyleOverrides(defaultStyles);
  return (
    <View style={styles.loadFailure} accessibilityRole="alert">
      <Text style={[styles.loadFailureText, { color }]}>{message}</Text>
      <Pressable accessibilityRole="button" onPress={onRetry} style={styles.loadFailureButton}>
        <Text variant="semibold" style={styles.loadFailureButtonText}>
          {t('d876a9fe1aecb3ffc05a5639ebe22000', { defaultValue: 'Try Again' })}
        </Text>
      </Pressable>
    </View>
  );
}

const defaultStyles = {
  loadFailure: { minHeight: 131, padding: 12, alignItems: 'center', justifyContent: 'center' },
  loadFailureText: { fontSize: 15, lineHeight: 21, textAlign: 'center' },
  loadFailureButton: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  loadFailureButtonText: { fontSize: 16, color: '#02BFF1' },
} as const;
