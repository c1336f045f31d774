export type OAuthEndpoints = {
  authorizationEndpoint: string;
  tokenEndpoint: string;
  revocationEndpoint?: string;
};

export type OAuthConfig = {
  /** The URL of an authorization server that publishes its endpoints, or the endpoints themselves. */
  server: string | OAuthEndpoints;
  clientId: string;
  /** Where the server sends the user after signing in. In a browser it must be on the app's own origin. */
  redirectUri: string;
  scopes?: string[];
  usePKCE?: boolean;
};

export type TokenResult = {
  accessToken: string;
  /** An ISO date. Missing if the server doesn't say when the token expires. */
  accessTokenExpirationDate?: string;
  refreshToken?: string;
  idToken?: string;
};

export type OAuthClient = {
  /** Lets the user sign in on the server's own page. Rejects if they close it. */
  authorize(config: OAuthConfig): Promise<TokenResult>;
  refresh(config: OAuthConfig, refreshToken: string): Promise<TokenResult>;
  revoke(config: OAuthConfig, token: string): Promise<void>;
};
