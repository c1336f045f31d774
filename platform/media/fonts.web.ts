/** Where Roboto is installed, each weight is a font of its own. The downloaded files hold all weights. */
const weights = {
  300: ['Roboto Light'],
  400: ['Roboto', 'Roboto Regular'],
  500: ['Roboto Medium'],
  700: ['Roboto Bold'],
};
const emoji = ['Apple Color Emoji', 'Noto Color Emoji'];

type Part = { file: string; unicodeRange: string; installed?: string[] };

const robotoParts: Part[] = [
  {
    file: require('@fontsource-variable/roboto/files/roboto-latin-wght-normal.woff2'),
    unicodeRange: 'U+0-FF, U+131, U+152-153, U+2BB-2DC, U+2000-206F, U+20AC, U+2122, U+2212',
  },
  {
    file: require('@fontsource-variable/roboto/files/roboto-latin-ext-wght-normal.woff2'),
    unicodeRange: 'U+100-130, U+132-151, U+154-2BA, U+1E00-1E9F, U+1EF2-1EFF, U+20AD-20C0',
  },
  {
    file: require('twemoji-colr-font/twemoji.woff2'),
    unicodeRange:
      'U+200D, U+20E3, U+231A-23FA, U+2600-27BF, U+2B05-2B55, U+FE0F, U+1F000-1F1E5, U+1F200-1FAFF, U+E0020-E007F',
    installed: [...emoji, 'Segoe UI Emoji'],
  },
  // Windows has no flags. Most names begin with one, so they come in a much smaller file than all other emoji.
  {
    file: require('country-flag-emoji-polyfill/dist/TwemojiCountryFlags.woff2'),
    unicodeRange: 'U+1F1E6-1F1FF',
    installed: emoji,
  },
];

/**
 * The browser loads a file when a text first needs it, unless the font is installed. app.json lists the fonts that
 * Android lacks.
 */
export function addFonts() {
  const add = (family: string, source: string, descriptors?: FontFaceDescriptors) =>
    document.fonts.add(new FontFace(family, source, descriptors));
  add('RobotoMono-Bold', `url(${require('@/assets/fonts/RobotoMono-Bold.ttf')})`);
  // React Native for Web lists "Roboto" for every text, after the system fonts of Apple and Windows. A browser only
  // combines files of the same weight, so each weight needs the emoji too.
  for (const [weight, roboto] of Object.entries(weights))
    for (const { file, unicodeRange, installed = roboto } of robotoParts)
      add('Roboto', [...installed.map((name) => `local("${name}")`), `url(${file})`].join(), {
        weight,
        unicodeRange,
        display: 'swap',
      });
}
