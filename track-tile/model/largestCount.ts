/** The largest amount that a tracker takes, whatever it counts. The server refuses more. */
export const largestCount = 1_000_000;
