// What a user can record for one day.

export const nutritionMaxServings = 25;
export const activityMaxSeconds = 8 * 60 * 60;
export const mindfulMaxSeconds = 8 * 60 * 60;
export const sleepMaxHours = 12;
