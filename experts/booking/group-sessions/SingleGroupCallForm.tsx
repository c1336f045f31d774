import { type ComponentProps, useState } from 'react';
import { ConnectFormSteps, ErrorStep, nameOfStep, useConnectForm } from '../../widget/dialog';
import type { GroupSession } from '../../widget/state';
import { useTranslation } from '../../widget/text';
import { chargeOfSession, needsCard } from '../charge';
import type { BookingProps, ConsentProps } from '../stepProps';
import { GroupCallDetails } from './GroupCallDetails';
import { GroupCallPayment } from './GroupCallPayment';
import { GroupCallRegistrationStatus } from './GroupCallRegistrationStatus';

const { GroupCallDetails: details, GroupCallPayment: payment, GroupCallRegistrationStatus: status } = ConnectFormSteps;

const steps = [details, payment, status];

type Props = BookingProps &
  ConsentProps & {
    session: GroupSession;
    /** Reloads the session, which restarts this wizard. */
    onReload: () => void;
  };

/** The wizard in which a user registers for a group session or a series. */
export default function SingleGroupCallForm({ session, widgetState, dispatch, consentType, onReload }: Props) {
  const { error, setError, wizardState } = useConnectForm(steps);
  const [stripeToken, setStripeToken] = useState<string>();
  const step = steps[wizardState.currentStep];
  const booking = { session, widgetState, dispatch };

  async function retryAt(retried: ConnectFormSteps) {
    // Reload, because the session may be full by now or have another price.
    if (retried === details) onReload();
    else wizardState.goToStep(retried);
  }

  if (error !== undefined) return <ErrorStep onRetry={() => setError(undefined)} />;
  if (step === details) return <GroupCallDetails {...booking} goToNextStep={wizardState.goToNextStep} />;
  if (step === payment)
    return (
      <GroupCallPayment
        {...{ session, widgetState, consentType, wizardState }}
        onTokenCreated={setStripeToken}
        handleError={setError}
      />
    );
  return (
    <Registration
      {...booking}
      {...{ retryAt, stripeToken }}
      onMissingCardRetry={() => wizardState.goToStepAtIndex(0)}
    />
  );
}

type RegistrationProps = ComponentProps<typeof GroupCallRegistrationStatus> & { onMissingCardRetry: () => void };

/** Registers the user, or shows an error if the session needs a card and there is none. */
function Registration({ onMissingCardRetry, ...props }: RegistrationProps) {
  const { session, widgetState, stripeToken } = props;
  const { t } = useTranslation();
  // Decided once: the registration uses up the coupon that may have made the session free.
  const [missingCard] = useState(() =>
    stripeToken === undefined && needsCard(chargeOfSession(session.pricing))
      ? new Error(`Error navigating to step ${nameOfStep(status)}`)
      : undefined,
  );
  if (!missingCard) return <GroupCallRegistrationStatus {...props} />;
  return (
    <ErrorStep
      errorMessage={t('unexpectedError', { defaultValue: 'Unexpected error' })}
      detailError={missingCard}
      metadata={{
        account: widgetState.account,
        stripeToken: 'STRIPE_TOKEN_MISSING',
        stripeKey: session.pricing?.stripePublishableKey,
        steps: steps.map(nameOfStep).join(', '),
      }}
      onRetry={onMissingCardRetry}
    />
  );
}
