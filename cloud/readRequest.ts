import type { IncomingMessage } from 'node:http';
import { badRequest, Refusal } from './routes';

/** Browsers treat these two as different origins. */
export const loopbackHosts = ['127.0.0.1', 'localhost'];

const maxUploadBytes = 200_000_000;
/** Lower, because parsing blocks every other request. */
const maxParsedBytes = 2_000_000;
const maxDepth = 64;

export type AllowedSenders = {
  /** The origins that may send requests, in addition to the server's own. */
  appOrigins: string[];
  /** The allowed host names, in addition to the loopback ones. */
  hosts: string[];
};

/** The origins whose pages may send requests, and show this server's pages in frames. */
export function allowedOrigins({ headers, socket }: IncomingMessage, { appOrigins }: AllowedSenders) {
  const own = loopbackHosts.map((host) => `http://${host}:${socket.localPort}`);
  return [...new Set([`http://${headers.host}`, ...own, ...appOrigins])];
}

/** Every request and WebSocket must pass this. */
export function checkSender(request: IncomingMessage, senders: AllowedSenders) {
  const { host = '', origin, 'sec-fetch-mode': mode } = request.headers;
  checkHost(host, [...loopbackHosts, ...senders.hosts]);
  // Any page may load scripts and images. For a page without an origin, browsers send `Origin: null` with them.
  if (request.method === 'GET' && mode === 'no-cors') return;
  // CORS headers alone are not enough: a browser submits a cross-origin form without a preflight.
  if (origin && !allowedOrigins(request, senders).includes(origin))
    throw new Refusal(403, 'Forbidden', `The origin ${origin} is not allowed`);
}

/** Against DNS rebinding, by which a page of any site could reach this server. */
function checkHost(host: string, hosts: string[]) {
  const hostname = host.replace(/:\d*$/, '').toLowerCase();
  if (!hosts.includes(hostname)) {
    throw new Refusal(403, 'Forbidden', `The host ${hostname} is not allowed. CLOUD_HOSTS names further hosts.`);
  }
}

export function readUrl({ url = '/', headers: { host = '' } }: IncomingMessage): URL {
  try {
    const parsed = new URL(`http://${host}${url}`);
    if (/^\/(?!\/)/.test(url) && !decodeURIComponent(parsed.pathname).includes('\0')) return parsed;
  } catch {
    // An invalid port or escape sequence is rejected below.
  }
  throw badRequest('The URL is malformed');
}

/** Reads the raw body, and parses it if it is JSON or a form. */
export async function readBody(request: IncomingMessage): Promise<{ bytes: Buffer; content: unknown }> {
  const type = request.headers['content-type'] ?? '';
  const parse = type.includes('x-www-form-urlencoded') ? parseForm : type.includes('json') ? parseJson : undefined;
  const bytes = await readBytes(request, parse ? maxParsedBytes : maxUploadBytes);
  return { bytes, content: bytes.length ? parse?.(bytes.toString()) : undefined };
}

/** Past the limit, the rest is read and discarded, because closing the socket would lose the error response. */
const readBytes = (request: IncomingMessage, limit: number) =>
  new Promise<Buffer>((resolve, reject) => {
    const refuse = () => reject(new Refusal(413, 'PayloadTooLarge', `The body is larger than ${limit} bytes`));
    if (Number(request.headers['content-length']) > limit) return refuse();
    const chunks: Buffer[] = [];
    let size = 0;
    request
      .on('data', (chunk: Buffer) => {
        size += chunk.length;
        if (size > limit) refuse();
        else chunks.push(chunk);
      })
      .on('end', () => resolve(Buffer.concat(chunks)))
      .on('error', () => reject(badRequest('The body was cut short')));
  });

const parseForm = (text: string) => Object.fromEntries(new URLSearchParams(text));

function parseJson(text: string): unknown {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw badRequest('The body is not valid JSON');
  }
  if (isDeeperThan(maxDepth, value)) throw badRequest('The body is nested too deeply');
  return value;
}

const isDeeperThan = (depth: number, value: unknown): boolean =>
  typeof value === 'object' &&
  value !== null &&
  (depth === 0 || Object.values(value).some((item) => isDeeperThan(depth - 1, item)));
