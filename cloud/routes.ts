import type { IncomingHttpHeaders } from 'node:http';
import type { Cloud } from './cloud';
import type { Person } from './rows';

/** Throw this to respond with an error status and the JSON body {code, message}. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    message = code,
  ) {
    super(message);
  }
}

export const badRequest = (message: string) => new Refusal(400, 'InvalidParameterException', message);

/** Any response other than JSON with status 200. */
export class Reply {
  constructor(
    readonly status: number,
    readonly body: string | Uint8Array = '',
    readonly headers: Record<string, string> = {},
  ) {}
}

export const page = (html: string) => new Reply(200, html, { 'Content-Type': 'text/html; charset=utf-8' });
export const redirect = (url: string) => new Reply(302, '', { Location: url });

export type Call = {
  cloud: Cloud;
  method: string;
  path: string;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** The decoded values of the route's `:name` path parameters. */
  params: Record<string, string>;
  bytes: Buffer;
  /** The fields of a JSON or form body. An array body is in `list` instead. */
  fields: Record<string, unknown>;
  list: unknown[];
};

export type SignedInCall = Call & {
  person: Person;
  /** The account in the request's header. Defaults to the consumer account. */
  accountId: string;
};

export type Route = { method: string; path: RegExp } & (
  | { signedIn: false; handle: (call: Call) => unknown }
  | { signedIn: true; handle: (call: SignedInCall) => unknown }
);

/** Parses a route such as "GET /v1/users/:id". */
const parse = (text: string) => {
  const [method = '', path = ''] = text.split(' ');
  return { method, path: new RegExp(`^${path.replaceAll('$', '\\$').replace(/:(\w+)/g, '(?<$1>[^/]+)')}/?$`) };
};

export const open = (text: string, handle: (call: Call) => unknown): Route => ({
  ...parse(text),
  signedIn: false,
  handle,
});

export const signedIn = (text: string, handle: (call: SignedInCall) => unknown): Route => ({
  ...parse(text),
  signedIn: true,
  handle,
});

/** Looks up a name from a request, or responds with 404. Plain indexing would also find "constructor". */
export function entryOf<Value>(table: Record<string, Value>, name = ''): Value {
  const entry = Object.hasOwn(table, name) ? table[name] : undefined;
  if (entry === undefined) throw new Refusal(404, 'NotFound');
  return entry;
}

/** Reads a required string field. */
export function text(fields: Record<string, unknown>, name: string): string {
  const value = fields[name];
  if (typeof value !== 'string' || !value) throw badRequest(`${name} is missing`);
  return value;
}
