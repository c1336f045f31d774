/**
 * `isProfileValid` compares this limit with the length of the trimmed bio.
 */
export const BIO_MAX_LENGTH = 1000;
