import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Cloud } from './cloud';
import { proxyUpgrade } from './devServerProxy';
import { isPassword, makePassword, setPassword } from './passwords';
import type { ReceivedRequest } from './requestLog';
import { type SeedName, seeds } from './seeds';
import { continueDemo, rememberStart } from './seeds/continueDemo';
import { demo } from './seeds/demo';
import { makeRequestListener } from './server';
import { lockFolder } from './store/folderLock';
import { openStore } from './store/store';
import { readWeb } from './web';

export type CloudOptions = {
  /** Defaults to any free port. */
  port?: number;
  /** An already listening server to use instead of `port`. It stays open after `close`. */
  server?: Server;
  /** Where the data is saved. Without it, the data is in memory only. */
  folder?: string;
  seed?: SeedName;
  /** The demo user's user name. */
  username?: string;
  /** The password of all seeded users. Defaults to a generated one, which is saved. */
  password?: string;
  clientSecret?: string;
  appOrigins?: string[];
  /** Extra host names or IP addresses of this machine, for a phone. Setting any exposes the server to the network. */
  hosts?: string[];
  /** Folder of the built web app. */
  web?: string;
  /** Builds the web app. Called last, because it takes long and anything else may prevent the start. */
  build?(): Promise<void>;
  /** Port of Metro, which then serves the app in place of `web`. */
  metroPort?: number;
  onRequest?(request: ReceivedRequest): void;
};

export async function serve(options: CloudOptions) {
  const {
    port = 0,
    folder,
    seed = 'demo',
    appOrigins = [],
    hosts = [],
    web,
    build,
    metroPort,
    onRequest = () => {},
  } = options;
  const unlock = folder ? await lockFolder(folder) : undefined;
  const now = new Date();
  const store = openStore(() => demo(now), folder);
  if (!store.isNew) continueDemo(store, now);
  else if (seed === 'demo') rememberStart(store, now);
  if (store.isNew) seeds[seed](store);
  const control = { tokenLifetime: 3600, tokenEpoch: 0, refusesRefresh: false, rules: [] };
  const cloud: Cloud = { store, control, clientSecret: options.clientSecret, origin: '' };
  const signIn = prepareSignIn(cloud, options);
  const server = options.server ?? (await listen(port, hosts.length ? '0.0.0.0' : '127.0.0.1'));
  cloud.origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const webFiles = Promise.resolve(build?.()).then(() => readWeb(web));
  const listener = makeRequestListener(cloud, { appOrigins, hosts, web: webFiles, metroPort, onRequest });
  server.on('request', listener);
  if (metroPort)
    server.on('upgrade', (request, socket) => proxyUpgrade(metroPort, { appOrigins, hosts }, request, socket));
  await webFiles;
  return {
    cloud,
    ...signIn,
    async close() {
      server.off('request', listener).closeAllConnections();
      if (!options.server) await new Promise((resolve) => server.close(resolve));
      await unlock?.();
    },
  };
}

const listen = (port: number, host: string) =>
  new Promise<Server>((resolve, reject) => {
    // Longer than the phone keeps an idle connection, because a write fails if the server closes the connection first.
    const server = createServer({ keepAliveTimeout: 75_000 });
    server.once('error', reject).listen(port, host, () => resolve(server));
  });

/** Ensures that the returned credentials work. Users who signed up themselves keep their own passwords. */
function prepareSignIn(cloud: Cloud, { username, password = keptPassword(cloud) }: CloudOptions) {
  const { people } = cloud.store;
  const seeded = people.all().filter(({ signedUp }) => !signedUp);
  const [demoPerson] = seeded;
  if (demoPerson && !isPassword(cloud, demoPerson.id, password)) {
    setPassword(cloud, password, ...seeded.map(({ id }) => id));
  }
  if (demoPerson && username) people.put({ ...demoPerson, username });
  cloud.store.save();
  return { username: username ?? demoPerson?.username ?? '', password };
}

/** There is no hard-coded password: one is generated once and saved, to be printed. A supplied one is never saved. */
function keptPassword({ store: { settings } }: Cloud): string {
  return (settings.get('password') ?? settings.put({ id: 'password', value: makePassword() })).value;
}
