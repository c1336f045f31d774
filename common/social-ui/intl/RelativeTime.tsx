import { useEffect, useState } from 'react';
import { useIntl } from './IntlProvider';

const units = [
  ['year', 31_536_000],
  ['month', 2_592_000],
  ['week', 604_800],
  ['day', 86_400],
  ['hour', 3600],
  ['minute', 60],
  ['second', 1],
] as const;

type Props = { date: Date | string | number; style?: Intl.RelativeTimeFormatStyle };

/** "yesterday", "in 5 minutes": keeps itself right while it is shown. A text, to stand inside one. */
export function RelativeTime({ date, style }: Props) {
  const { formatRelativeTime } = useIntl();
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 60_000);
    return () => clearInterval(timer);
  }, []);

  const seconds = Math.round((new Date(date).getTime() - now) / 1000);
  if (Number.isNaN(seconds)) return null;
  const [unit, length] = units.find(([, length]) => Math.abs(seconds) >= length) ?? ['second', 1];
  return formatRelativeTime(Math.round(seconds / length), unit, { numeric: 'auto', style });
}
