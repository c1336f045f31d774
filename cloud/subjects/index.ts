/*
 * Assembles the server's subjects and pages into one list of routes. Modules contribute in two
 * ways: those with `resolvers` are combined into a single GraphQL service, and those with `routes`
 * are appended as plain HTTP endpoints. Some do both and therefore appear in both lists, such as
 * `accounts` and `payments`. Importing a module here isn't enough to serve it; it has to be in the
 * list that matches what it exports.
 */
import { makeGraphqlService } from '../graphql';
import * as outbox from '../outbox';
import * as appTiles from '../pages/appTiles';
import * as calls from '../pages/calls';
import * as documents from '../pages/documents';
import * as guide from '../pages/guide';
import * as survey from '../pages/survey';
import * as videoSite from '../pages/videoSite';
import * as viewer from '../pages/viewer';
import * as wellness from '../pages/wellness';
import * as pictures from '../pictures';
import { type Route, signedIn } from '../routes';
import * as accounts from './accounts';
import * as challenges from './challenges';
import * as chat from './chat';
import * as circleAdministration from './circleAdministration';
import * as circleInvitations from './circleInvitations';
import * as circles from './circles';
import * as coaching from './coaching';
import * as consent from './consent';
import * as education from './education';
import * as experts from './experts';
import * as fasts from './fasts';
import * as files from './files';
import * as health from './health';
import * as ingestion from './ingestion';
import * as invitations from './invitations';
import * as kitSignIn from './kitSignIn';
import * as marketplace from './marketplace';
import * as media from './media';
import * as notifications from './notifications';
import * as payments from './payments';
import * as people from './people';
import * as points from './points';
import * as postEvents from './postEvents';
import * as posts from './posts';
import * as programs from './programs';
import * as signIn from './signIn';
import * as signUp from './signUp';
import * as singleSignOn from './singleSignOn';
import * as surveys from './surveys';
import * as trackers from './trackers';
import * as uploads from './uploads';
import * as wearables from './wearables';

/**
 * Built once, when this module loads, and shared by all requests; what belongs to a request
 * reaches the resolvers through the call. Modules such as `health` and `fasts` are reachable only
 * through this service, so leaving one out here removes its fields from the API.
 */
const main = makeGraphqlService(
  'main',
  [
    accounts,
    challenges,
    circleAdministration,
    circleInvitations,
    circles,
    coaching,
    education,
    fasts,
    health,
    marketplace,
    notifications,
    payments,
    people,
    points,
    postEvents,
    posts,
    programs,
  ].map(({ resolvers }) => resolvers),
);

/**
 * The GraphQL endpoint requires a signed-in user as a whole, whereas each module below decides
 * that for each of its own routes.
 */
export const routes: Route[] = [
  signedIn('POST /v1/graphql', (call) => main(call, call)),
  ...[
    accounts,
    appTiles,
    calls,
    chat,
    consent,
    documents,
    experts,
    files,
    guide,
    ingestion,
    invitations,
    kitSignIn,
    marketplace,
    media,
    outbox,
    payments,
    people,
    pictures,
    programs,
    signIn,
    signUp,
    singleSignOn,
    survey,
    surveys,
    trackers,
    uploads,
    videoSite,
    viewer,
    wearables,
    wellness,
  ].flatMap((subject) => subject.routes),
];
