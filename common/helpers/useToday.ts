import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { useEffect } from 'react';
import { onForeground } from '@/platform/device/appState';
import { useLocalDates } from './useLocalDates';

/** The current date. The component re-renders when the day changes. */
export function useToday() {
  const [today, setToday] = useLocalDates(() => new Date());
  useEffect(() => {
    const check = () => setToday((shown) => (isSameDay(shown, new Date()) ? shown : new Date()));
    const tomorrow = startOfDay(addDays(today, 1));
    const timer = setTimeout(check, tomorrow.getTime() - Date.now() + 1000);
    // Timers don't fire while the app is in the background.
    const stopFollowing = onForeground(check);
    return () => {
      clearTimeout(timer);
      stopFollowing();
    };
  }, [today, setToday]);
  return today;
}
