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

export type Mode = 'slow' | 'offline' | '401' | '500';
export type Rule = {
  mode: Mode;
  /** Part of "GET /v1/accounts" or of an operation's name. */
  match?: string | RegExp;
  /** How many requests it holds for; all when absent. */
  times?: number;
  /** Milliseconds, for "slow". */
  delay?: number;
};
