import { useContext, useEffect, useRef, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { WidgetContext } from '../../widget/display';
import { resetCoupon } from '../../widget/state';
import type { BookingProps } from '../stepProps';

type Outcome<Result> = { kind: 'waiting' } | { kind: 'booked'; result: Result } | { kind: 'failed'; error: unknown };

type Options<Result> = {
  dispatch: BookingProps['dispatch'];
  /** The coupon that the booking uses, if any. */
  coupon?: string;
  forGroupSession?: boolean;
  /** Sends nothing while false. */
  canSend?: boolean;
  /** Resolves with the booking, or with nothing if the service has made none. */
  send: () => Promise<Result | null>;
};

/**
 * Sends a booking once each time its step is shown. React repeats effects in development, and each repetition would
 * charge the user. What follows a success also happens if the user has left the step meanwhile.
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
