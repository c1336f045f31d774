import type { IncomingHttpHeaders } from 'node:http';

/** A logged request, for tests to inspect. Secrets are masked before it is logged. */
export type ReceivedRequest = {
  method: string;
  path: string;
  /** Path and query. */
  url: string;
  headers: Record<string, string>;
  /** The id of the token's user. Undefined if the token was rejected. */
  userId?: string;
  /** Names of the GraphQL operations. */
  operations: string[];
  body: unknown;
  /** The response status. Undefined until a response is sent. */
  status?: number;
};

const mask = '[hidden]';
const secrets = /password|token|secret|verifier|authorization|cookie/i;
// These are secrets at sign-in, but ordinary field names in a health record.
const signInSecrets = /^(code|evc|session|invitationID)$/;

const isSecret = (name: string, inRecord: boolean) => secrets.test(name) || (!inRecord && signInSecrets.test(name));

export function maskBody(value: unknown, inRecord: boolean, name = ''): unknown {
  if (Array.isArray(value)) return value.map((item) => maskBody(item, inRecord, name));
  if (value && typeof value === 'object') {
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, maskBody(item, inRecord, key)]));
  }
  return typeof value === 'string' && isSecret(name, inRecord) ? mask : value;
}

export function maskQuery(query: URLSearchParams): string {
  const shown = [...query].map(([name, value]) => [name, isSecret(name, false) ? mask : value]);
  return shown.length ? `?${new URLSearchParams(shown)}` : '';
}

export const maskHeaders = (headers: IncomingHttpHeaders): Record<string, string> =>
  Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [
      name,
      // Keep the scheme, so that tests can see that a token was sent.
      isSecret(name, true) ? String(value).replace(/(^\w+ )?.*/, `$1${mask}`) : String(value),
    ]),
  );

/** The names that tests match requests by: "GET /v1/accounts" and the GraphQL operation names. */
export const namesOf = ({ method, path, operations }: ReceivedRequest) => [`${method} ${path}`, ...operations];

export const isNamed = (names: string[], match: string | RegExp | undefined) =>
  match === undefined || names.some((name) => (typeof match === 'string' ? name.includes(match) : match.test(name)));
