/*
 * Answers requests about a person's accounts, patients, projects, feature flags and app
 * configuration, over REST in `routes` and over GraphQL in `resolvers`. A stored configuration
 * holds paths and is shared between users, so `appConfigOf` first checks that the project belongs
 * to the caller's account, and `configFor` then builds a personal copy with URLs and memberships.
 * The stored row must stay as it is, because the store notices changes by replaced rows.
 */
import { codeSystems } from '@/core/config/codeSystems';
import type { ClientValueCacheIn } from '@/graphql/schemaTypes.generated';
import type { Context, Resolvers } from '../graphql';
import { open, Refusal, type Route, type SignedInCall, signedIn } from '../routes';
import type { Account, AppConfig } from '../rows';
import { translated, translatedFields } from '../texts';
import { join } from './circles';
import { urlOf } from './files';
import { membership } from './membership';

/**
 * A membership whose account doesn't exist contributes an empty list, which flatMap drops.
 */
const accountsOf = ({ cloud, person }: Context): Account[] =>
  cloud.store.memberships
    .where({ userId: person.id })
    .flatMap(({ accountId }) => cloud.store.accounts.get(accountId) ?? []);

/**
 * An unknown project, one of another account and one without a configuration get the same 404, so
 * the answer doesn't reveal which it was.
 */
function appConfigOf({ cloud, params, accountId }: SignedInCall): AppConfig {
  const project = cloud.store.projects.get(params.projectId);
  if (project?.accountId !== accountId || !project.appConfig)
    throw new Refusal(404, 'NotFound', 'No app configuration');
  return project.appConfig;
}

/**
 * Needs no person, so the signed-in and the public route can share it. The query project=a&tag=b
 * looks up the row "a b", and a pair without a row gives an empty object.
 */
const flags = ({ cloud, query }: Pick<SignedInCall, 'cloud' | 'query'>) =>
  cloud.store.flags.get(`${query.get('project')} ${query.get('tag')}`)?.flags ?? {};

/** The configuration for one user, including their circle memberships. */
function configFor({ cloud, person }: SignedInCall, config: AppConfig): AppConfig {
  // Looked up for this person at each request, because the stored tiles serve all users of the
  // project.
  const circleTiles = config.homeTab.circleTiles?.map((tile) => ({
    ...tile,
    isMember: membership(cloud, tile.circleId, person.id) !== undefined,
  }));
  const appTiles = config.homeTab.appTiles?.map((tile) => ({
    ...tile,
    icon: urlOf(cloud, tile.icon),
    source: { url: urlOf(cloud, tile.source.url) },
    callbackUrls: tile.callbackUrls.map((path) => urlOf(cloud, path)),
  }));
  const icons = Object.fromEntries(
    Object.entries(config.brand.icons ?? {}).map(([name, path]) => [name, urlOf(cloud, path)]),
  );
  // Later keys win, so the converted tiles replace the stored ones before `translated` gets the
  // tab.
  return {
    ...config,
    homeTab: translated({ ...config.homeTab, appTiles, circleTiles }),
    brand: { ...config.brand, icons },
  };
}

export const routes: Route[] = [
  signedIn('GET /v1/accounts', (call) => ({
    accounts: accountsOf(call).map(({ id, name, description, products }) => ({
      id,
      name,
      description: translated(description),
      products,
    })),
  })),

  // FHIR omits an empty list.
  signedIn('GET /v1/fhir/dstu3/$me', ({ cloud, person, accountId }) => {
    const patients = cloud.store.patients.where({ userId: person.id, accountId });
    const entry = patients.map(({ id, projectId }) => {
      // JSON leaves out an undefined `meta`, so a patient without a project has no tag.
      const meta = projectId ? { tag: [{ system: codeSystems.dataset, code: projectId }] } : undefined;
      return { resource: { resourceType: 'Patient', id, meta } };
    });
    // Spreading false adds no key: without patients, `total` is 0 and `entry` is absent.
    return { resourceType: 'Bundle', type: 'searchset', total: entry.length, ...(entry.length > 0 && { entry }) };
  }),

  signedIn('GET /v1/projects', ({ cloud, query, accountId }) => ({
    items: (query.get('id')?.split(',') ?? []).flatMap((id) => {
      // With id=a,b where b belongs to another account, the answer holds just a, and no error for
      // b.
      const project = cloud.store.projects.get(id);
      return project?.accountId === accountId ? [{ id, name: translated(project.name) }] : [];
    }),
  })),

  signedIn('GET /v1/quorid/projects/:projectId/app-config', (call) => configFor(call, appConfigOf(call))),

  signedIn('PATCH /v1/quorid/projects/:projectId/app-config/circles', (call) => {
    // Comes before the joins, so a refused request joins no circle.
    const appConfig = appConfigOf(call);
    for (const { circleId } of appConfig.homeTab.circleTiles ?? []) join(call.cloud, circleId, call.person.id);
    // Built after the joins, so that `isMember` takes them into account.
    return configFor(call, appConfig).homeTab.circleTiles ?? [];
  }),

  signedIn('GET /v1/features', flags),
  open('GET /v1/features-public', flags),

  open('GET /v1/ovra-public/stats', ({ cloud }) => ({
    circles: cloud.store.circles.all().length,
    members: cloud.store.people.all().length,
  })),

  signedIn('POST /v1/device-endpoints', ({ cloud, person, fields }) => {
    // The person's id is also the row's id, so a second device replaces the first.
    const { provider, application } = fields;
    // One device per user is enough here. The push token is a secret, so it isn't stored.
    cloud.store.deviceEndpoints.put({ id: person.id, provider: String(provider), application: String(application) });
  }),
];

export const resolvers: Resolvers = {
  Query: {
    accounts: (_: unknown, __: unknown, context: Context) => accountsOf(context),
    accountUserPrivacyPreferences: () => ({ ORGANIZATIONS: 'PRIVATE' }),
    socialCircleUserPrivacyPreferences: () => ({ PUBLIC_CIRCLES: 'PUBLIC' }),
  },
  Mutation: {
    // There is one row per person and app. The new settings replace the earlier ones as a whole,
    // without merging.
    updateClientValueCache: (
      _: unknown,
      { app, valueCache }: { app: string; valueCache: ClientValueCacheIn },
      { cloud, person }: Context,
    ) =>
      cloud.store.clientSettings.put({
        id: `${person.id} ${app}`,
        settings: valueCache,
        lastUpdated: new Date().toISOString(),
      }),
  },
  Account: {
    ...translatedFields('description'),
    status: () => 'ACTIVE',
    features: ({ features = [] }: Account) => features,
    logo: ({ logo }: Account, _: unknown, { cloud }: Context) => logo && urlOf(cloud, logo),
    // The account is the parent object here, not the one of the session, so a list of accounts
    // shows the person's patients in each.
    patientMappings: ({ id }: Account, _: unknown, { cloud, person }: Context) =>
      cloud.store.patients
        .where({ userId: person.id, accountId: id })
        .map((patient) => ({ patientId: patient.id, datasetId: patient.projectId, sourceAccountId: id })),
  },
};
