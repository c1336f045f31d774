/*
 * Carries out the bundle's requests with Node's HTTP client and reports each outcome through a
 * single callback, as a response or an error. The count of open requests on the device rises at
 * the start and falls in `finish`, which both outcomes go through.
 */
import { request } from 'node:http';
import type { Engine } from '../engine';
import type { Device } from './reactNative';

export type NativeRequest = { method: string; url: string; headers: [string, string][]; body?: string | Uint8Array };
export type NativeResponse = { url: string; status: number; headers: [string, string][]; body: Buffer };

/** Sends every request to the stand-in server, whatever origin is built into the bundle. */
export const createNetwork =
  ({ call }: Engine, device: Device, origin: string) =>
  ({ method, url, headers, body }: NativeRequest, done: (response: NativeResponse | Error) => void) => {
    device.openRequests++;
    const finish = (response: NativeResponse | Error) => {
      device.openRequests--;
      // `call` drops the result once the engine is closed, but the count has gone down by then.
      call(done, response);
    };
    const { pathname, search } = new URL(url);
    // Counts bytes, not characters: 'é' has a length of 2.
    const length = body === undefined ? {} : { 'Content-Length': Buffer.byteLength(body) };
    const sent = request(
      origin + pathname + search,
      { method, headers: { ...Object.fromEntries(headers), ...length } },
      async (response) => {
        const chunks: Buffer[] = [];
        for await (const chunk of response) chunks.push(chunk);
        // A header with several values becomes one string, joined by commas.
        const pairs = Object.entries(response.headers).map(([name, value]): [string, string] => [name, String(value)]);
        finish({ url, status: response.statusCode ?? 0, headers: pairs, body: Buffer.concat(chunks) });
      },
    );
    sent.on('error', finish);
    sent.end(body);
  };

export type Network = ReturnType<typeof createNetwork>;
