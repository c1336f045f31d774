import type { Dispatch } from 'react';
import type { ConsentType } from '../widget/consentType';
import type { ConnectFormSteps, WizardState } from '../widget/dialog';
import type { Expert, WidgetAction, WidgetState } from '../widget/state';

/** The booking as the widget holds it. Steps change it only through `dispatch`. */
export type BookingProps = { widgetState: WidgetState; dispatch: Dispatch<WidgetAction> };

/** For the steps that need a selected expert. */
export type ExpertBookingProps = {
  widgetState: WidgetState & { expertiseSourceData: Expert };
  dispatch: Dispatch<WidgetAction>;
};

export type StepProps = WizardState & BookingProps;
export type ExpertStepProps = WizardState & ExpertBookingProps;

export type ConsentProps = { consentType?: ConsentType };

/** The props of the last step. Mounting that step sends the booking. */
export type StatusProps = ExpertBookingProps & {
  /** Loads the expert again, and then leads to the step where the user can correct the problem. */
  retryAt: (step: ConnectFormSteps) => Promise<void>;
  /** When a scheduled conversation starts, in ISO format. */
  date: string;
  /** The card that the user has entered for this booking. */
  stripeToken?: string;
};
