/*
 * Adds the billing section to the confirmation screen: a heading, the card logos and the given
 * card field. They are passed as children, which places them between the item's description and
 * the disclaimers, and all other props go through unchanged.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import { CreditCardLogos } from './CreditCardLogos';
import { SessionConfirmation, type SessionConfirmationProps } from './SessionConfirmation';

/** The confirmation step of a booking that needs a card. `children` is the card field. */
export function PaymentLayout({ children, ...props }: SessionConfirmationProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <SessionConfirmation {...props}>
      <View style={styles.billing}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {t('billingInformation', { defaultValue: 'Billing Information' })}
        </Text>
        <CreditCardLogos />
        {children}
      </View>
    </SessionConfirmation>
  );
}

/**
 * The bold weight is spread after the body style so that it wins.
 */
const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  billing: { gap: spacing(1) },
  title: { ...typography.body, ...typography.fontWeightBold, color: palette.black.main },
}));
