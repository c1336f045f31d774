/*
 * Answers GraphQL requests about apps and modules, and records what a person installs or enrols
 * in. The exported resolvers join the main API, while the catalogue and the installs form a
 * marketplace API of their own behind two routes. Both sides meet in installApp and shownApp: the
 * first writes the row that links a person to an app, and the second turns a stored app into what
 * the client sees. Modules are either app tiles or program enrollments, and the presence of an
 * appId or a programSlug decides which way a request goes.
 */
import { consumerDatasetId } from '@/core/config/identifiers';
import type {
  InstallProgramEnrollmentModuleInput as InstallInput,
  ModulesInput,
} from '@/marketplace/marketplaceSchemaTypes.generated';
import { type Context, makeGraphqlService, type Resolvers } from '../graphql';
import { type PageArguments, pageByPlace } from '../paging';
import { type Route, signedIn } from '../routes';
import type { App, Module } from '../rows';
import { translated, translatedFields } from '../texts';
import { urlOf } from './files';

const version = '1.0.0';
const product = 'OVRA_MOBILE_APPS';

/**
 * An undefined app passes straight through, so callers can hand over the result of a lookup
 * without checking it first.
 */
const shownApp = ({ cloud }: Context, app: App | undefined) =>
  app && {
    ...app,
    __typename: 'AppStoreWebApplication',
    name: translated(app.name),
    description: translated(app.description),
    image: urlOf(cloud, app.image),
    url: urlOf(cloud, app.url),
  };

function installApp(context: Context, appId: string) {
  const { cloud, person } = context;
  const app = cloud.store.apps.get(appId);
  // The id joins the person and the app, so installing the same app twice overwrites one row
  // instead of adding a tile. An unknown app stores nothing.
  if (app) cloud.store.installedApps.put({ id: `${person.id} ${appId}`, userId: person.id, appId });
  return shownApp(context, app);
}

type AppInput = { input: { appId: string } };

/** The app store and the installed tiles, which are part of the main API. */
export const resolvers: Resolvers = {
  Query: {
    app: (_: unknown, { id }: { id: string }, context: Context) => shownApp(context, context.cloud.store.apps.get(id)),
    apps: (_: unknown, { input }: { input: PageArguments }, context: Context) =>
      pageByPlace(
        context.cloud.store.apps.all().map((app) => shownApp(context, app)),
        input,
      ),
    installedTiles(_: unknown, page: PageArguments, context: Context) {
      const { apps, installedApps } = context.cloud.store;
      // A row whose app is no longer in the store becomes an empty list, which flatMap drops, so
      // the page holds no empty tiles.
      const tiles = installedApps
        .where({ userId: context.person.id })
        .flatMap(({ appId }) => shownApp(context, apps.get(appId)) ?? [])
        .map((app) => ({ ...app, behavior: { ...app, __typename: 'WebAppletTileBehavior' } }));
      return pageByPlace(tiles, page);
    },
  },
  Mutation: {
    installWebApp: (_: unknown, { input }: AppInput, context: Context) => installApp(context, input.appId),
    uninstallWebApp(_: unknown, { input }: AppInput, { cloud, person }: Context) {
      // The key must be built just as in installApp. The answer is true even if the app was not
      // installed.
      cloud.store.installedApps.remove(`${person.id} ${input.appId}`);
      return true;
    },
  },
};

const categoryOf = (module: Module) => ('appId' in module ? 'APP_TILE' : 'PROGRAM_ENROLLMENT');

/**
 * A filter that is left out lets every module through. An empty list of tags does the same, but an
 * empty list of products matches nothing. With several tags, one in common is enough. Test modules
 * stay hidden unless they are asked for.
 */
const matches = (module: Module, { category, products, tags, includeTestModules }: ModulesInput) =>
  (!category || category === categoryOf(module)) &&
  (!products || products.includes(product)) &&
  (!tags?.length || tags.some((tag) => module.tags.includes(tag))) &&
  (!module.isTest || includeTestModules);

const catalogue: Resolvers = {
  Query: {
    // Filtering comes before paging, so that a page is filled with matching modules only.
    modules: (_: unknown, { input, ...page }: { input: ModulesInput } & PageArguments, { cloud }: Context) =>
      pageByPlace(
        cloud.store.modules.all().filter((module) => matches(module, input)),
        page,
      ),
    module: (_: unknown, { moduleId }: { moduleId: string }, { cloud }: Context) => cloud.store.modules.get(moduleId),
  },
  MarketplaceModule: {
    ...translatedFields('title', 'description'),
    category: categoryOf,
    authorV2: () => 'Norvale',
    version: () => version,
    products: () => [product],
    iconV2: ({ id }: Module, _: unknown, { cloud }: Context) => ({ url: urlOf(cloud, `/pictures/scenes/${id}`) }),
    // A missing price and a price of 0 both give the amount 0 with the interval FREE. A price of 5
    // gives 5 with MONTHLY.
    prices: ({ id, monthlyPrice }: Module) => [
      { id: `${id}-price`, amount: monthlyPrice ?? 0, interval: monthlyPrice ? 'MONTHLY' : 'FREE' },
    ],
    // The type name comes after the spread because shownApp sets another one. If the app is
    // unknown, the spread adds nothing and only the type name remains.
    source: (module: Module, _: unknown, context: Context) =>
      'appId' in module
        ? { ...shownApp(context, context.cloud.store.apps.get(module.appId)), __typename: 'AppTile' }
        : { __typename: 'ProgramEnrollment', id: module.programSlug, slug: module.programSlug },
  },
};

const installs: Resolvers = {
  Mutation: {
    installPublicAppTileModule(_: unknown, { input: { moduleId } }: { input: InstallInput }, context: Context) {
      const module = context.cloud.store.modules.get(moduleId);
      // A module that is unknown or has no app installs nothing, and the result is then undefined.
      const app = module && 'appId' in module ? installApp(context, module.appId) : undefined;
      return app && { moduleId, version, appTileId: app.id };
    },
    installProgramEnrollmentModule(_: unknown, { input }: { input: InstallInput }, context: Context) {
      const { cloud, person, accountId } = context;
      const module = cloud.store.modules.get(input.moduleId);
      if (!module || !('programSlug' in module)) return null;
      const { programSlug } = module;
      // Without a patient in this account, the enrollment falls back to the consumer dataset and
      // an empty patient id.
      const [patient] = cloud.store.patients.where({ userId: person.id, accountId });
      // Enrolling again reuses the id of the earlier row and so replaces it, with the status
      // active again and a new creation date. A second row would make the person enrolled twice.
      const [earlier] = cloud.store.enrollments.where({ userId: person.id, programSlug });
      cloud.store.enrollments.put({
        id: earlier?.id ?? `${person.id} ${programSlug}`,
        userId: person.id,
        account: accountId,
        project: patient?.projectId ?? consumerDatasetId,
        patientId: patient?.id ?? '',
        programSlug,
        status: 'active',
        creationDate: new Date().toISOString(),
        enrollmentScheduledTime: input.enrollmentScheduledTime ?? undefined,
      });
      return { moduleId: module.id, version };
    },
  },
};

/**
 * Both routes require a signed-in user. They differ in that this service has no install mutations.
 */
const publicApi = makeGraphqlService('marketplace', [catalogue]);
const signedInApi = makeGraphqlService('marketplace', [catalogue, installs]);

export const routes: Route[] = [
  signedIn('POST /api/v1/marketplace/graphql', (call) => publicApi(call, call)),
  signedIn('POST /api/v1/marketplace/authenticated/graphql', (call) => signedInApi(call, call)),
];
