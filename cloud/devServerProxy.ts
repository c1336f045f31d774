import { request as httpRequest, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { type AllowedSenders, checkSender } from './readRequest';

// In development Metro serves the app through the stand-in, so that app, API and web pages have one origin, as they
// have in a release. Only then can the app hand a web page its session.

const host = 'localhost';

/** Metro gives out source files, so it stays private when the stand-in is open to the network. */
const isLocal = ({ socket }: IncomingMessage) => socket.remoteAddress === '127.0.0.1';

export function proxyRequest(port: number, request: IncomingMessage, response: ServerResponse) {
  if (!isLocal(request)) return void response.writeHead(403).end('The development server is for this machine only.');
  const { method, url: path, headers } = request;
  const forwarded = httpRequest({ host, port, method, path, headers }, (received) => {
    received.on('error', () => response.destroy());
    received.pipe(response.writeHead(received.statusCode ?? 502, received.headers));
  });
  forwarded.on('error', () => {
    if (response.headersSent) response.destroy();
    else
      response.writeHead(503, { 'Content-Type': 'text/plain; charset=utf-8', Refresh: '1' }).end('Waiting for Metro…');
  });
  request.pipe(forwarded);
}

/** The WebSockets of live reload. */
export function proxyUpgrade(port: number, senders: AllowedSenders, request: IncomingMessage, socket: Duplex) {
  try {
    checkSender(request, senders);
  } catch {
    return void socket.end('HTTP/1.1 403 Forbidden\r\n\r\n');
  }
  if (!isLocal(request)) return void socket.destroy();
  const metro = connect(port, host);
  const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${value}\r\n`);
  metro.write(`GET ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
  metro.on('error', () => socket.destroy());
  socket.on('error', () => metro.destroy());
  socket.pipe(metro).pipe(socket);
}
