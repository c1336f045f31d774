import { useEffect, useReducer } from 'react';
import { useIntl } from './IntlProvider';

const units = [
  { unit: 'second', length: 1, below: 60 },
  { unit: 'minute', length: 60, below: 60 },
  { unit: 'hour', length: 3600, below: 24 },
  { unit: 'day', length: 86_400, below: 7 },
  { unit: 'week', length: 604_800, below: 5 },
  { unit: 'month', length: 2_592_000, below: 12 },
] as const;
const years = { unit: 'year', length: 31_536_000 } as const;

/** The unit is chosen after rounding, so that the result is never "60 minutes ago". */
function inUnits(seconds: number) {
  const countOf = (length: number) => Math.round(Math.abs(seconds) / length);
  const { unit, length } = units.find(({ length, below }) => countOf(length) < below) ?? years;
  return { unit, count: Math.sign(seconds) * countOf(length) };
}

type Props = { date: Date | string | number | null; style?: Intl.RelativeTimeFormatStyle };

/** Renders when something happened, such as "yesterday", and updates itself while mounted. Can be nested in a `Text`. */
export function RelativeTime({ date, style }: Props) {
  const { formatRelativeTime } = useIntl();
  const [, renderAgain] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    const timer = setInterval(renderAgain, 60_000);
    return () => clearInterval(timer);
  }, []);

  // A phone's clock can be up to two seconds slow, and what was just posted isn't in the future.
  const seconds = Math.min(0, (new Date(date ?? Number.NaN).getTime() - Date.now()) / 1000);
  const { unit, count } = inUnits(seconds);
  return Number.isNaN(count) ? null : formatRelativeTime(count, unit, { numeric: 'auto', style });
}
