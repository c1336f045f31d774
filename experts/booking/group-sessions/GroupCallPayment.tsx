/*
 * Renders the payment step of a group session as either a card form or a plain confirmation. Both
 * branches share one set of layout options, built from the session's price, no-show fee and dates,
 * and the same footer button. The card form hands its token to `onTokenCreated`, while the
 * confirmation goes straight to the next wizard step without one. A session that costs nothing but
 * has a no-show fee gets its own wording, since the card is then authorized and not charged at
 * once.
 */
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { lowerCase } from '@/core/i18n';
import type { WizardState } from '../../widget/dialog';
import type { GroupSession } from '../../widget/state';
import { useTranslation } from '../../widget/text';
import { Button, makeStyles } from '../../widget/theme';
import { chargeOfSession, needsCard } from '../charge';
import { ChatBubble, RainbowBox } from '../drawings';
import { Payment } from '../payment/Payment';
import { type FooterProps, type LayoutOptions, SessionConfirmation } from '../payment/SessionConfirmation';
import type { BookingProps, ConsentProps } from '../stepProps';
import { costOf, parseGroupSession } from './groupSession';

const testIds = { submit: 'group-call-submit-payment' };

/**
 * The token and error callbacks take their types from Payment itself, so a change to its signature
 * shows up here as a type error.
 */
type Props = Pick<BookingProps, 'widgetState'> &
  ConsentProps &
  Pick<ComponentProps<typeof Payment>, 'onTokenCreated' | 'handleError'> & {
    session: GroupSession;
    wizardState: WizardState;
  };

/** Takes a card for a session, or only asks the user to confirm if none is needed. */
export const GroupCallPayment = Object.assign(
  ({ session, wizardState, handleError, onTokenCreated, ...props }: Props) => {
    // Called before the branch below because it uses hooks, which have to run in the same order on
    // every render.
    const layoutOptions = useLayoutOptions(session);
    const stripePublishableKey = session.pricing?.stripePublishableKey;
    // Both conditions are needed for the card form: a publishable key to set it up with, and a
    // charge that calls for a card. If either is missing, the confirmation is rendered.
    if (stripePublishableKey && needsCard(chargeOfSession(session.pricing)))
      return (
        <Payment
          {...wizardState}
          {...props}
          handleError={handleError}
          onTokenCreated={onTokenCreated}
          paymentMetadata={{ stripePublishableKey }}
          layoutOptions={layoutOptions}
        />
      );
    // `handleError` and `onTokenCreated` were taken out of `props`, so they aren't passed on here.
    // The overrides come after the spread of `layoutOptions`; placed before it, the card
    // disclaimers would return to a screen that takes no card.
    return (
      <SessionConfirmation
        {...wizardState}
        {...props}
        onSubmitPress={wizardState.goToNextStep}
        layoutOptions={{ ...layoutOptions, disclaimers: [], hideMoneyBackGuarantee: true }}
      >
        <ReviewReminder />
      </SessionConfirmation>
    );
  },
  { testIds },
);

function ReviewReminder() {
  const { t } = useTranslation();
  const styles = useStyles();
  // `onBox` is positioned absolutely, so the bubble and the text lie over RainbowBox, centred by
  // the alignment of `reminder`, and don't add to its height.
  return (
    <View style={styles.reminder}>
      <RainbowBox />
      <View style={styles.onBox}>
        <ChatBubble />
        <Text style={styles.reminderText}>
          {t('confirmFreeSession', {
            defaultValue: 'Please review the session time above and submit your registration',
          })}
        </Text>
      </View>
    </View>
  );
}

/**
 * Passed on as a component and not as an element, so the layout that renders it supplies the
 * title, the disabled state and the press handler.
 */
function GroupCallPaymentFooter({ buttonTitle, disabled, onButtonPress }: FooterProps) {
  const styles = useStyles();
  return (
    <View style={styles.footer}>
      <Button
        testID={testIds.submit}
        size="large"
        fullWidth
        title={buttonTitle}
        disabled={disabled}
        onPress={onButtonPress}
      />
    </View>
  );
}

/**
 * Turns a session into the texts of the payment layout. A series is described by its number of
 * parts and its range of days, a single session by its minutes, day and start time.
 */
function useLayoutOptions(session: GroupSession): LayoutOptions {
  const translation = useTranslation();
  const { t, formatDate, formatPrice, language } = translation;
  const styles = useStyles();
  const { pricing, expert, date, intendedDuration } = session;
  const { formattedPrice, originalFormattedPrice } = parseGroupSession(session, translation);
  // Missing parts and an empty list are treated alike: the session counts as a single one.
  const parts = session.seriesParts ?? [];
  const isSeries = parts.length > 0;
  // A missing day gives an empty string, so `formatDate` isn't called without a date.
  const dayOf = (day: string | null | undefined) => (day ? formatDate(day, 'P') : '');

  // This is the finished label and not the amount. A fee of 0 or no fee leaves it undefined, and
  // the code below uses that as the test for whether there is a fee.
  const noShowFee = pricing?.noShowFee
    ? t('noShowFee', { defaultValue: '{{fee}} No-Show Fee', fee: formatPrice(pricing.noShowFee) })
    : undefined;
  // True when the fee is all that could be charged. With a cost of 0 and a fee of 500 the
  // flat-rate line and the immediate-charge disclaimer are dropped; with a cost of 2000 and the
  // same fee both stay, and the fee is described as an addition.
  const isOnlyFee = noShowFee && costOf(pricing) === 0;
  const flatRate = isSeries
    ? t('sessionsForFlateRate', {
        defaultValue_one: '{{count}} session for a flat rate',
        defaultValue_other: '{{count}} sessions for a flat rate',
        count: parts.length,
      })
    : t('minutesForFlatRate', {
        defaultValue_one: '{{count}} minute for a flat rate',
        defaultValue_other: '{{count}} minutes for a flat rate',
        count: intendedDuration ?? 0,
      });
  // The range takes the first and last parts as they stand, without sorting, so it relies on the
  // list being in date order. Three parts give '3 sessions' and then the first day and the last
  // day.
  const times = isSeries
    ? [
        t('nSessions', {
          defaultValue_one: '{{count}} session',
          defaultValue_other: '{{count}} sessions',
          count: parts.length,
        }),
        t('dayRange', {
          defaultValue: '{{startDay}} - {{endDay}}',
          startDay: dayOf(parts[0]?.date),
          endDay: dayOf(parts.at(-1)?.date),
        }),
      ]
    : [dayOf(date), date ? formatDate(date, 'p z') : ''];

  function priceDisclaimer() {
    // The word is put into the middle of a sentence, so it is lowered first, using the language of
    // the translation: 'Series' becomes 'series'.
    const kind = isSeries ? t('series', { defaultValue: 'Series' }) : t('session', { defaultValue: 'Session' });
    return {
      title: t('cardAuthorization', { defaultValue: 'Card Authorization' }),
      message: t('chargedImmediately', {
        defaultValue: 'Your card will be charged immediately for the cost of the {{sessionType}}.',
        sessionType: lowerCase(kind, language),
      }),
    };
  }

  // Has four wordings, chosen by whether the fee comes on top of a price and whether it can apply
  // once per session of a series. It is called when there is a fee label.
  function feeMessage() {
    if (!isOnlyFee)
      return isSeries
        ? t('noShowChargeSeriesAdded', { defaultValue: 'Charged in addition for each session you do not attend.' })
        : t('noShowChargeSessionAdded', { defaultValue: 'Charged in addition if you do not attend the session.' });
    return isSeries
      ? t('noShowChargeSeries', {
          defaultValue:
            'Charged for each session you do not attend. You card will be authorized, but will only be charged at the end of each call you miss.',
        })
      : t('noShowChargeSession', {
          defaultValue:
            'Charged if you do not attend the session. Your card will be authorized, but will not be charged until the end of your call.',
        });
  }

  // The subtitle lines are filtered before they are joined, so a dropped line leaves no blank one.
  // A 60-minute session with a price and a fee reads '60 minutes for a flat rate' and then the fee
  // label; without the price, the fee label stands alone. The regular price is struck through
  // above them when there is a discount.
  return {
    priceHeader: formattedPrice,
    priceSubtitle: (
      <>
        {pricing?.discount && (
          <>
            {t('regularAbbreviated', { defaultValue: 'Reg:' })}{' '}
            <Text style={styles.struck}>{originalFormattedPrice}</Text>
            {'\n'}
          </>
        )}
        {[!isOnlyFee && flatRate, noShowFee].filter(Boolean).join('\n')}
      </>
    ),
    itemTitle: session.title ?? '',
    itemDescription: [t('withExpert', { defaultValue: 'With {{expert}}', expert: expert?.name }), ...times].join('\n'),
    disclaimers: [
      ...(isOnlyFee ? [] : [priceDisclaimer()]),
      ...(noShowFee ? [{ title: noShowFee, message: feeMessage() }] : []),
    ],
    footerComponent: GroupCallPaymentFooter,
  };
}

const useStyles = makeStyles(({ Dialog_padding, palette, spacing, typography }) => ({
  struck: { textDecorationLine: 'line-through', textDecorationColor: palette.grey.main },
  reminder: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  onBox: { position: 'absolute', width: 280, alignItems: 'center', padding: spacing(2) },
  reminderText: {
    ...typography.subtitle,
    ...typography.fontWeightBold,
    color: palette.black.main,
    textAlign: 'center',
    marginTop: spacing(2),
  },
  footer: {
    borderTopWidth: 1,
    borderColor: palette.divider,
    paddingHorizontal: Dialog_padding,
    paddingVertical: spacing(1.5),
  },
}));
