import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http';
import { unescape as decode } from 'node:querystring';
// Not the global `setTimeout`, which tests may have replaced with fake timers.
import { setTimeout } from 'node:timers/promises';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import type { Cloud, Mode, Rule } from './cloud';
import { compressed } from './compression';
import { proxyRequest } from './devServerProxy';
import { type AllowedSenders, allowedOrigins, checkSender, readBody, readUrl } from './readRequest';
import { isNamed, maskBody, maskHeaders, maskQuery, namesOf, type ReceivedRequest } from './requestLog';
import { type Call, Refusal, Reply, type Route } from './routes';
import type { Person } from './rows';
import { StorageError } from './store/disk';
import { routes } from './subjects';
import { inLanguageOf } from './texts';
import { holderOf } from './tokens';
import { serveWeb, type WebFiles } from './web';

const requestHeaders = [
  'Accept',
  'Accept-Language',
  'Authorization',
  'Connect-Widget-Version',
  'Content-Type',
  'Norvale-Account',
  'Norvale-Correlation-Id',
  'Norvale-Device-System-Time',
  'Norvale-TrackTile-Capabilities-Version',
  'Tovrik-Session',
].join(', ');

type ServerOptions = AllowedSenders & {
  /** The built web app. Requests for it wait until it has been built. */
  web: Promise<WebFiles>;
  /** Port of Metro, which then serves the app in place of `web`. */
  metroPort?: number;
  onRequest(request: ReceivedRequest): void;
};

export function makeRequestListener(cloud: Cloud, options: ServerOptions): RequestListener {
  return (request, response) => {
    void respond(cloud, options, request, response).catch((failure) => send(response, failureReply(failure)));
  };
}

async function respond(shared: Cloud, options: ServerOptions, request: IncomingMessage, response: ServerResponse) {
  response.setHeader('X-Content-Type-Options', 'nosniff');
  checkSender(request, options);
  response.setHeader('Content-Security-Policy', `frame-ancestors ${allowedOrigins(request, options).join(' ')}`);
  allowOrigin(request, response);
  const { origin, pathname: path, searchParams: query } = readUrl(request);
  const method = request.method ?? 'GET';
  // URLs in the response must use the request's host: on a phone, 127.0.0.1 is the phone itself.
  const cloud = { ...shared, origin };
  if (method === 'OPTIONS') return send(response, new Reply(204));

  const route = routes.find((candidate) => candidate.method === method && candidate.path.test(path));
  if (!route && !isService(path))
    return options.metroPort
      ? proxyRequest(options.metroPort, request, response)
      : send(response, serveWeb(await options.web, path));

  const { bytes, content } = await readBody(request);
  const call = readCall(cloud, request, content, { method, path, query, bytes, params: paramsOf(route, path) });
  const operations = (call.list.length ? call.list : [call.fields]).flatMap(operationName);
  const person = holderOf(cloud, /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1] ?? '');
  const noted: ReceivedRequest = {
    method,
    path,
    url: path + maskQuery(query),
    headers: maskHeaders(request.headers),
    userId: person?.id,
    operations,
    body: maskBody(call.list.length ? call.list : call.fields, operations.length > 0),
  };
  options.onRequest(noted);

  const rule = takeRule(cloud.control.rules, namesOf(noted));
  const { mode, delay = mode === 'slow' || mode === 'late' ? 1500 : undefined } = rule ?? {};
  const storesFirst = mode === 'late' || mode === 'lost' || mode === '504';
  if (!storesFirst) await wait(delay);
  if (mode === 'offline') return response.destroy();
  const reply = inLanguageOf(request.headers['accept-language'], () => handle(route, call, mode, person));
  // Save before responding, so that a successful response means that the write is on disk.
  cloud.store.save();
  if (storesFirst) await wait(delay);
  if (mode === 'lost') return breakOff(response);
  const sent = mode === '504' ? json(504, { code: 'GatewayTimeout', message: 'The request timed out' }) : reply;
  noted.status = sent.status;
  send(response, sent);
}

function handle(route: Route | undefined, call: Call, mode: Mode | undefined, person: Person | undefined) {
  try {
    if (mode === '401') throw new Refusal(401, 'Unauthorized');
    if (mode === '500') throw new Refusal(500, 'InternalError', 'Something went wrong');
    if (!route) throw new Refusal(404, 'NotFound', `There is no ${call.method} ${call.path}`);
    const result = route.signedIn ? handleSignedIn(route, call, person) : route.handle(call);
    return result instanceof Reply ? result : json(200, result ?? {});
  } catch (failure) {
    // Such as an upload that the disk has no space for: what the request had changed before is not kept either.
    if (!(failure instanceof Refusal)) call.cloud.store.undo();
    return failureReply(failure);
  }
}

function failureReply(failure: unknown): Reply {
  if (failure instanceof Refusal) return json(failure.status, { code: failure.code, message: failure.message });
  const advice = failure instanceof StorageError ? failure.message : undefined;
  console.error(advice ?? failure);
  return json(500, { code: 'InternalError', message: advice ?? 'Something went wrong' });
}

function handleSignedIn(route: Route & { signedIn: true }, call: Call, person: Person | undefined) {
  if (!person) throw new Refusal(401, 'Unauthorized');
  const accountId = String(call.headers['norvale-account'] || CONSUMER_ACCOUNT_ID);
  const mayUse =
    accountId === CONSUMER_ACCOUNT_ID ||
    call.cloud.store.memberships.where({ userId: person.id, accountId }).length > 0;
  if (!mayUse) throw new Refusal(403, 'Forbidden', `No access to the account ${accountId}`);
  return route.handle({ ...call, person, accountId });
}

const paramsOf = (route: Route | undefined, path: string) =>
  Object.fromEntries(Object.entries(route?.path.exec(path)?.groups ?? {}).map(([name, part]) => [name, decode(part)]));

// Metro names the code of a lazy screen by its file, as in /auth/screens/ChatbotScreen.bundle.
const isService = (path: string) =>
  !/\.(bundle|map)$/.test(path) && /^\/(v1|auth|signup|hosted|idp|api|cdn|ovra|zq|qd)\//.test(path);

function allowOrigin(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  response.setHeader('Vary', 'Origin');
  if (!origin) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  if (request.method !== 'OPTIONS') return;
  response.setHeader('Access-Control-Allow-Headers', requestHeaders);
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
  response.setHeader('Access-Control-Max-Age', '600');
}

function readCall(
  cloud: Cloud,
  request: IncomingMessage,
  content: unknown,
  parts: Omit<Call, 'cloud' | 'headers' | 'fields' | 'list'>,
): Call {
  return {
    cloud,
    headers: request.headers,
    ...parts,
    fields: content && typeof content === 'object' && !Array.isArray(content) ? { ...content } : {},
    list: Array.isArray(content) ? content : [],
  };
}

function operationName(operation: unknown): string[] {
  if (!operation || typeof operation !== 'object' || !('query' in operation)) return [];
  if (typeof operation.query !== 'string') return [];
  if ('operationName' in operation && typeof operation.operationName === 'string') return [operation.operationName];
  return [/(?:query|mutation)\s+(\w+)/.exec(operation.query)?.[1] ?? 'unnamed'];
}

/** The first matching rule wins. */
function takeRule(rules: Rule[], names: string[]): Rule | undefined {
  const rule = rules.find(({ times, match }) => times !== 0 && isNamed(names, match));
  if (rule?.times) rule.times -= 1;
  return rule;
}

// The timer is unref'd, so that a pending delay doesn't keep the process alive after the server has closed.
const wait = (delay: number | Promise<unknown> | undefined) =>
  typeof delay === 'number' ? setTimeout(delay, undefined, { ref: false }) : delay;

/**
 * Sends a malformed response, which every client treats as a lost connection. Just closing the socket wouldn't work:
 * Chromium then retries the request itself, and jsdom never finishes a request whose body is cut off.
 */
function breakOff(response: ServerResponse) {
  response.socket?.end('HTTP/1.1 200 OK\r\nContent-Length: 1\r\nContent-Length: 2\r\n\r\n');
}

const json = (status: number, value: unknown) =>
  new Reply(status, JSON.stringify(value), { 'Content-Type': 'application/json; charset=utf-8' });

/** A response may be about the signed-in user, so the browser must not keep it unless it says otherwise. */
function send(response: ServerResponse, reply: Reply) {
  const { status, body, headers } = compressed(reply, response.req.headers['accept-encoding']);
  response.appendHeader('Vary', 'Accept-Encoding');
  response.writeHead(status, { 'Cache-Control': 'no-store', ...headers }).end(body);
}
