/*
 * Example of the time selection with working buttons, starting at an hour and a half.
 */
import { useState } from 'react';
import { addToNearestInterval } from '../entries/pillarRules';
import {
  fiveMinuteDecrement,
  fiveMinuteIncrement,
  oneHourDecrement,
  oneHourIncrement,
  TimeSelection,
} from './TimeSelection';

function Example() {
  const [seconds, setSeconds] = useState(5400);
  // Returns a handler for one step. The lower bound matters for hours: one hour less than 30
  // minutes would be negative.
  const add = (step: number) => () => setSeconds(Math.max(0, addToNearestInterval(seconds, step)));
  return (
    <TimeSelection
      seconds={seconds}
      onHoursIncrement={add(oneHourIncrement)}
      onHoursDecrement={add(oneHourDecrement)}
      onMinutesIncrement={add(fiveMinuteIncrement)}
      onMinutesDecrement={add(fiveMinuteDecrement)}
    />
  );
}

export default { 'an hour and a half': <Example /> };
