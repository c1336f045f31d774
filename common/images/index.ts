import Nutrition from 'lucide-react-native/icons/apple';
import Mindfulness from 'lucide-react-native/icons/flower-2';
import Activity from 'lucide-react-native/icons/footprints';
import Sleep from 'lucide-react-native/icons/moon';
import Fasting from 'lucide-react-native/icons/timer';
import type { ImageRequireSource } from 'react-native';
import { lineDrawing } from './drawing';

export { type Drawing, type DrawingProps, lineDrawing } from './drawing';

const timerToggle = require('./fasting/timerToggle.png');
const survey = require('./tiles/survey.png');
const customer = require('./tiles/customer.png');
const handle = require('./drawer/handle.png');

// Keys of the pillar groups are the values of `PillarTypes`.
const pictures = {
  tabs: {
    home: require('./tabs/home.png'),
    notifications: require('./tabs/notifications.png'),
    profile: require('./tabs/profile.png'),
    library: require('./tabs/library.png'),
  },
  landing: { logo: require('./landing/logo.png'), background: require('./landing/background.png') },
  onboarding: { facebookButton: require('./onboarding/facebookButton.png') },
  buttons: {
    zq: {
      plus: require('./buttons/zq/plus.png'),
      plus_with_circle: require('./buttons/zq/plus_with_circle.png'),
      minus_with_circle: require('./buttons/zq/minus_with_circle.png'),
      check: require('./buttons/zq/check.png'),
      check_box: require('./buttons/zq/check_box.png'),
      check_box_filled: require('./buttons/zq/check_box_filled.png'),
      radio: require('./buttons/zq/radio.png'),
      radio_selected: require('./buttons/zq/radio_selected.png'),
      share: require('./buttons/zq/share.png'),
      appleIcon: require('./buttons/zq/appleIcon.png'),
      info: require('./buttons/zq/info.png'),
      pencil: require('./buttons/zq/pencil.png'),
      chevron_down: require('./buttons/zq/chevron_down.png'),
      chevron_up: require('./buttons/zq/chevron_up.png'),
      more: require('./buttons/zq/more.png'),
    },
    add: require('./buttons/add.png'),
    inviteUser: require('./buttons/inviteUser.png'),
    camera: require('./buttons/camera.png'),
    cameraFilled: require('./buttons/cameraFilled.png'),
    check: require('./buttons/check.png'),
    close: require('./buttons/close.png'),
    compose: require('./buttons/compose.png'),
    eye: require('./buttons/eye.png'),
    eyeOff: require('./buttons/eyeOff.png'),
    delete: require('./buttons/delete.png'),
    minus: require('./buttons/minus.png'),
    more: require('./buttons/more.png'),
    play: require('./buttons/play.png'),
    plus: require('./buttons/plus.png'),
    plus_no_circle: require('./buttons/plus_no_circle.png'),
    send: require('./buttons/send.png'),
    stop: require('./buttons/stop.png'),
    tag: require('./buttons/tag.png'),
    heart: { active: require('./buttons/heart/active.png'), inactive: require('./buttons/heart/inactive.png') },
    apple: require('./buttons/apple.png'),
    carrot: require('./buttons/carrot.png'),
    ekg: require('./buttons/ekg.png'),
    stretch: require('./buttons/stretch.png'),
    weight: require('./buttons/weight.png'),
    audio: { play: require('./buttons/audio/play.png'), pause: require('./buttons/audio/pause.png') },
  },
  other: {
    warning: require('./other/warning.png'),
    locked: require('./other/locked.png'),
    disclosureIndicator: require('./other/disclosureIndicator.png'),
    chevron: {
      left: require('./other/chevron/left.png'),
      right: require('./other/chevron/right.png'),
      down: require('./other/chevron/down.png'),
    },
    search: require('./other/search.png'),
    info: require('./other/info.png'),
    gradient_bg: require('./other/gradient_bg.png'),
    checkmark: require('./other/checkmark.png'),
    bigCheckmark: require('./other/bigCheckmark.png'),
    notificationPlayer: require('./other/notificationPlayer.png'),
    chromiconPhone: require('./other/chromiconPhone.png'),
    chromiconVideo: require('./other/chromiconVideo.png'),
    chromiconStar: require('./other/chromiconStar.png'),
  },
  circles: {
    join: require('./circles/join.png'),
    overlay: require('./circles/overlay.png'),
    noCircles: require('./circles/noCircles.png'),
    circleIcon: require('./circles/circleIcon.png'),
    darkGreenBackground: require('./circles/darkGreenBackground.png'),
  },
  fasting: {
    logo: require('./fasting/logo.png'),
    textlogo: require('./fasting/textlogo.png'),
    timerToggle,
    zones: {
      ketosis: require('./fasting/zones/ketosis.png'),
      heavyKetosis: require('./fasting/zones/heavyKetosis.png'),
      autophagy: require('./fasting/zones/autophagy.png'),
      peakGH: require('./fasting/zones/peakGH.png'),
      minimumInsulin: require('./fasting/zones/minimumInsulin.png'),
      immuneRegeneration: require('./fasting/zones/immuneRegeneration.png'),
    },
  },
  solvane: { logo: require('./solvane/logo.png'), textlogo: require('./solvane/textlogo.png') },
  tiles: {
    pillarGraphics: {
      breathing: require('./tiles/pillarGraphics/breathing.png'),
      guidedMeditations: require('./tiles/pillarGraphics/guidedMeditations.png'),
      cardio: require('./tiles/pillarGraphics/cardio.png'),
      flexibility: require('./tiles/pillarGraphics/flexibility.png'),
      fruits: require('./tiles/pillarGraphics/fruits.png'),
      hiit: require('./tiles/pillarGraphics/hiit.png'),
      meditation: require('./tiles/pillarGraphics/meditation.png'),
      nuts: require('./tiles/pillarGraphics/nuts.png'),
      prayer: require('./tiles/pillarGraphics/prayer.png'),
      sleep: require('./tiles/pillarGraphics/sleep.png'),
      strength: require('./tiles/pillarGraphics/strength.png'),
      vegetables: require('./tiles/pillarGraphics/vegetables.png'),
      yoga: require('./tiles/pillarGraphics/yoga.png'),
    },
    healthcare: require('./tiles/healthcare.png'),
    mood: require('./tiles/mood.png'),
    progress: {
      progressTile: require('./tiles/progress/progressTile.png'),
      weight: require('./tiles/progress/weight.png'),
      ketones: require('./tiles/progress/ketones.png'),
      breathKetones: require('./tiles/progress/breathKetones.png'),
      glucose: require('./tiles/progress/glucose.png'),
      bodyFatPercent: require('./tiles/progress/bodyFatPercent.png'),
      waistCircumference: require('./tiles/progress/waistCircumference.png'),
      continuousGlucoseMonitoring: require('./tiles/progress/continuousGlucoseMonitoring.png'),
    },
    survey,
    survey_blue: survey,
    checkup: require('./tiles/checkup.png'),
    offers: require('./tiles/offers.png'),
    avatar_stroke: require('./tiles/avatar_stroke.png'),
    today: require('./tiles/today.png'),
    custom: require('./tiles/custom.png'),
    customer1: customer,
    customer2: customer,
    external_link: require('./tiles/external_link.png'),
    expertAccess: require('./tiles/expertAccess.png'),
    marketplace: require('./tiles/marketplace.png'),
    refresh: require('./tiles/refresh.png'),
    groupSessions: require('./tiles/groupSessions.png'),
    support: require('./tiles/support.png'),
  },
  feed: {
    addImage: require('./feed/addImage.png'),
    commentsEmpty: require('./feed/commentsEmpty.png'),
    likeActive: require('./feed/likeActive.png'),
    tagFilled: require('./feed/tagFilled.png'),
  },
  pillars: {
    activity: require('./pillars/activity.png'),
    fasting: require('./pillars/fasting.png'),
    mindfulness: require('./pillars/mindfulness.png'),
    nutrition: require('./pillars/nutrition.png'),
    sleep: require('./pillars/sleep.png'),
  },
  pillarsDark: { fasting: require('./pillarsDark/fasting.png') },
  pillarsFilled: {
    activity: require('./pillarsFilled/activity.png'),
    fasting: require('./pillarsFilled/fasting.png'),
    mindfulness: require('./pillarsFilled/mindfulness.png'),
    nutrition: require('./pillarsFilled/nutrition.png'),
    sleep: require('./pillarsFilled/sleep.png'),
  },
  pillarsStar: {
    activity: require('./pillarsStar/activity.png'),
    fasting: require('./pillarsStar/fasting.png'),
    mindfulness: require('./pillarsStar/mindfulness.png'),
    nutrition: require('./pillarsStar/nutrition.png'),
    sleep: require('./pillarsStar/sleep.png'),
  },
  profile: {
    weightUnitToggle: timerToggle,
    clock: require('./profile/clock.png'),
    trophy: require('./profile/trophy.png'),
    tracker: require('./profile/tracker.png'),
    settings: require('./profile/settings.png'),
    message: require('./profile/message.png'),
  },
  navigation: {
    chevron: {
      up: require('./navigation/chevron/up.png'),
      down: require('./navigation/chevron/down.png'),
      left: require('./navigation/chevron/left.png'),
      right: require('./navigation/chevron/right.png'),
    },
  },
  drawer: { handle: { up: handle, down: handle } },
  cards: { copy: require('./cards/copy.png') },
  moods: {
    awesome: require('./moods/awesome.png'),
    euphoric: require('./moods/euphoric.png'),
    good: require('./moods/good.png'),
    starving: require('./moods/starving.png'),
    struggling: require('./moods/struggling.png'),
    custom: require('./moods/custom.png'),
    postmood: require('./moods/postmood.png'),
  },
  marketplace: {
    banner: require('./marketplace/banner.png'),
    installedIndicator: require('./marketplace/installedIndicator.png'),
  },
  promotion: {
    features: {
      userOne: require('./promotion/features/userOne.png'),
      userTwo: require('./promotion/features/userTwo.png'),
      fruitsAndVeggies: require('./promotion/features/fruitsAndVeggies.png'),
      promoBackground: require('./promotion/features/promoBackground.png'),
    },
    promoBackground: require('./promotion/promoBackground.png'),
    promoAltBackground: require('./promotion/promoAltBackground.png'),
    photoPromoBackground: require('./promotion/photoPromoBackground.png'),
    learnMoreBackground: require('./promotion/learnMoreBackground.png'),
  },
};

/** The bundler gives each bitmap as a number that image components take as their source. */
type Sources<Tree> = {
  readonly [Key in keyof Tree]: 0 extends 1 & Tree[Key] ? ImageRequireSource : Sources<Tree[Key]>;
};

export const CommonImages = {
  ...(pictures as Sources<typeof pictures>),
  pillarsOutlined: {
    activity: lineDrawing(Activity),
    fasting: lineDrawing(Fasting),
    mindfulness: lineDrawing(Mindfulness),
    nutrition: lineDrawing(Nutrition),
    sleep: lineDrawing(Sleep),
  },
};
