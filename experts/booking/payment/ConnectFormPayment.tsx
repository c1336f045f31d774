import type { WizardState } from '../../widget/dialog';
import type { ConsentProps, ExpertBookingProps } from '../stepProps';

type Props = ExpertBookingProps &
  ConsentProps & {
    wizardState: WizardState;
    isScheduledFlow: boolean;
    scheduledDate: string;
    handleError: (message: string) => void;
  };

export const ConnectFormPayment = (_props: Props) => null;
