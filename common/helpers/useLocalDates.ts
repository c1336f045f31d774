import { useEffect, useEffectEvent, useState } from 'react';
import { onTimeZoneChange } from '@/platform/device/locale';

/**
 * State for local dates, such as the day that a screen shows. It is created again when the phone's time zone changes,
 * because days then start at other times.
 */
export function useLocalDates<Dates>(initial: () => Dates) {
  const [dates, setDates] = useState(initial);
  const createAgain = useEffectEvent(() => setDates(initial));
  useEffect(() => onTimeZoneChange(() => createAgain()), []);
  return [dates, setDates] as const;
}
