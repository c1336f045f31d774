import { ErrorStep } from '../../widget/dialog';
import type { StatusProps } from '../stepProps';
import type { BookingError } from './bookingError';

type Props = Pick<StatusProps, 'goToStep'> & { failure: BookingError & { detailError?: unknown } };

/** "Try again" opens the step where the user can correct the problem. It never repeats the booking itself. */
export const BookingFailure = ({ failure: { message, step, detailError }, goToStep }: Props) => (
  <ErrorStep errorMessage={message} detailError={detailError} onRetry={() => goToStep(step)} />
);
