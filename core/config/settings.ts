import { nativeConfiguration } from '@/platform/device/nativeConfiguration';
import { videoSitePaths } from './identifiers';

const { apiOrigin } = nativeConfiguration;
const apiHost = new URL(apiOrigin).host;
const page = (name: string) => `${apiOrigin}/pages/${name}`;

/** Where experts schedule their sessions. */
export const TOVRIK_CONSOLE_URL = page('expert-console');

const localExpertService = { api: apiOrigin, cdn: `${apiOrigin}/cdn`, iframe: `${apiOrigin}/cdn` };

/** External URLs. By default they all point to the API server. */
export const settings = {
  supportEmail: 'support@norvale.example',
  /** Sign-up by invitation is a separate service. */
  signUpBaseURL: `${apiOrigin}/signup`,
  regionalServices: { coreBaseUri: apiOrigin, fhirBaseUri: apiOrigin, appsBaseUri: apiOrigin },
  /** `openURL` adds the app's language to links to this host. */
  learningHost: new URL(apiOrigin).hostname,
  /** Hosts the guide for users who have just joined a project. */
  guideOrigin: apiOrigin,
  /** Hosts the support articles about wearables. */
  helpOrigin: apiOrigin,
  /** The external video site. Links to these hosts play in the app. A host may include a path prefix. */
  videoSite: {
    embedBaseUrl: `${apiOrigin}${videoSitePaths.main}/embed`,
    hosts: [`${apiHost}${videoSitePaths.main}`, `${apiHost}${videoSitePaths.main}-nocookie`],
    shortLinkHost: `${apiHost}${videoSitePaths.shortLinks}`,
  },
  /** Shown for a partner video without a thumbnail. */
  videoPlaceholder: `${apiOrigin}/pictures/scenes/exercise`,
  /** Short links to the longevity app's store page. */
  appLinks: { host: 'go.solvane.example', slogan: 'Live well for longer' },

  /** Each app's image in the preview of an invitation. */
  inviteLogos: { ovra: `${apiOrigin}/pictures/scenes/ovra`, zq: `${apiOrigin}/pictures/scenes/solvane` },

  /** Public base URLs of emoji images: Unicode emoji by code point, animated ones by name. */
  emojiPictures: { characters: `${apiOrigin}/pictures/emoji`, animated: `${apiOrigin}/pictures/emoji` },

  urls: {
    about: page('about'),
    copyrightsAndLicensing: page('licensing'),
    contentGuidelines: page('content-guidelines'),
    knowledgeBase: page('support'),
    patents: page('patents'),
    pricingTerms: page('pricing-terms'),
    privacy: `${apiOrigin}/cdn/language/en/privacy-policy/index.html`,
    safeBrowsingAdvisory: page('safe-browsing-advisory'),
    /** Shown, not opened, in the composer's formatting help. */
    exampleLink: 'https://norvale.example',
    survey: page('feedback'),
    termsOfUse: `${apiOrigin}/cdn/language/en/eula/index.html`,
    mobileAppSupport: page('mobile-app-support'),
  },
  /** The audio files of the guided meditations. */
  meditations: `${apiOrigin}/meditations`,
  /** Pages of the website that explain what each pillar does for the health. */
  pillarFaqs: {
    activity: page('exercise-faq'),
    mindfulness: page('mindfulness-faq'),
    nutrition: page('nutrition-faq'),
  },
  /** The longevity app in the app stores. */
  storeListings: { android: page('solvane-play-store'), ios: page('solvane-app-store') },
  helpPages: {
    connection: { android: page('connection-android'), ios: page('connection-ios') },
    usernameTaken: page('username-taken'),
    fastTimes: page('fast-times'),
    automaticTime: page('automatic-time'),
    invitationGone: page('invitation-gone'),
  },
  /** The origins of the expert service by deployment: its API, its static pages, and its page for a web frame. */
  expertService: {
    'norvale-dev': localExpertService,
    'connect-prod-us': localExpertService,
    'connect-fed-prod-us-gov': localExpertService,
  },
  /** Each app's error list in the crash reporter. */
  errorLists: { ovra: page('errors/ovra'), zq: page('errors/zq'), qd: page('errors/qd') },
};
