const skip = 15;

/** Minutes aren't folded into hours. */
export const getTimeFromSeconds = (seconds: number) => ({
  minutes: Math.floor(seconds / 60),
  seconds: Math.floor(seconds % 60),
});

export const backwardTime = (time: number, lowerBound: number, step = skip) => Math.max(time - step, lowerBound);

export const forwardTime = (time: number, upperBound: number, step = skip) => Math.min(time + step, upperBound);
