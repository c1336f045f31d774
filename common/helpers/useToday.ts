import { isSameDay } from 'date-fns/isSameDay';
import { startOfTomorrow } from 'date-fns/startOfTomorrow';
import { useEffect, useState } from 'react';
import { onForeground } from '@/platform/appState';

/** The current date. Changes when another day has begun. */
export function useToday() {
  const [today, setToday] = useState(() => new Date());
  useEffect(() => {
    const check = () => setToday((shown) => (isSameDay(shown, new Date()) ? shown : new Date()));
    const timer = setTimeout(check, startOfTomorrow().getTime() - Date.now() + 1000);
    // Timers sleep while the app is in the background.
    const stopFollowing = onForeground(check);
    return () => {
      clearTimeout(timer);
      stopFollowing();
    };
  });
  return today;
}
