/*
 * Fake timers start at noon UTC, and the zone changes while the hook is mounted.
 */
import { act, renderHook } from '@testing-library/react';
import { travelTo } from '@/testing/travelTo';
import { useToday } from './useToday';

test('after a flight, the day changes at the midnight of the new time zone', () => {
  jest.useFakeTimers({ now: new Date('2026-06-15T12:00Z') });
  travelTo('UTC');
  const { result } = renderHook(useToday);
  act(() => travelTo('America/Los_Angeles'));
  // Midnight in UTC, then in Los Angeles.
  act(() => jest.advanceTimersByTime(13 * 3_600_000));
  // It is now 01:00 UTC on the 16th, but 18:00 on the 15th in Los Angeles.
  expect(result.current.getDate()).toBe(15);
  act(() => jest.advanceTimersByTime(7 * 3_600_000));
  expect(result.current.getDate()).toBe(16);
});
