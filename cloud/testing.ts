import { request } from 'node:http';
import axios from 'axios';
import { clientId } from '@/core/config/identifiers';
import type { Mode, Rule } from './cloud';
import { isNamed, namesOf, type ReceivedRequest } from './requestLog';
import { type CloudOptions, serve } from './start';
import { findPerson } from './subjects/signIn';
import { startSession, type TokenSet } from './tokens';

/** Sends a request without following redirects, which isn't possible from a browser or jsdom. */
const ask = (url: string, form?: string) =>
  new Promise<{ location: string; body: string }>((resolve, reject) => {
    const headers = form === undefined ? {} : { 'Content-Type': 'application/x-www-form-urlencoded' };
    const sent = request(url, { method: form === undefined ? 'GET' : 'POST', headers }, async (response) => {
      let body = '';
      for await (const chunk of response) body += chunk;
      resolve({ location: response.headers.location ?? '', body });
    });
    sent.on('error', reject).end(form);
  });

/** A fresh server with a named set of data, for one test file. Works in Jest and in Playwright. */
export async function startCloud(options: Omit<CloudOptions, 'onRequest'> = {}) {
  let received: ReceivedRequest[] = [];
  // In Jest, jsdom's page has its own origin, which the server must allow.
  const pageOrigin = globalThis.location?.origin;
  const { cloud, username, password, close } = await serve({
    appOrigins: pageOrigin ? [pageOrigin] : [],
    ...options,
    onRequest: (request) => received.push(request),
  });
  const { control } = cloud;

  return {
    origin: cloud.origin,
    /** The demo user's user name, and the password of all seeded users. */
    username,
    password,
    /** The server's tables, for tests to read or change. */
    data: cloud.store,

    /** Starts a session directly, without a request. */
    signIn(name = username): TokenSet & { userId: string } {
      const person = findPerson(cloud, name);
      if (!person) throw new Error(`Nobody is called ${name}`);
      return { ...startSession(cloud, person, clientId), userId: person.id };
    },

    /** Submits an organisation's sign-in page as a user would, and returns the URL that it redirects to. */
    async signInOnPage(url: string, name = username): Promise<string> {
      const page = await ask(url);
      const action = /action="([^"]+)"/.exec(page.body)?.[1]?.replaceAll('&#38;', '&') ?? '';
      const form = new URLSearchParams({ username: name, password });
      return (await ask(new URL(action, cloud.origin).href, form.toString())).location;
    },

    /** The requests received since the start or the last `clear`, oldest first. */
    requests: (match?: string | RegExp) => received.filter((request) => isNamed(namesOf(request), match)),
    clear() {
      received = [];
    },

    /** Injects a failure or a delay. "normal" removes all rules. */
    mode(mode: Mode | 'normal', rule: Omit<Rule, 'mode'> = {}) {
      control.rules = mode === 'normal' ? [] : [{ mode, ...rule }, ...control.rules];
    },

    /** Delays the response to the next such request until the returned function is called. */
    hold(match: Rule['match'], mode: Mode = 'late') {
      let respond = () => {};
      const delay = new Promise<void>((resolve) => {
        respond = resolve;
      });
      control.rules = [{ mode, match, times: 1, delay }, ...control.rules];
      return respond;
    },

    /** Sets the lifetime of the access tokens issued from now on. */
    tokenLifetime(seconds: number) {
      control.tokenLifetime = seconds;
    },
    /** Expires all access tokens issued so far. They can still be refreshed. */
    expireTokens() {
      control.tokenEpoch += 1;
    },
    /** Invalidates every refresh token that is used from now on. Access tokens stay valid until they expire. */
    refuseRefresh(refuses = true) {
      control.refusesRefresh = refuses;
    },

    close,
  };
}

export type TestCloud = Awaited<ReturnType<typeof startCloud>>;

/** Runs an operation as a user. Resolves with the only root field's value, or with the error's message. */
export async function runGraphql(cloud: TestCloud, query: string, variables = {}, user?: string) {
  const headers = { Authorization: `Bearer ${cloud.signIn(user).accessToken}` };
  const { data } = await axios.post(`${cloud.origin}/v1/graphql`, { query, variables }, { headers });
  return data.errors?.[0].message ?? Object.values(data.data)[0];
}
