/*
 * Shows an error's title and description with a button to try again. It keeps no state: the parent
 * decides when to render it and what `onRetry` does.
 */
import { StyleSheet, View } from 'react-native';
import { KWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { BrandColors } from './BrandColors';
import { BrandText } from './BrandScreen';
import { SecondaryButton } from './buttons';

type Props = { error: unknown; onRetry: () => void };

/** In place of what could not be loaded. */
export function LoadFailure({ error, onRetry }: Props) {
  // Anything can be thrown, so a value that isn't a `KWError` is wrapped in one to get a title and
  // a description.
  const { title, description } = error instanceof KWError ? error : new KWError(error);
  return (
    <View role="alert" style={styles.view}>
      <BrandText variant="subHeading1" style={styles.text}>
        {title}
      </BrandText>
      <BrandText variant="subHeading3" style={styles.text}>
        {description}
      </BrandText>
      <SecondaryButton
        title={t('d876a9fe1aecb3ffc05a5639ebe22000', { defaultValue: 'Try Again' })}
        onPress={onRetry}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  );
}

/**
 * `flexGrow` lets the view fill the space that is left, so that the message is centred in it.
 */
const styles = StyleSheet.create({
  view: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 28 },
  text: { textAlign: 'center' },
  buttonText: { color: BrandColors.text.dark },
  button: { marginTop: 12, width: 200 },
});
