/*
 * Gathers pictures into `CommonImages`, a nested tree that components read by path, and re-exports
 * the related image modules so that callers need one import. The bundler resolves `require` while
 * it builds, so each path must be a literal string: a path put together at run time would not be
 * found, and a new image needs its own entry. `bitmaps` converts the finished tree once, when the
 * module loads. In `tiles`, the kind pictures are spread in first, so an entry listed after them
 * wins if both have the same key.
 */
import { bitmaps } from '@/platform/media/bitmap';
import { ControlImages } from './controlImages';
import { kindPictures } from './kindImages';
import { pillarsOutlined } from './pillarsOutlined';

export { ControlImages } from './controlImages';
export { type Drawing, type DrawingProps, lineDrawing } from './drawing';
export { KindImages } from './kindImages';

/**
 * Used under two keys, `tiles.survey` and `tiles.survey_blue`, which therefore show the same
 * picture. Another path here changes both. To give one of them its own picture, put a `require` in
 * that entry instead. Requiring the same path twice would return the same cached module, so the
 * constant saves repeating the path, not a second copy of the image.
 */
const survey = require('@/assets/images/tiles/survey.png');
/**
 * Stands behind both `tiles.customer1` and `tiles.customer2`. The keys stay separate, so code that
 * refers to either one keeps working if they get different pictures later. The gallery lists
 * pictures by key path and not by file, so this one appears there twice, under two names that
 * don't clash as React keys.
 */
const customer = require('@/assets/images/tiles/customer.png');
/**
 * Serves both directions of `drawer.handle`. Code that picks `up` or `down` by the drawer's
 * position gets the same picture either way, so the handle's look doesn't tell the two apart. Keep
 * both keys when replacing the file, because they are part of the type of `CommonImages`.
 */
const handle = require('@/assets/images/drawer/handle.png');

// Keys of the pillar groups are the values of `PillarTypes`.
const pictures = {
  tabs: {
    home: require('@/assets/images/tabs/home.png'),
    notifications: require('@/assets/images/tabs/notifications.png'),
    profile: require('@/assets/images/tabs/profile.png'),
    library: require('@/assets/images/tabs/library.png'),
  },
  landing: {
    logo: require('@/assets/images/landing/logo.png'),
    background: require('@/assets/images/landing/background.png'),
  },
  onboarding: { facebookButton: require('@/assets/images/onboarding/facebookButton.png') },
  other: {
    warning: require('@/assets/images/other/warning.png'),
    locked: require('@/assets/images/other/locked.png'),
    disclosureIndicator: require('@/assets/images/other/disclosureIndicator.png'),
    chevron: {
      left: require('@/assets/images/other/chevron/left.png'),
      right: require('@/assets/images/other/chevron/right.png'),
      down: require('@/assets/images/other/chevron/down.png'),
    },
    search: require('@/assets/images/other/search.png'),
    info: require('@/assets/images/other/info.png'),
    gradient_bg: require('@/assets/images/other/gradient_bg.png'),
    checkmark: require('@/assets/images/other/checkmark.png'),
    bigCheckmark: require('@/assets/images/other/bigCheckmark.png'),
    notificationPlayer: require('@/assets/images/other/notificationPlayer.png'),
    chromiconPhone: require('@/assets/images/other/chromiconPhone.png'),
    chromiconVideo: require('@/assets/images/other/chromiconVideo.png'),
    chromiconStar: require('@/assets/images/other/chromiconStar.png'),
  },
  circles: {
    join: require('@/assets/images/circles/join.png'),
    overlay: require('@/assets/images/circles/overlay.png'),
    noCircles: require('@/assets/images/circles/noCircles.png'),
    circleIcon: require('@/assets/images/circles/circleIcon.png'),
    blueBackground: require('@/assets/images/circles/blueBackground.png'),
    darkGreenBackground: require('@/assets/images/circles/darkGreenBackground.png'),
    greyBackground: require('@/assets/images/circles/greyBackground.png'),
    lightBlueBackground: require('@/assets/images/circles/lightBlueBackground.png'),
    lightGreenBackground: require('@/assets/images/circles/lightGreenBackground.png'),
    orangeBackground: require('@/assets/images/circles/orangeBackground.png'),
    purpleBackground: require('@/assets/images/circles/purpleBackground.png'),
    redBackground: require('@/assets/images/circles/redBackground.png'),
    yellowBackground: require('@/assets/images/circles/yellowBackground.png'),
  },
  fasting: {
    logo: require('@/assets/images/fasting/logo.png'),
    textlogo: require('@/assets/images/fasting/textlogo.png'),
    timerToggle: require('@/assets/images/fasting/timerToggle.png'),
    zones: {
      ketosis: require('@/assets/images/fasting/zones/ketosis.png'),
      heavyKetosis: require('@/assets/images/fasting/zones/heavyKetosis.png'),
      autophagy: require('@/assets/images/fasting/zones/autophagy.png'),
      peakGH: require('@/assets/images/fasting/zones/peakGH.png'),
      minimumInsulin: require('@/assets/images/fasting/zones/minimumInsulin.png'),
      immuneRegeneration: require('@/assets/images/fasting/zones/immuneRegeneration.png'),
    },
  },
  solvane: {
    logo: require('@/assets/images/solvane/logo.png'),
    textlogo: require('@/assets/images/solvane/textlogo.png'),
  },
  tiles: {
    ...kindPictures,
    healthcare: require('@/assets/images/tiles/healthcare.png'),
    mood: require('@/assets/images/tiles/mood.png'),
    progress: {
      progressTile: require('@/assets/images/tiles/progress/progressTile.png'),
      weight: require('@/assets/images/tiles/progress/weight.png'),
      ketones: require('@/assets/images/tiles/progress/ketones.png'),
      breathKetones: require('@/assets/images/tiles/progress/breathKetones.png'),
      glucose: require('@/assets/images/tiles/progress/glucose.png'),
      bodyFatPercent: require('@/assets/images/tiles/progress/bodyFatPercent.png'),
      waistCircumference: require('@/assets/images/tiles/progress/waistCircumference.png'),
      continuousGlucoseMonitoring: require('@/assets/images/tiles/progress/continuousGlucoseMonitoring.png'),
    },
    survey,
    survey_blue: survey,
    checkup: require('@/assets/images/tiles/checkup.png'),
    offers: require('@/assets/images/tiles/offers.png'),
    avatar_stroke: require('@/assets/images/tiles/avatar_stroke.png'),
    today: require('@/assets/images/tiles/today.png'),
    customer1: customer,
    customer2: customer,
    external_link: require('@/assets/images/tiles/external_link.png'),
    expertAccess: require('@/assets/images/tiles/expertAccess.png'),
    marketplace: require('@/assets/images/tiles/marketplace.png'),
    refresh: require('@/assets/images/tiles/refresh.png'),
    groupSessions: require('@/assets/images/tiles/groupSessions.png'),
    support: require('@/assets/images/tiles/support.png'),
  },
  feed: {
    addImage: require('@/assets/images/feed/addImage.png'),
    commentsEmpty: require('@/assets/images/feed/commentsEmpty.png'),
    likeActive: require('@/assets/images/feed/likeActive.png'),
    tagFilled: require('@/assets/images/feed/tagFilled.png'),
  },
  pillars: {
    activity: require('@/assets/images/pillars/activity.png'),
    fasting: require('@/assets/images/pillars/fasting.png'),
    mindfulness: require('@/assets/images/pillars/mindfulness.png'),
    nutrition: require('@/assets/images/pillars/nutrition.png'),
    sleep: require('@/assets/images/pillars/sleep.png'),
  },
  pillarsDark: { fasting: require('@/assets/images/pillarsDark/fasting.png') },
  pillarsFilled: {
    activity: require('@/assets/images/pillarsFilled/activity.png'),
    fasting: require('@/assets/images/pillarsFilled/fasting.png'),
    mindfulness: require('@/assets/images/pillarsFilled/mindfulness.png'),
    nutrition: require('@/assets/images/pillarsFilled/nutrition.png'),
    sleep: require('@/assets/images/pillarsFilled/sleep.png'),
  },
  pillarsStar: {
    activity: require('@/assets/images/pillarsStar/activity.png'),
    fasting: require('@/assets/images/pillarsStar/fasting.png'),
    mindfulness: require('@/assets/images/pillarsStar/mindfulness.png'),
    nutrition: require('@/assets/images/pillarsStar/nutrition.png'),
    sleep: require('@/assets/images/pillarsStar/sleep.png'),
  },
  drawer: { handle: { up: handle, down: handle } },
  cards: { copy: require('@/assets/images/cards/copy.png') },
  moods: {
    awesome: require('@/assets/images/moods/awesome.png'),
    euphoric: require('@/assets/images/moods/euphoric.png'),
    good: require('@/assets/images/moods/good.png'),
    starving: require('@/assets/images/moods/starving.png'),
    struggling: require('@/assets/images/moods/struggling.png'),
    custom: require('@/assets/images/moods/custom.png'),
    postmood: require('@/assets/images/moods/postmood.png'),
  },
  marketplace: {
    banner: require('@/assets/images/marketplace/banner.png'),
    installedIndicator: require('@/assets/images/marketplace/installedIndicator.png'),
  },
  promotion: {
    features: {
      userOne: require('@/assets/images/promotion/features/userOne.png'),
      userTwo: require('@/assets/images/promotion/features/userTwo.png'),
      fruitsAndVeggies: require('@/assets/images/promotion/features/fruitsAndVeggies.png'),
      promoBackground: require('@/assets/images/promotion/features/promoBackground.png'),
    },
    promoBackground: require('@/assets/images/promotion/promoBackground.png'),
    promoAltBackground: require('@/assets/images/promotion/promoAltBackground.png'),
    photoPromoBackground: require('@/assets/images/promotion/photoPromoBackground.png'),
    learnMoreBackground: require('@/assets/images/promotion/learnMoreBackground.png'),
  },
};

/**
 * `pictures` alone goes through `bitmaps` here; the control images and outlined pillars are added
 * as they are. The merge is shallow and the later part wins: a group named `navigation` in
 * `pictures` would be replaced as a whole by the one from `ControlImages`, not combined with it.
 * Groups that `pictures` lacks, such as the `buttons` that `TypedIcon` reads, come from
 * `ControlImages` too. The gallery walks down this object until it meets a bitmap or a component,
 * so a leaf has to be one of those two to be listed.
 */
export const CommonImages = { ...bitmaps(pictures), ...ControlImages, pillarsOutlined };
