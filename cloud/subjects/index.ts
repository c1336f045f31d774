import { makeGraphqlService } from '../graphql';
import { type Route, signedIn } from '../routes';
import * as accounts from './accounts';
import * as consent from './consent';
import * as files from './files';
import * as health from './health';
import * as people from './people';
import * as signIn from './signIn';
import * as trackers from './trackers';

const main = makeGraphqlService('main', [accounts.resolvers, health.resolvers, people.resolvers]);

export const routes: Route[] = [
  signedIn('POST /v1/graphql', (call) => main(call, call)),
  ...[accounts, consent, files, people, signIn, trackers].flatMap((subject) => subject.routes),
];
