/**
 * Upper limits for the lengths of a name and a description.
 */
export const NAME_MAX_LENGTH = 25;
export const DESCRIPTION_MAX_LENGTH = 500;
