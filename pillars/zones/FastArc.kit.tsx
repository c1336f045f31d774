/*
 * Shows the ring at four stages of a fast, with starts counted back from the current time so that
 * the pictures don't change from day to day.
 */
import Svg from 'react-native-svg';
import { BackgroundFastArc, FastArc } from './FastArc';
import { fastArcCompleteAngle } from './fastingZones';

const size = 160;
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

/**
 * No goal is passed, so the default one applies. With `noFast` the progress has a single colour
 * and the percentage is ignored.
 */
const ring = (noFast: boolean, hours: number, fastArcKetoPercent: number) => (
  <Svg width={size} height={size} aria-hidden>
    <BackgroundFastArc size={size} noFast={noFast} />
    <FastArc
      size={size}
      noFast={noFast}
      fastArcCompleteAngle={fastArcCompleteAngle({ start: hoursAgo(hours) })}
      fastArcKetoPercent={fastArcKetoPercent}
    />
  </Svg>
);

/**
 * After 14 of 16 hours the ring ends at 40 + 0.875 × 280 = 285 degrees, and 85 percent of that
 * progress puts the change of colour at 248.25.
 */
export default {
  'no fast': ring(true, 9, 100),
  'just started': ring(false, 0, 100),
  'in ketosis': ring(false, 14, 85),
  'goal reached': ring(false, 20, 60),
};
