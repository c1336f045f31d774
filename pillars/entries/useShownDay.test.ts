/** @jest-environment-options {"timeZone": "Africa/Cairo"} */

import { act, renderHook } from '@testing-library/react';
import { addDays } from 'date-fns/addDays';
import { useShownDay } from './useShownDay';

// In Cairo the clock jumps from midnight to 1 a.m. on 24 April 2026. addDays keeps that hour, so
// showDay gets 1 a.m. on 25 April and has to go back to midnight.
test('the day after one without midnight is shown from midnight, as the graph marks it', () => {
  const withoutMidnight = new Date(2026, 3, 24);
  expect(withoutMidnight.getHours()).toBe(1);
  const { result } = renderHook(() => useShownDay(withoutMidnight));
  act(() => result.current.showDay(addDays(result.current.day, 1)));
  expect(result.current.day).toEqual(new Date(2026, 3, 25));
});
