/*
 * Describes three accounts and two research projects, with the app configuration of each project
 * and a study's consent form. The configurations are constants that the projects seed places
 * beside the account and project ids. Those ids are exported as pairs, so that other code can
 * refer to a project without repeating them. The texts go through t while the module loads.
 */
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import { pillarMetrics } from '../ontology';
import type { AppConfig, Seed } from '../rows';
import { t } from '../texts';
import { consentForm } from './agreements';
import { lakesideCoaches } from './experts';
import { mayaId } from './people';

/**
 * The survey notification in the social seed repeats this project id as a literal, and the study
 * circle repeats the account id, so a change here has to be made there too.
 */
export const lakeside = { accountId: 'lakeside', projectId: '3f8a6c1d-90b2-4e57-a1c4-7d2e5b9f6a01' };
/** A project without participants, which the invitations are for. */
export const harbor = { accountId: 'harbor', projectId: 'b2d70e58-1c9f-46a3-8f0e-54a9c7d3e802' };

/** The OAuth client of a partner's page, which signs the user in with an authorization code. */
export const visitsClientId = 'clinic-visits';

/**
 * The fuller of the two configurations. The tiles list names the tiles, while the settings for
 * some of them sit beside it under their own keys. Circle ids appear twice, in circleTiles and as
 * the keys of brand.icons, and have to agree for a circle to find its icon. The names are copies
 * of the circles' names. Of the app tiles, only the clinic visits carry a client id and a callback
 * address.
 */
const lakesideApp: AppConfig = {
  homeTab: {
    tiles: ['pillarsTile', 'trackTile', 'todayTile', 'connectTile', 'circleTiles', 'learningTile', 'supportTile'],
    connectTile: { account: lakesideCoaches, showInitialQuestion: false, initialButtonText: t('Talk to a Coach') },
    appTiles: [
      {
        id: 'study-progress',
        title: t('My Study Progress'),
        icon: '/pictures/icons/chart',
        source: { url: '/tiles/progress' },
        callbackUrls: [],
        scope: 'PUBLIC',
      },
      {
        id: 'study-visits',
        title: t('Clinic Visits'),
        icon: '/pictures/icons/clinic',
        source: { url: '/tiles/visits' },
        callbackUrls: ['/tiles/visits?site=lakeside'],
        clientId: visitsClientId,
      },
      {
        id: 'lakeside-trails',
        title: t('Lakeside Trails'),
        icon: '/pictures/icons/map',
        source: { url: '/tiles/trails' },
        callbackUrls: [],
      },
    ],
    circleTiles: [
      { circleId: 'circle-lakeside', circleName: 'Lakeside Walkers', buttonText: t('Walk with us') },
      { circleId: 'circle-habits', circleName: 'Everyday Habits' },
      { circleId: 'circle-plants', circleName: 'Plants on Your Plate', buttonText: t('Eat more plants') },
    ],
    trackTileSettings: { title: t('My Trackers'), useAccountFhirStore: false },
    pillarSettings: {
      useAccountFhirStore: false,
      advancedScreenTrackers: [pillarMetrics.activity, pillarMetrics.mindfulness, pillarMetrics.nutrition],
    },
    supportTileSettings: { appWidgetId: 'lakeside-support' },
  },
  wearables: [],
  brand: {
    id: 'doderaz-outcomes',
    icons: {
      'circle-lakeside': '/pictures/icons/walkers',
      'circle-habits': '/pictures/icons/habits',
      'circle-plants': '/pictures/icons/plants',
    },
  },
};

/**
 * A contrast to the configuration above: three tiles, trackers with useAccountFhirStore switched
 * on, a title override for support, and a brand with its own name and primary colour.
 */
const harborApp: AppConfig = {
  homeTab: {
    tiles: ['trackTile', 'circleTiles', 'supportTile'],
    circleTiles: [{ circleId: 'circle-sleep', circleName: 'Sleep Better Together' }],
    trackTileSettings: { title: t('My Evenings'), useAccountFhirStore: true },
    supportTileSettings: { titleOverride: t('Ask the sleep lab'), appWidgetId: 'harbor-support' },
  },
  wearables: [],
  brand: {
    id: 'doderaz-outcomes',
    name: 'Harbor Sleep Lab',
    icons: { 'circle-sleep': '/pictures/icons/sleep' },
    theme: { colors: { primary: '#5B9DFF' } },
  },
};

/**
 * The long text is the default for the key "study-document", whereas the short texts are passed to
 * t directly. Its lines start at the margin because indentation would become part of the text, and
 * four spaces would turn Markdown into a code block.
 */
export const studyForm = consentForm(
  'form-everyday-wellness',
  '1',
  t('Everyday Wellness Study'),
  t('study-document', {
    defaultValue: `### What the study is about

We want to learn how small habits change how people feel over a year.

### What you do

You record your habits and answer a short survey each week. You can stop at any time.`,
  }),
  t('I agree to take part in the Everyday Wellness Study'),
);

/**
 * Account ids are taken from the pairs above in both lists, which keeps a project joined to its
 * account. The consumer account has neither a project nor an identity provider; the other two
 * differ in theirs, OIDC and SAML. Owners are ids from the people seed.
 */
export const projects: Seed = {
  accounts: [
    {
      id: CONSUMER_ACCOUNT_ID,
      name: 'Norvale',
      owner: mayaId,
      logo: '/pictures/scenes/norvale',
      description: t('Your own health records'),
      products: ['ZRT'],
    },
    {
      id: lakeside.accountId,
      name: 'Lakeside Health Research',
      owner: 'priya',
      logo: '/pictures/scenes/lakeside',
      description: t('Everyday Wellness Study: how small habits change how we feel.'),
      products: ['ZRT', 'QD'],
      identityProvider: 'OIDC',
    },
    {
      id: harbor.accountId,
      name: 'Harbor Sleep Lab',
      owner: 'mei',
      logo: '/pictures/scenes/harbor',
      description: t('Night Shift: what helps people who work at night to sleep by day.'),
      products: ['ZRT', 'QD'],
      identityProvider: 'SAML',
    },
  ],
  projects: [
    {
      id: lakeside.projectId,
      accountId: lakeside.accountId,
      name: t('Everyday Wellness Study'),
      appConfig: lakesideApp,
    },
    { id: harbor.projectId, accountId: harbor.accountId, name: t('Night Shift'), appConfig: harborApp },
  ],
};
