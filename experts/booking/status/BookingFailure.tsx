import { ErrorStep } from '../../widget/dialog';
import type { StatusProps } from '../stepProps';
import type { BookingError } from './bookingError';

type Props = Pick<StatusProps, 'goToStep'> & { failure: BookingError & { detailError?: unknown } };

/** Retrying leads to the step that can mend the failure, never straight to a second booking. */
export const BookingFailure = ({ failure: { message, step, detailError }, goToStep }: Props) => (
  <ErrorStep errorMessage={message} detailError={detailError} onRetry={() => goToStep(step)} />
);
