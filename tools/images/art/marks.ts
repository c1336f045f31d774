import { BrandColors } from '@/common/brand/BrandColors';
import { AppColors } from '@/common/theme/AppColors';
import { area, box, disc, drawing, line, placed, without } from './shapes';
import { ink, paper, pillarTones, type Tones, tones } from './tones';

/**
 * The logo marks of the three apps in a 48 × 48 viewBox. Gaps separate their parts, so they also work in one colour.
 */
const marks = {
  /** A fast's progress ring around a dial. */
  tarvel: ({ dark, base }: Tones) =>
    [
      line(dark, 7, 'M12.5 37.5A17 17 0 1 1 41 24'),
      line(base, 7, 'M38.1 33.5A17 17 0 0 1 24 41'),
      disc(base, 24, 24, 6),
    ].join(''),
  /** An infinity loop. */
  solvane: ({ dark, base }: Tones) => {
    const front = 'M13 15.5c9 0 13 17 22 17a8.5 8.5 0 0 0 0-17c-3.3 0-6 2.3-8.5 5.2';
    const back = 'M21.5 27.3c-2.5 2.9-5.2 5.2-8.5 5.2a8.5 8.5 0 0 1 0-17';
    return without(line(dark, 10, front), line(base, 7, back)) + line(dark, 7, front);
  },
  /** A person with open arms, made of two leaves. */
  quorid: ({ dark, base }: Tones) => {
    const leaf = 'M7.5 14.5C17 15.7 22.6 22.7 22.6 33v10C12 38.8 5 31 5 21.6c0-2.6.9-5.2 2.5-7.1Z';
    return [
      disc(base, 24, 9.5, 5.5),
      area(base, leaf) + line(base, 1, leaf),
      placed('translate(48 0) scale(-1 1)', area(dark, leaf) + line(dark, 1, leaf)),
    ].join('');
  },
};

type App = keyof typeof marks;

const appTones: Record<App, Tones> = {
  tarvel: pillarTones.fasting,
  solvane: tones(AppColors.ovraLavender, BrandColors.palette.purple),
  quorid: tones(BrandColors.palette.lapis, BrandColors.gradients.colorful.start),
};

/** The width and stroke path of each letter of the wordmarks. The baseline is at y = 20, and the x-height is 10. */
const letters: Record<string, [width: number, path: string]> = {
  Q: [17, 'M8.5 4a8 8 0 1 1 0 16a8 8 0 1 1 0-16Zm3.5 12 4.5 4.5'],
  S: [
    11,
    'M10.3 7C9.4 5 7.8 4 5.7 4C3.1 4 1 5.5 1 7.8c0 5.3 9.6 2.7 9.6 7.9c0 2.6-2.1 4.3-4.9 4.3C3.3 20 1.6 18.9.8 16.8',
  ],
  T: [13, 'M1 4h11M6.5 4v16'],
  a: [11, 'M10.5 10v10M10.5 15a5 5 0 1 1-10 0a5 5 0 1 1 10 0'],
  d: [11, 'M10.5 3v17M10.5 15a5 5 0 1 1-10 0a5 5 0 1 1 10 0'],
  e: [11, 'M.5 15h10a5 5 0 1 0-1.7 3.7'],
  i: [1, 'M.5 10v10M.5 5v.01'],
  l: [1, 'M.5 3v17'],
  n: [10, 'M.5 10v10M.5 14.5a4.5 4.5 0 0 1 9 0V20'],
  o: [11, 'M5.5 10a5 5 0 1 1 0 10a5 5 0 1 1 0-10Z'],
  r: [6, 'M.5 10v10M.5 15c0-3 2-5 5-5'],
  u: [10, 'M9.5 10v10M.5 10v5.5a4.5 4.5 0 0 0 9 0'],
  v: [10, 'M.5 10 5 20 9.5 10'],
};
const space = 3.8;
/** Moves letter pairs closer where their shapes leave a gap. */
const kerning: Partial<Record<string, number>> = { Ta: -4, rv: -0.4, ve: -1.2, va: -1.2, lv: -0.6 };

/** Draws a word at (0, 0), 24 high, and also returns its width. */
function lettering(word: string, colour: string) {
  let x = 1.5;
  const drawn = [...word].map((letter, index) => {
    const [width, path] = letters[letter] ?? [0, ''];
    const placedLetter = placed(`translate(${x} 0)`, line(colour, 2.8, path));
    x += width + space + (kerning[word.slice(index, index + 2)] ?? 0);
    return placedLetter;
  });
  return { width: Math.ceil(x - space + 1.5), drawn: drawn.join('') };
}

const mark = (app: App) => drawing(48, 48, marks[app](appTones[app]));

function wordMark(app: App) {
  const { width, drawn } = lettering(app[0]?.toUpperCase() + app.slice(1), ink);
  return drawing(
    56 + Math.ceil(width * 1.5),
    48,
    marks[app](appTones[app]),
    placed('translate(56 5) scale(1.5)', drawn),
  );
}

/** The mark on a square background, as an app icon. */
const tile = (app: App, size: number, ground: string, part: number) =>
  drawing(size, size, box(ground, 0, 0, size, size), scaledMark(app, size, part));

/** The mark, centred in a square and scaled to the fraction `part` of its size. */
const scaledMark = (app: App, size: number, part: number) => {
  const margin = (size * (1 - part)) / 2;
  return placed(`translate(${margin} ${margin}) scale(${(size * part) / 48})`, marks[app](appTones[app]));
};

export const brandMarks = {
  'fasting/logo': mark('tarvel'),
  'fasting/textlogo': wordMark('tarvel'),
  'solvane/logo': mark('solvane'),
  'solvane/textlogo': wordMark('solvane'),
  'landing/logo': wordMark('quorid'),
  'other/notificationPlayer': tile('quorid', 96, paper, 0.7),
};

const light = '#F1F8FB';

/** The app's icons, each in one size. */
export const appIcons = {
  'assets/icon': tile('quorid', 1024, light, 0.62),
  // Android masks an adaptive icon with various shapes, so only its middle is sure to be visible.
  'assets/android-icon-foreground': drawing(1024, 1024, scaledMark('quorid', 1024, 0.46)),
  // Android fills the icon with one colour.
  'assets/notification-icon': drawing(96, 96, placed('scale(2)', marks.quorid(tones(paper, paper)))),
  'assets/favicon': mark('quorid'),
};

/** public/index.html has a copy, which shows until the app has loaded. */
export const headerLogo = drawing(140, 136, placed('translate(2 0) scale(2.83)', marks.quorid(appTones.quorid)));
