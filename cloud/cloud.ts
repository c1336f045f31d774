import type { Store } from './store';

/** What every request handler gets to work with. */
export type Cloud = {
  store: Store;
  /** Origin at which the server answers. */
  address: string;
  /** Where the app's own page is: here, but for the development server. */
  appAddress: string;
  clientSecret?: string;
  control: Control;
};

/** Switches by which tests make the server behave badly. */
type Control = {
  /** Seconds for which an access token is good. */
  tokenLifetime: number;
  /** Tokens of an earlier epoch count as expired. */
  tokenEpoch: number;
  refusesRefresh: boolean;
  rules: Rule[];
};

/**
 * "slow" waits before the request is carried out; "offline", "401" and "500" store nothing.
 * "late", "lost" and "504" carry it out first, and then delay, lose or replace the response.
 */
export type Mode = 'slow' | 'offline' | '401' | '500' | 'late' | 'lost' | '504';
export type Rule = {
  mode: Mode;
  /** Part of "GET /v1/accounts" or of an operation's name. */
  match?: string | RegExp;
  /** How many requests it holds for; all when absent. */
  times?: number;
  /** Milliseconds, for "slow" and "late". */
  delay?: number;
};
