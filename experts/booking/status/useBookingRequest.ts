import { useContext, useEffect, useRef, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { WidgetContext } from '../../widget/display';
import { resetCoupon } from '../../widget/state';
import type { BookingProps } from '../stepProps';

type Outcome<Result> = { kind: 'waiting' } | { kind: 'booked'; result: Result } | { kind: 'failed'; error: unknown };

type Options<Result> = {
  dispatch: BookingProps['dispatch'];
  coupon?: string;
  forGroupSession?: boolean;
  /** While this is false, the request isn't sent. */
  canSend?: boolean;
  /** Resolves to null if the service hasn't booked anything. */
  send: () => Promise<Result | null>;
};

/**
 * Sends the booking when the step mounts. The ref keeps it to one request: in development React runs effects twice, and
 * the user would be charged twice. A booking that succeeds after the user has left the step still clears the coupon and
 * notifies the host.
 */
export function useBookingRequest<Result>({
  dispatch,
  coupon,
  forGroupSession = false,
  canSend = true,
  send,
}: Options<Result>) {
  const { onPurchase } = useContext(WidgetContext);
  const [outcome, setOutcome] = useState<Outcome<Result>>({ kind: 'waiting' });
  const isSent = useRef(false);

  const book = useStableCallback(async () => {
    isSent.current = true;
    const outcome = await send().then(
      (result): Outcome<Result> =>
        result ? { kind: 'booked', result } : { kind: 'failed', error: new Error('The service has booked nothing') },
      (error: unknown): Outcome<Result> => ({ kind: 'failed', error }),
    );
    setOutcome(outcome);
    if (outcome.kind !== 'booked') return;
    dispatch(resetCoupon({ forGroupSession }));
    onPurchase?.({ coupon });
  });

  useEffect(() => {
    if (canSend && !isSent.current) void book();
  }, [canSend, book]);

  return outcome;
}
