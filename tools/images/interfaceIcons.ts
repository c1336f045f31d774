/** The UI icons in the image index: each file, and the Lucide icon that it is generated from. */
export const interfaceIcons = {
  tabs: { home: 'house', notifications: 'bell', profile: 'user-round', library: 'library' },
  'buttons/zq': {
    plus: 'plus',
    plus_with_circle: 'circle-plus',
    minus_with_circle: 'circle-minus',
    check: 'check',
    check_box: 'square',
    radio: 'circle',
    share: 'share-2',
    info: 'info',
    pencil: 'pencil',
    chevron_down: 'circle-chevron-down',
    chevron_up: 'circle-chevron-up',
    more: 'ellipsis-vertical',
  },
  buttons: {
    add: 'square-plus',
    inviteUser: 'user-round-plus',
    camera: 'camera',
    close: 'x',
    compose: 'square-pen',
    eye: 'eye',
    eyeOff: 'eye-off',
    delete: 'trash',
    more: 'ellipsis',
    play: 'play',
    send: 'send-horizontal',
    stop: 'circle-stop',
    tag: 'tag',
    apple: 'apple',
    carrot: 'carrot',
    ekg: 'activity',
    stretch: 'person-arms-spread',
    weight: 'dumbbell',
  },
  'buttons/heart': { inactive: 'heart' },
  other: {
    locked: 'lock',
    search: 'search',
    chromiconPhone: 'phone',
    chromiconVideo: 'video',
    chromiconStar: 'star',
  },
  fasting: { timerToggle: 'repeat-2' },
  tiles: { avatar_stroke: 'circle-user-round', external_link: 'external-link', refresh: 'refresh-cw' },
  feed: { addImage: 'image-plus' },
  profile: { clock: 'clock', trophy: 'trophy', tracker: 'chart-column', settings: 'settings', message: 'mail' },
  'navigation/chevron': { up: 'chevron-up', down: 'chevron-down', left: 'chevron-left', right: 'chevron-right' },
  cards: { copy: 'copy' },
};

/** The same, but filled: the icon's inner shapes are cut out of its outline. */
export const solidIcons = {
  'buttons/zq': { check_box_filled: 'square-check' },
  buttons: { cameraFilled: 'camera', plus: 'circle-plus', minus: 'circle-minus' },
  'buttons/heart': { active: 'heart' },
  other: { warning: 'triangle-exclamation-point', info: 'info', checkmark: 'circle-check' },
  feed: { likeActive: 'thumbs-up', tagFilled: 'tag' },
  marketplace: { installedIndicator: 'badge-check' },
};

/** Filled, without anything cut out. */
export const filledIcons = { 'buttons/audio': { play: 'play', pause: 'pause' } };
