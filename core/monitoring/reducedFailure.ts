export type ReducedFailure = { name: string; message: string; stack: string };

/**
 * Strips an error down to what is safe to log or report. An axios error contains the whole request, including the token
 * and, at sign-in, the password.
 */
export function reducedFailure(failure: unknown): ReducedFailure {
  if (typeof failure === 'string') return { name: '', message: failure, stack: '' };
  const text = (field: keyof ReducedFailure) => {
    const value: unknown = Object(failure)[field];
    return typeof value === 'string' ? value : '';
  };
  return { name: text('name'), message: text('message'), stack: text('stack') };
}
