import { makeGraphqlService } from '../graphql';
import * as pictures from '../pictures';
import { type Route, signedIn } from '../routes';
import * as accounts from './accounts';
import * as consent from './consent';
import * as education from './education';
import * as fasts from './fasts';
import * as files from './files';
import * as health from './health';
import * as people from './people';
import * as points from './points';
import * as signIn from './signIn';
import * as trackers from './trackers';

const main = makeGraphqlService(
  'main',
  [accounts, education, fasts, health, people, points].map(({ resolvers }) => resolvers),
);

export const routes: Route[] = [
  signedIn('POST /v1/graphql', (call) => main(call, call)),
  ...[accounts, consent, files, people, pictures, signIn, trackers].flatMap((subject) => subject.routes),
];
