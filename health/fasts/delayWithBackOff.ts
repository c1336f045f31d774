/** The wait before a retry, in milliseconds: it doubles from the second retry on, up to 16 times the base. */
export const delayWithBackOff = (attempt: number, base = 300) => base * 2 ** Math.min(4, Math.max(0, attempt - 1));
