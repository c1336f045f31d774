/** The wording with which the user agrees to a booking. */
export const ConsentType = {
  /** Pressing the button agrees. */
  default: 'default',
  /** The user ticks a box, and agrees to hand their data to the business that they have chosen. */
  oem: 'oem',
} as const;
export type ConsentType = (typeof ConsentType)[keyof typeof ConsentType];
