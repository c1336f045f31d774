import { StyleSheet, Text, View } from 'react-native';
import { BrandColors } from '@/common/brand/BrandColors';
import { BrandText } from '@/common/brand/BrandScreen';
import { SecondaryButton } from '@/common/brand/buttons';
import { Touchable } from '@/common/buttons/Touchable';
import { AppColors } from '@/common/theme/AppColors';
import { textStyles } from '@/common/theme/typography';
import { KWError } from '@/core/errors';
import { t } from '@/core/i18n';

type ScreenFailure = { error: unknown };
type PartFailure = { isPart: true; message?: string; color?: string };
type Props = (ScreenFailure | PartFailure) & { onRetry: () => void };

/** In place of what could not be loaded: a screen, or a part of one. */
export const LoadFailure = (props: Props) =>
  'isPart' in props ? <FailedPart {...props} /> : <FailedScreen {...props} />;

function FailedScreen({ error, onRetry }: ScreenFailure & Pick<Props, 'onRetry'>) {
  const { title, description } = error instanceof KWError ? error : new KWError(error);
  return (
    <View role="alert" style={styles.screen}>
      <BrandText variant="subHeading1" style={styles.text}>
        {title}
      </BrandText>
      <BrandText variant="subHeading3" style={styles.text}>
        {description}
      </BrandText>
      <SecondaryButton title={tryAgain()} onPress={onRetry} style={styles.button} textStyle={styles.buttonText} />
    </View>
  );
}

function FailedPart({
  message = couldNotLoad(),
  color,
  onRetry,
}: Omit<PartFailure, 'isPart'> & Pick<Props, 'onRetry'>) {
  return (
    <View role="alert" style={styles.part}>
      <Text style={[styles.message, { color }]}>{message}</Text>
      <Touchable accessibilityRole="button" onPress={onRetry} style={styles.link}>
        <Text style={styles.linkText}>{tryAgain()}</Text>
      </Touchable>
    </View>
  );
}

const tryAgain = () => t('d876a9fe1aecb3ffc05a5639ebe22000', { defaultValue: 'Try Again' });
const couldNotLoad = () =>
  t('aa16bb8028cd4767568a48d382e64d0a', {
    ns: 'track-tile-ui',
    defaultValue: 'Could not load your data\nPlease try again later',
  });

const styles = StyleSheet.create({
  screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 28 },
  text: { textAlign: 'center' },
  button: { marginTop: 12, width: 200 },
  buttonText: { color: BrandColors.text.dark },
  part: { minHeight: 131, padding: 12, alignItems: 'center', justifyContent: 'center' },
  message: { ...textStyles.regular, fontSize: 15, lineHeight: 21, textAlign: 'center' },
  link: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  linkText: { ...textStyles.semibold, fontSize: 16, color: AppColors.ovraBlue },
});
