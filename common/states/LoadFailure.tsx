/*
 * Renders a load failure either as a whole screen or as a smaller part, and offers a retry in
 * both. The presence of the `isPart` key picks the branch. The screen takes its texts from the
 * error, while the part takes a message from the caller. Both are announced to screen readers as
 * alerts.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BrandText } from '@/common/brand/BrandScreen';
import { textStyles } from '@/common/theme/typography';
import { KWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { TryAgainButton } from './TryAgainButton';

type ScreenFailure = { error: unknown };
type PartFailure = { isPart: true; message?: string; color?: string };
type Props = (ScreenFailure | PartFailure) & { onRetry: () => void };

/** The error state for a screen, or a part of one, that failed to load. */
export const LoadFailure = (props: Props) =>
  'isPart' in props ? <FailedPart {...props} /> : <FailedScreen {...props} />;

function FailedScreen({ error, onRetry }: ScreenFailure & Pick<Props, 'onRetry'>) {
  // A `KWError`, including its subclasses, supplies its own title and description. Anything else,
  // even undefined, is wrapped first, so that both texts can be read in the same way.
  const { title, description } = error instanceof KWError ? error : new KWError(error);
  return (
    <View accessible role="alert" accessibilityLiveRegion="assertive" style={styles.screen}>
      <BrandText variant="subHeading1" style={styles.text}>
        {title}
      </BrandText>
      <BrandText variant="subHeading3" style={styles.text}>
        {description}
      </BrandText>
      <TryAgainButton onPress={onRetry} style={styles.button} />
    </View>
  );
}

/**
 * The default message is looked up while rendering, not when the module loads, so `couldNotLoad`
 * may be defined further down.
 */
function FailedPart({
  message = couldNotLoad(),
  color,
  onRetry,
}: Omit<PartFailure, 'isPart'> & Pick<Props, 'onRetry'>) {
  return (
    <View accessible role="alert" accessibilityLiveRegion="assertive" style={styles.part}>
      <Text style={[styles.message, { color }]}>{message}</Text>
      <TryAgainButton onPress={onRetry} style={styles.button} />
    </View>
  );
}

const couldNotLoad = () => t('Could not load your data\nPlease try again later', { ns: 'track-tile-ui' });

const styles = StyleSheet.create({
  screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 28 },
  text: { textAlign: 'center' },
  button: { marginTop: 12 },
  part: { minHeight: 131, padding: 12, alignItems: 'center', justifyContent: 'center' },
  message: { ...textStyles.regular, fontSize: 15, lineHeight: 21, textAlign: 'center' },
});
