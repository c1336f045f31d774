export type ReducedFailure = { name: string; message: string; stack: string };

/**
 * The only form in which a failure goes to a log or a report: a failed request carries itself whole, with the
 * token, and at sign-in with the password.
 */
export function reducedFailure(failure: unknown): ReducedFailure {
  if (typeof failure === 'string') return { name: '', message: failure, stack: '' };
  const text = (field: keyof ReducedFailure) => {
    const value: unknown = Object(failure)[field];
    return typeof value === 'string' ? value : '';
  };
  return { name: text('name'), message: text('message'), stack: text('stack') };
}
