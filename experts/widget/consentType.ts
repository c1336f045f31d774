/** The wording with which the user agrees to a booking. */
export const ConsentType = {
  /** The user agrees by pressing the button. */
  default: 'default',
  /** The user must tick a box that allows sharing their data with the business that they have chosen. */
  oem: 'oem',
} as const;
export type ConsentType = (typeof ConsentType)[keyof typeof ConsentType];
