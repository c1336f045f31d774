import { nativeConfiguration } from '@/platform/device/nativeConfiguration';

const { apiOrigin } = nativeConfiguration;
const page = (name: string) => `${apiOrigin}/pages/${name}`;

/** Addresses outside the app. By default all of them are on the server that also serves the API. */
export const settings = {
  supportEmail: 'support@norvale.example',
  /** Signing up with an invitation has a service of its own. */
  signUpBaseURL: `${apiOrigin}/signup`,
  regionalServices: { coreBaseUri: apiOrigin, fhirBaseUri: apiOrigin, appsBaseUri: apiOrigin },
  /** Links to this host can carry the app's language. */
  learningHost: new URL(apiOrigin).hostname,
  /** Shows the guide for people who have just joined a project. */
  guideOrigin: apiOrigin,
  /** Short links that lead to the longevity app in its store. */
  appLinks: { host: 'go.solvane.example', slogan: 'Live well for longer' },

  /** Where anybody may fetch pictures of emoji: of characters by their code points, of animated ones by name. */
  emojiPictures: { characters: `${apiOrigin}/pictures/emoji`, animated: `${apiOrigin}/pictures/emoji` },

  urls: {
    about: page('about'),
    copyrightsAndLicensing: page('licensing'),
    contentGuidelines: page('content-guidelines'),
    knowledgeBase: page('support'),
    patents: page('patents'),
    pricingTerms: page('pricing-terms'),
    privacy: `${apiOrigin}/cdn/language/en/privacy-policy/index.html`,
    survey: page('feedback'),
    termsOfUse: `${apiOrigin}/cdn/language/en/eula/index.html`,
    mobileAppSupport: page('mobile-app-support'),
  },
  helpPages: {
    connection: { android: page('connection-android'), ios: page('connection-ios') },
    usernameTaken: page('username-taken'),
    fastTimes: page('fast-times'),
    automaticTime: page('automatic-time'),
    invitationGone: page('invitation-gone'),
  },
  /** Where the crash reporter lists the errors of each app. */
  errorLists: { ovra: page('errors/ovra'), zq: page('errors/zq'), qd: page('errors/qd') },
};
