/**
 * An English invitation to talk, as plain text without translation.
 */
export const DEFAULT_FLYOUT_CONTEXT = 'Want to talk to an expert?';
