import type { IncomingHttpHeaders } from 'node:http';

/** What tests can read of a request. Secrets are masked before it is noted. */
export type ReceivedRequest = {
  method: string;
  path: string;
  /** Path and query. */
  address: string;
  headers: Record<string, string>;
  /** Id of the person whose token came with the request; absent when it was refused. */
  userId?: string;
  /** Names of the GraphQL operations. */
  operations: string[];
  body: unknown;
  /** Status of the answer; absent while there is none. */
  status?: number;
};

const mask = '[hidden]';
const secrets = /password|token|secret|verifier|authorization|cookie/i;
// In a health record these are ordinary words.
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
      // The scheme stays: it tells that a token came along.
      isSecret(name, true) ? String(value).replace(/(^\w+ )?.*/, `$1${mask}`) : String(value),
    ]),
  );

/** By these a test picks requests: "GET /v1/accounts" and the operations. */
export const namesOf = ({ method, path, operations }: ReceivedRequest) => [`${method} ${path}`, ...operations];

export const isNamed = (names: string[], match: string | RegExp | undefined) =>
  match === undefined || names.some((name) => (typeof match === 'string' ? name.includes(match) : match.test(name)));
