const hoursForAllPoints = 7;
const allPoints = 2000;

/** The points of a day with this many hours of sleep in total. */
export const sleepPoints = (hours: number) => Math.min(Math.max(hours / hoursForAllPoints, 0), 1) * allPoints;
