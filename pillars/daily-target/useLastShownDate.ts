import { isSameDay } from 'date-fns/isSameDay';
import { isSameMonth } from 'date-fns/isSameMonth';
import { isSameWeek } from 'date-fns/isSameWeek';
import { isSameYear } from 'date-fns/isSameYear';
import { parseISO } from 'date-fns/parseISO';
import { useEffect, useState } from 'react';
import { useLatestRequest, useStableCallback, useToday } from '@/common/helpers';
import { getDayISOString } from '@/core/format';
import { errorClient } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { getAuthUserId } from '@/core/store';
import { storage } from '@/platform/device/storage';

const isSame = {
  day: isSameDay,
  // Starts on Sunday, unlike the pillars' week.
  week: (date: Date, other: Date) => isSameWeek(date, other, { weekStartsOn: 0 }),
  month: isSameMonth,
  year: isSameYear,
};

export const formatKey = (key: string) => `${getAuthUserId()}-dateLastShownKey-${key}`;

/** `date` is the stored date on which it was last shown. */
export const wasShown = (date: string | null | undefined, period: keyof typeof isSame, today: Date) =>
  Boolean(date) && isSame[period](parseISO(date ?? ''), today);

/** Whether something has been shown to this user in the current period. `signalEventHappened` records that it has. */
export function useLastShownDate(key: string, period: keyof typeof isSame = 'day') {
  const storageKey = formatKey(key);
  const today = useToday();
  const [record, setRecord] = useState<{ storageKey: string; date: string | null }>();
  const known = record?.storageKey === storageKey ? record : undefined;

  const startRequest = useLatestRequest();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new day reads the record again
  useEffect(() => {
    const isLatest = startRequest();
    storage
      .getItem(storageKey)
      .then((date) => isLatest() && setRecord({ storageKey, date }))
      .catch(errorClient.notify);
  }, [storageKey, today, startRequest]);

  const signalEventHappened = useStableCallback(() => {
    // Ignore a read that is still running, because it would bring back the old date.
    startRequest();
    const date = getDayISOString();
    setRecord({ storageKey, date });
    return setItemAsyncStorage(storageKey, date);
  });

  return {
    hasRunToday: wasShown(known?.date, period, today),
    loadingLastRunDate: !known,
    signalEventHappened,
  };
}
