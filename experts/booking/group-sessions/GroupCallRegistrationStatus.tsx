/*
 * Sends the registration for a group session and shows its progress, failure or success. The
 * request is built from the session, the contact details in the widget state and the card token,
 * then handed to `useBookingRequest`, whose `kind` selects the screen. On success the join link is
 * offered right away if the session is about to start or has started; otherwise the user is told
 * to wait for a message. Failures are given a message and a wizard step to return to.
 */
import { addMinutes } from 'date-fns/addMinutes';
import { getTimeZone } from '@/platform/device/locale';
import { useRegisterForGroupSession } from '../../widget/api';
import { phoneInvalidMessage } from '../../widget/client';
import { ConnectFormSteps } from '../../widget/dialog';
import { type GroupSession, setOutdated } from '../../widget/state';
import { useTranslation } from '../../widget/text';
import { chargeOfSession, needsCard } from '../charge';
import { ConnectionPending, ScheduledVideo } from '../drawings';
import { BookingFailure } from '../status/BookingFailure';
import { buildConversationCreateErrorHandler } from '../status/bookingError';
import { IconStatus } from '../status/IconStatus';
import { JoinCallLink } from '../status/JoinCallLink';
import { useBookingRequest } from '../status/useBookingRequest';
import type { BookingProps, StatusProps } from '../stepProps';

/**
 * Success has two ids, so that a test can tell whether the join link was offered.
 */
const testIds = {
  loading: 'connect-widget-register-for-group-session-status-pending',
  success: 'connect-widget-register-for-group-session-status-success',
  joinNowSuccess: 'connect-widget-register-for-live-group-session-status-success',
};

type Props = BookingProps & Pick<StatusProps, 'retryAt' | 'stripeToken'> & { session: GroupSession };

/** Registers the user for a session, and says how to join it. */
export const GroupCallRegistrationStatus = Object.assign(
  ({ session, widgetState, dispatch, retryAt, stripeToken }: Props) => {
    const { t } = useTranslation();
    const { mutateAsync: register } = useRegisterForGroupSession('register-for-group-session');
    const variables = registrationVariables({ session, widgetState, stripeToken });
    // The coupon is read back from the built variables, so the hook sees the one that is sent:
    // undefined if the session has no cost or no discount.
    const registration = useBookingRequest({
      dispatch,
      coupon: variables.input.pricing.coupon,
      async send() {
        // Dispatched before the request is awaited, so it takes effect even if `register` rejects
        // or its reply never arrives.
        dispatch(setOutdated());
        return (await register(variables)).registerForGroupSession;
      },
    });

    if (registration.kind === 'failed') {
      // Both the fallback and the contact step lead back to GroupCallDetails, where name, email
      // and phone are entered. The payment step is named separately, because the card is entered
      // there.
      const explain = buildConversationCreateErrorHandler({
        fallback: {
          message: t('unableToHoldSpotGroupSession', {
            defaultValue:
              'Unable to hold a spot for you in the group session. Verify your contact information is correct',
          }),
          step: ConnectFormSteps.GroupCallDetails,
        },
        phoneMessage: phoneInvalidMessage(t, true),
        paymentStep: ConnectFormSteps.GroupCallPayment,
        contactStep: ConnectFormSteps.GroupCallDetails,
        t,
      });
      return <BookingFailure failure={explain(registration.error)} retryAt={retryAt} />;
    }
    if (registration.kind === 'waiting')
      return (
        <IconStatus
          testID={testIds.loading}
          title={t('holdingSpot', { defaultValue: 'Holding your spot...' })}
          icon={<ConnectionPending />}
        >
          {t('waitMoment', { defaultValue: 'Wait just a moment while we confirm your spot' })}
        </IconStatus>
      );

    // Both other kinds have returned by now, so the registration has a result.
    const { result } = registration;
    // The start time in the reply takes precedence over the one in the session loaded earlier.
    const startTime = result.session?.startTime ?? session.startTime;
    // The link is offered from less than five minutes before the start, and after it too. For a
    // 10:00 start, 9:56 qualifies because 10:01 is later than 10:00, but exactly 9:55 doesn't.
    // Without a start time or a URL the value is falsy, which selects the wording for a future
    // session.
    const joinUrl = startTime && new Date(startTime) < addMinutes(new Date(), 5) && result.joinConversationUrl;
    return (
      <IconStatus
        testID={joinUrl ? testIds.joinNowSuccess : testIds.success}
        title={t('allSetExclamation', { defaultValue: 'All Set!' })}
        icon={<ScheduledVideo />}
        footer={joinUrl ? <JoinCallLink href={joinUrl} /> : null}
      >
        {joinUrl
          ? t('spotConfirmedInProgres', {
              defaultValue:
                'Your spot is confirmed! Use the link below to join the call, or look for an email or text message',
            })
          : t('spotConfirmedFuture', {
              defaultValue:
                'Your spot is confirmed! You will receive a text or email with a link that you will be able to use to join the call',
            })}
      </IconStatus>
    );
  },
  { testIds },
);

/** `expectedCost` is the price without the user's discount, because the service compares it with that. */
function registrationVariables({ session, widgetState, stripeToken }: Omit<Props, 'dispatch' | 'retryAt'>) {
  const { id, pricing } = session;
  const { account, nameInputValue, emailInputValue, phoneInputValue, screenPopParams } = widgetState;
  // Repeats the test of the payment step, so a token left in the props isn't sent for a session
  // that needs no card.
  const stripeSourceToken = needsCard(chargeOfSession(pricing)) ? stripeToken : undefined;
  // An empty phone number is left undefined instead of being sent as ''. The coupon needs both a
  // total cost and a discount: with a cost of 2000 and a discount it is sent, with a cost of 0 it
  // isn't.
  return {
    account,
    input: {
      id,
      stripeSourceToken,
      name: nameInputValue,
      email: emailInputValue,
      phoneNumber: phoneInputValue || undefined,
      expectedCost: pricing?.totalCost,
      timezone: getTimeZone(),
      screenPopParams,
      pricing: {
        stripeSourceToken,
        expectedCostBillingUnit: 'FLAT_RATE' as const,
        expectedNoShowFee: pricing?.noShowFee,
        expectedCost: pricing?.totalCost,
        coupon: pricing?.totalCost && pricing.discount ? widgetState.coupon : undefined,
      },
    },
  };
}
