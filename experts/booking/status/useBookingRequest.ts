import { useContext, useEffect, useRef, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { isOutcomeUnknown } from '@/core/errors';
import { useDialogControls } from '../../widget/dialog';
import { WidgetContext } from '../../widget/display';
import { dropDiscounts, resetCoupon } from '../../widget/state';
import type { BookingProps } from '../stepProps';

type Outcome<Result> = { kind: 'waiting' } | { kind: 'booked'; result: Result } | { kind: 'failed'; error: unknown };

type Options<Result> = {
  dispatch: BookingProps['dispatch'];
  /** The coupon that the booking uses. */
  coupon?: string;
  /** Resolves to null if the service hasn't booked anything. */
  send: () => Promise<Result | null>;
};

/**
 * Sends the booking when the step mounts, and keeps the dialog open until the response arrives. The ref keeps it to one
 * request: in development React runs effects twice, and the user would be charged twice. A booking that succeeds after
 * the step has unmounted still clears the coupon and notifies the host.
 */
export function useBookingRequest<Result>({ dispatch, coupon, send }: Options<Result>) {
  const { onPurchase } = useContext(WidgetContext);
  const [outcome, setOutcome] = useState<Outcome<Result>>({ kind: 'waiting' });
  const isSent = useRef(false);
  useDialogControls(outcome.kind === 'waiting');

  const book = useStableCallback(async () => {
    isSent.current = true;
    const outcome = await send().then(
      (result): Outcome<Result> =>
        result ? { kind: 'booked', result } : { kind: 'failed', error: new Error('The service has booked nothing') },
      (error: unknown): Outcome<Result> => ({ kind: 'failed', error }),
    );
    setOutcome(outcome);
    if (outcome.kind === 'failed' && !isOutcomeUnknown(outcome.error)) return;
    if (coupon) dispatch(outcome.kind === 'booked' ? resetCoupon() : dropDiscounts());
    onPurchase?.({ coupon });
  });

  useEffect(() => {
    if (!isSent.current) void book();
  }, [book]);

  return outcome;
}
