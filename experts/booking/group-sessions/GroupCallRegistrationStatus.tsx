import { addMinutes } from 'date-fns/addMinutes';
import { getTimeZone } from '@/platform/device/locale';
import { useRegisterForGroupSession } from '../../widget/api';
import { buildPaymentErrorHandler, isInvalidPhoneError, phoneInvalidMessage } from '../../widget/client';
import { ConnectFormSteps, type WizardState } from '../../widget/dialog';
import type { GroupSession, WidgetState } from '../../widget/state';
import { useTranslation, type WidgetT } from '../../widget/text';
import { ConnectionPending, ScheduledVideo } from '../drawings';
import { BookingFailure } from '../status/BookingFailure';
import type { BookingError } from '../status/bookingError';
import { IconStatus } from '../status/IconStatus';
import { JoinCallLink } from '../status/JoinCallLink';
import { useBookingRequest } from '../status/useBookingRequest';
import type { BookingProps } from '../stepProps';
import { needsCard } from './groupSession';

const testIds = {
  loading: 'connect-widget-register-for-group-session-status-pending',
  success: 'connect-widget-register-for-group-session-status-success',
  joinNowSuccess: 'connect-widget-register-for-live-group-session-status-success',
};

type Props = BookingProps & Pick<WizardState, 'goToStep'> & { session: GroupSession };

/** Registers the user for a session, and says how to join it. */
export const GroupCallRegistrationStatus = Object.assign(
  ({ session, widgetState, dispatch, goToStep }: Props) => {
    const { t } = useTranslation();
    const { mutateAsync: register } = useRegisterForGroupSession('register-for-group-session');
    const variables = registrationVariables(session, widgetState);
    const registration = useBookingRequest({
      dispatch,
      coupon: variables.input.pricing.coupon,
      forGroupSession: true,
      send: async () => (await register(variables)).registerForGroupSession,
    });

    if (registration.kind === 'failed')
      return <BookingFailure failure={explain(registration.error, t)} goToStep={goToStep} />;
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

    const { result } = registration;
    const startTime = result.session?.startTime ?? session.startTime;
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
function registrationVariables({ id, pricing }: GroupSession, widgetState: WidgetState) {
  const { account, nameInputValue, emailInputValue, phoneInputValue, screenPopParams } = widgetState;
  // The state may still have the card token of an earlier booking.
  const stripeToken = needsCard(pricing) ? widgetState.stripeToken : undefined;
  return {
    account,
    input: {
      id,
      stripeSourceToken: stripeToken,
      name: nameInputValue,
      email: emailInputValue,
      phoneNumber: phoneInputValue || undefined,
      expectedCost: pricing?.totalCost,
      timezone: getTimeZone(),
      screenPopParams,
      pricing: {
        stripeSourceToken: stripeToken,
        expectedCostBillingUnit: 'FLAT_RATE' as const,
        expectedNoShowFee: pricing?.noShowFee,
        expectedCost: pricing?.totalCost,
        coupon: pricing?.discount ? widgetState.coupon : undefined,
      },
    },
  };
}

const explain = (error: unknown, t: WidgetT) =>
  buildPaymentErrorHandler<BookingError>(
    (message) => ({ message, step: ConnectFormSteps.GroupCallPayment }),
    (failure) => ({
      message: isInvalidPhoneError(failure)
        ? phoneInvalidMessage(t, true)
        : t('unableToHoldSpotGroupSession', {
            defaultValue:
              'Unable to hold a spot for you in the group session. Verify your contact information is correct',
          }),
      step: ConnectFormSteps.GroupCallDetails,
    }),
    t,
  )(error);
