import { request } from 'node:http';
import { clientId } from '@/core/config/identifiers';
import type { Mode, Rule } from './cloud';
import { isNamed, namesOf, type ReceivedRequest } from './requestLog';
import { type CloudOptions, serve } from './start';
import { findPerson } from './subjects/signIn';
import { startSession, type TokenSet } from './tokens';

/** A request that follows no redirect, which neither a page's scripts nor Jest's page can do. */
const ask = (address: string, form?: string) =>
  new Promise<{ location: string; body: string }>((resolve, reject) => {
    const headers = form === undefined ? {} : { 'Content-Type': 'application/x-www-form-urlencoded' };
    const sent = request(address, { method: form === undefined ? 'GET' : 'POST', headers }, async (answer) => {
      let body = '';
      for await (const chunk of answer) body += chunk;
      resolve({ location: answer.headers.location ?? '', body });
    });
    sent.on('error', reject).end(form);
  });

/** A fresh server with a named set of data, for one test file. Works in Jest and in Node's test runner. */
export async function startCloud(options: Omit<CloudOptions, 'onRequest'> = {}) {
  let received: ReceivedRequest[] = [];
  // In Jest, the page that the toolkit draws has an origin of its own.
  const pageOrigin = globalThis.location?.origin;
  const { cloud, username, password, close } = await serve({
    appOrigins: pageOrigin ? [pageOrigin] : [],
    ...options,
    onRequest: (request) => received.push(request),
  });
  const { control } = cloud;

  return {
    address: cloud.address,
    /** Sign-in name of the demo person, and the password of everybody. */
    username,
    password,
    /** The tables behind the answers, to read or to change. */
    data: cloud.store,

    /** A session without a request. */
    signIn(name = username): TokenSet & { userId: string } {
      const person = findPerson(cloud, name);
      if (!person) throw new Error(`Nobody is called ${name}`);
      return { ...startSession(cloud, person, clientId), userId: person.id };
    },

    /**
     * Does what somebody does on an organisation's sign-in page, and gives the address to which the page then leads.
     */
    async signInOnPage(address: string, name = username): Promise<string> {
      const page = await ask(address);
      const action = /action="([^"]+)"/.exec(page.body)?.[1]?.replaceAll('&#38;', '&') ?? '';
      const form = new URLSearchParams({ username: name, password });
      return (await ask(new URL(action, cloud.address).href, form.toString())).location;
    },

    /** What has come in since the start or the last `clear`, oldest first. */
    requests: (match?: string | RegExp) => received.filter((request) => isNamed(namesOf(request), match)),
    clear() {
      received = [];
    },

    /** Makes the server behave badly; "normal" ends all of it. */
    mode(mode: Mode | 'normal', rule: Omit<Rule, 'mode'> = {}) {
      control.rules = mode === 'normal' ? [] : [{ mode, ...rule }, ...control.rules];
    },

    /** Seconds for which the access tokens given from now on are good. */
    tokenLifetime(seconds: number) {
      control.tokenLifetime = seconds;
    },
    /** All access tokens given so far run out now; they can be refreshed. */
    expireTokens() {
      control.tokenEpoch += 1;
    },
    /** Ends every refresh token that is used from now on. Access tokens stay valid until they expire. */
    refuseRefresh(refuses = true) {
      control.refusesRefresh = refuses;
    },

    close,
  };
}

export type TestCloud = Awaited<ReturnType<typeof startCloud>>;
