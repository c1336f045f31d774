const hour = 60 * 60;

export const initialZoneStartHour = 0;
export const ketosisZoneStartHour = 12;
export const heavyKetosisZoneStartHour = 18;
export const autophagyStartHour = 24;
export const peakGHStartHour = 48;
export const minimumInsulinStartHour = 54;
export const immuneRegenerationStartHour = 72;

export const initialZoneStartSeconds = initialZoneStartHour * hour;
export const ketosisZoneStartSeconds = ketosisZoneStartHour * hour;
export const heavyKetosisZoneStartSeconds = heavyKetosisZoneStartHour * hour;
export const autophagyStartSeconds = autophagyStartHour * hour;
export const peakGHStartSeconds = peakGHStartHour * hour;
export const minimumInsulinStartSeconds = minimumInsulinStartHour * hour;
export const immuneRegenerationStartSeconds = immuneRegenerationStartHour * hour;

/** Seconds. */
export const defaultFastingGoalDuration = 16 * hour;

// The ring that shows a fast's progress, with angles in degrees, clockwise from the top.
export const fastArcStartAngle = 40;
export const fastArcEndAngle = 320;
export const minimumFastAngle = 47;
/** The ring's thickness as a fraction of its size. */
export const barSizePercentage = 0.06;
