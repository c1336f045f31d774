/*
 * Turns seconds into clock text and back; formatting drops fractions of a second.
 */
import { numberFormatters } from '@/core/format';

/** "5:31" or "1:02:03" */
export function formatSecondsToDurationTime(duration: number) {
  const hours = Math.trunc(duration / 3600);
  const minutes = Math.trunc((duration % 3600) / 60);
  const seconds = Math.trunc(duration % 60);
  const [first, ...rest] = hours > 0 ? [hours, minutes, seconds] : [minutes, seconds];
  return [numberFormatters.format(first), ...rest.map(numberFormatters.formatTimeNumber)].join(':');
}

/**
 * Each step multiplies the sum so far by 60: "5:31" gives 5 * 60 + 31 = 331.
 */
export const formatDurationTimeToSeconds = (text: string) =>
  text.split(':').reduce((seconds, part) => seconds * 60 + Number(part), 0);
