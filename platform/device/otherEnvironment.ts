const others: Record<string, string> = { dev: 'prod', prod: 'dev', feddev: 'fedprod', fedprod: 'feddev' };

/** The production environment of a development one, and the other way round. */
export const otherEnvironment = (environment: string) => others[environment] ?? 'dev';
