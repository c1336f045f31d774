/**
 * Splits a playback time for display, and moves it by 15 seconds by default without passing the
 * given bound.
 */
const skip = 15;

/** Minutes can exceed 59: there are no hours. */
export const getTimeFromSeconds = (seconds: number) => ({
  minutes: Math.floor(seconds / 60),
  seconds: Math.floor(seconds % 60),
});

export const backwardTime = (time: number, lowerBound: number, step = skip) => Math.max(time - step, lowerBound);

export const forwardTime = (time: number, upperBound: number, step = skip) => Math.min(time + step, upperBound);
