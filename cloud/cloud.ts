import type { Store } from './store/store';

/** The context that every request handler receives. */
export type Cloud = {
  store: Store;
  /** The origin of the server, and of the web app that it serves. */
  origin: string;
  clientSecret?: string;
  control: Control;
};

/** Switches that let tests inject failures. */
type Control = {
  /** The lifetime of an access token, in seconds. */
  tokenLifetime: number;
  /** Tokens of an earlier epoch count as expired. */
  tokenEpoch: number;
  refusesRefresh: boolean;
  rules: Rule[];
};

/**
 * "slow" waits before the request is processed; "offline", "401" and "500" store nothing.
 * "late", "lost" and "504" process it first, and then delay, drop or replace the response.
 */
export type Mode = 'slow' | 'offline' | '401' | '500' | 'late' | 'lost' | '504';
export type Rule = {
  mode: Mode;
  /** Matches part of "GET /v1/accounts" or of a GraphQL operation's name. */
  match?: string | RegExp;
  /** How many requests the rule applies to. Unlimited by default. */
  times?: number;
  /** In milliseconds, or until a promise resolves. "slow" and "late" have a default; a failure may be delayed too. */
  delay?: number | Promise<unknown>;
};
