/*
 * Saves amounts added with one tap, through a throttle that spans the component's life. Each call
 * carries its own day and onError, and a failed save goes to that onError instead of rejecting.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { useEffect, useRef, useState } from 'react';
import { throttle } from '@/common/helpers';
import { onLastMoment } from '@/core/async';
import type { Coding } from '../model/types';
import { convertToStoreUnit } from '../model/units';
import { type DayOfTracker, dayEditorOf } from '../sync/dayEditor';

type OnError = ((error: unknown) => void) | undefined;

async function add(dayOfTracker: DayOfTracker, kind: Coding, amount: number, onError: OnError) {
  const { tracker, day } = dayOfTracker;
  try {
    const value = convertToStoreUnit(amount, tracker);
    await dayEditorOf(dayOfTracker).addValue({ value, kind, createDate: startOfDay(day) });
  } catch (failure) {
    onError?.(failure);
  }
}

/** Records a new value of a kind on the displayed day. The amount is in the preferred unit. */
export function useQuickAdd(dayOfTracker: DayOfTracker, onError: OnError) {
  const last = useRef<Promise<void>>(undefined);
  // Made once in state: a new throttle on each render would forget the waiting call.
  const [throttled] = useState(() =>
    throttle((...value: Parameters<typeof add>) => {
      last.current = add(...value);
    }, 800),
  );
  // Flush first, because it may start a waiting save and so replace the promise in last that is
  // returned here.
  useEffect(
    () =>
      onLastMoment(() => {
        throttled.flush();
        return last.current;
      }),
    [throttled],
  );
  // The flush is the cleanup, so a waiting amount is still saved on unmount.
  useEffect(() => throttled.flush, [throttled]);
  return (kind: Coding, amount: number) => throttled(dayOfTracker, kind, amount, onError);
}
