const others: Record<string, string> = { dev: 'prod', prod: 'dev', feddev: 'fedprod', fedprod: 'feddev' };

/** Maps a development environment to its production counterpart, and vice versa. */
export const otherEnvironment = (environment: string) => others[environment] ?? 'dev';

/** The environment that the user switched to, or the build's own if none is stored or the stored name is damaged. */
export const startEnvironment = (stored: string | null) =>
  stored && Object.hasOwn(others, stored)
    ? stored
    : (process.env.EXPO_PUBLIC_ENVIRONMENT ?? (__DEV__ ? 'dev' : 'prod'));
