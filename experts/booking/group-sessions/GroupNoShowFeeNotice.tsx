/*
 * Renders a box that warns of the no-show fee before the user signs up, with wording that says
 * whether the fee applies once or per session.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';

type Props = {
  /** In cents. */
  fee: number;
  /**
   * Adds 'per session' to the text, since each part of a series that is missed can be charged
   * separately.
   */
  isSeries: boolean;
};

/**
 * The amount is renamed to `cents`, which leaves the name `fee` free for the formatted price that
 * fills the {{fee}} placeholder. No check for 0 is made here; GroupCallDetails renders the notice
 * when the fee is set and not zero.
 */
export function GroupNoShowFeeNotice({ fee: cents, isSeries }: Props) {
  const { t, formatPrice } = useTranslation();
  const styles = useStyles();
  const fee = formatPrice(cents);
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{t('feeNoticeTitle', { defaultValue: 'No-Show Fee Notice' })}</Text>
      <Text style={styles.message}>
        {isSeries
          ? t('feeNoticeSeries', {
              defaultValue:
                'We want to ensure that attendees get the most out of their sessions. Because space is limited, there is a {{fee}} No-Show Fee per session.',
              fee,
            })
          : t('feeNotice', {
              defaultValue:
                'We want to ensure that attendees get the most out of their sessions. Because space is limited, there is a {{fee}} No-Show Fee.',
              fee,
            })}
      </Text>
    </View>
  );
}

const useStyles = makeStyles(({ palette, shape, spacing, typography }) => ({
  box: {
    alignItems: 'center',
    gap: spacing(0.5),
    padding: spacing(2),
    borderRadius: shape.borderRadius.large,
    backgroundColor: palette.grey[200],
  },
  title: { ...typography.subtitle, ...typography.fontWeightBold, color: palette.black.main },
  message: { ...typography.body2, color: palette.black.main, textAlign: 'center' },
}));
