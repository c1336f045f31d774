/**
 * Both transitions are empty objects and so set no animation.
 */
export const screenTransition = {};
export const modalTransition = {};
