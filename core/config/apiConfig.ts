/*
 * Builds the server URLs, agreements and service keys of a named environment from the API origin
 * in the native configuration. The current environment's name is checked and its configuration
 * built once, while this module loads, so an unknown name makes the import itself throw.
 * `getConfig` builds the configuration of any environment on request and returns undefined for an
 * unknown name instead.
 */
import { nativeConfiguration } from '@/platform/device/nativeConfiguration';
import { agreements, consumerDatasetId } from './identifiers';
import { selectBy } from './selectBy';

/**
 * A new name also needs an entry in `environments`. Its prefix matters: `isFederal` is true for
 * names that start with `fed`.
 */
export type EnvironmentName = 'dev' | 'prod' | 'feddev' | 'fedprod';
type Agreement = { id: string; version: string };
type PerApp<Value> = { ovra: Value; zq: Value };

export type APIConfig = {
  environment: EnvironmentName;
  /** Federal environments send nothing to third-party services. */
  isFederal: boolean;
  apiBaseURL: string;
  apiGraphQLURL: string;
  /** An image whose URL starts with this is already uploaded. */
  imageAssetBaseURL: string;
  /** Sign-in, account set-up and web pages. */
  appsBaseUrl: string;
  oauthConfig: { domain: string };
  eulaConfig: PerApp<Agreement>;
  consentConfig: PerApp<Agreement>;
  /**
   * Undefined in federal environments, as are the other optional fields, so code that reads them
   * must cope without.
   */
  mixpanelConfig?: PerApp<string> & { qd: string };
  /** The research app sends no marketing messages. */
  iterableConfig?: PerApp<string>;
  instabugConfig?: PerApp<string>;
  filestackConfig?: { apiUrl: string; apiKey: string; cdnUrl: string };
  zrt: { ovraDatasetIdentifier: string };
  ovraApplets: { wellnessUrl: string; surveysUrl: string };
  marketplacePublicURL: string;
  marketplaceAuthedURL: string;
  videoBaseURL: string;
};

const { apiOrigin } = nativeConfiguration;

// In this build the third-party services only record their calls, so any well-formed key works.
const anyKey = '0'.repeat(32);
const outsideServices = {
  mixpanelConfig: { ovra: anyKey, zq: anyKey, qd: anyKey },
  iterableConfig: { ovra: anyKey, zq: anyKey },
  instabugConfig: { ovra: anyKey, zq: anyKey },
  filestackConfig: { apiUrl: `${apiOrigin}/files/store`, apiKey: '0'.repeat(22), cdnUrl: `${apiOrigin}/files/` },
  videoBaseURL: `${apiOrigin}/videos`,
};

/**
 * `services` is spread last, so its `videoBaseURL` replaces the default. With `{}` the default
 * stays and the optional fields are absent.
 */
const config = (
  environment: EnvironmentName,
  agreementVersion: string,
  services: Partial<typeof outsideServices>,
): APIConfig => {
  // A copy, because `agreements` is shared: the id stays the same and only the version depends on
  // the environment, such as '3' for `dev` and '0' for `prod`.
  const licence = { ...agreements.licence, version: agreementVersion };
  const privacy = { ...agreements.privacy, version: agreementVersion };
  return {
    environment,
    isFederal: environment.startsWith('fed'),
    apiBaseURL: `${apiOrigin}/v1`,
    apiGraphQLURL: `${apiOrigin}/v1/graphql`,
    imageAssetBaseURL: `${apiOrigin}/`,
    appsBaseUrl: apiOrigin,
    oauthConfig: { domain: `${apiOrigin}/hosted` },
    eulaConfig: { ovra: licence, zq: licence },
    consentConfig: { ovra: privacy, zq: privacy },
    zrt: { ovraDatasetIdentifier: consumerDatasetId },
    ovraApplets: { wellnessUrl: `${apiOrigin}/personal-wellness/`, surveysUrl: `${apiOrigin}/surveys/` },
    marketplacePublicURL: `${apiOrigin}/api/v1/marketplace/graphql`,
    marketplaceAuthedURL: `${apiOrigin}/api/v1/marketplace/authenticated/graphql`,
    videoBaseURL: '',
    ...services,
  };
};

/**
 * Functions, so that a configuration is built only when it is asked for, and each call returns a
 * new object.
 */
const environments: Record<EnvironmentName, () => APIConfig> = {
  dev: () => config('dev', agreements.licence.version, outsideServices),
  prod: () => config('prod', '0', outsideServices),
  feddev: () => config('feddev', '0', {}),
  fedprod: () => config('fedprod', '0', {}),
};

/**
 * `hasOwn` rather than `in`, which would also accept inherited names such as `toString`.
 */
const isEnvironment = (name: string): name is EnvironmentName => Object.hasOwn(environments, name);

export const getConfig = (name: string) => (isEnvironment(name) ? environments[name]() : undefined);

function readEnvironment() {
  const { environment } = nativeConfiguration;
  if (isEnvironment(environment)) return environment;
  throw new Error(`Unknown environment "${environment}": it must be one of ${Object.keys(environments).join(', ')}`);
}

const environment = readEnvironment();

/** The servers and services of the current environment. */
export const APIConfig = environments[environment]();

/**
 * The checked name follows the spread, so it overrides the native one and has the narrower type.
 * In `dev`, `select({ dev: 1, prod: 2 })` gives 1; in `feddev` it gives undefined.
 */
export const nativeAPIConfig = { ...nativeConfiguration, environment, select: selectBy<EnvironmentName>(environment) };
