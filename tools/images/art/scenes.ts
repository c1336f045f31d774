/*
 * Composes the larger pictures: full backgrounds, round portraits and small illustrations, all as
 * SVG strings. Shapes are painted in argument order, so a background starts with a box or gradient
 * over the whole canvas and its waves follow from back to front. The size given to `drawing` must
 * be repeated in `box` and `wave`, because a wave is closed along the bottom edge. A positive rise
 * lifts a wave on the left and a negative one lowers it there, so alternating signs keep
 * neighbouring crests from running parallel.
 */
import { BrandColors } from '@/common/brand/BrandColors';
import { AppColors } from '@/common/theme/AppColors';
import { food } from './food';
import { pillarNames, whitePillar } from './pillars';
import { area, around, box, disc, drawing, line, placed, star, without } from './shapes';
import { mixed, paper, pillarTones } from './tones';

/**
 * Named by hue, because most pictures here pick a tone for its colour and not for its pillar.
 * Where the pillar matters, as in the banner, `pillarTones` is read directly.
 */
const { fasting: blue, nutrition: green, sleep: purple, activity: red, mindfulness: yellow } = pillarTones;
const { lapis } = BrandColors.palette;
const teal = BrandColors.gradients.colorful.start;

/** Waves over the whole width, with their crest at about `y`. */
const wave = (colour: string, width: number, height: number, y: number, rise: number) =>
  area(
    colour,
    `M0 ${y}C${width * 0.18} ${y - rise} ${width * 0.36} ${y - rise} ${width * 0.54} ${y - rise * 0.2}S${width * 0.86} ${y + rise * 0.6} ${width} ${y - rise * 0.3}V${height}H0Z`,
  );

/**
 * Gives only the definition of a gradient that runs from top to bottom of the shape it fills. The
 * drawing also needs a shape with `url(#id)` and the same id, or nothing of it is visible.
 */
const falling = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * Starts with its tip at the origin, so rotation turns it about the tip. SVG applies the listed
 * transforms from right to left: `[36, 34, 10, 2]` doubles the leaf to about 40 × 56, turns it by
 * 10 degrees and then puts its tip at (36, 34).
 */
const leaf = 'M0 0C14 2 22 12 20 28C6 27-3 16 0 0Z';

/** Backgrounds for screens and cards, plain enough for text on top. */
export const backgrounds = {
  'landing/background': drawing(
    390,
    844,
    box(blue.pale, 0, 0, 390, 844),
    disc(mixed(paper, blue.pale, 0.6), 300, 190, 120),
    disc(paper, 300, 190, 78),
    wave(mixed(blue.base, blue.pale, 0.3), 390, 844, 560, 60),
    wave(mixed(blue.base, blue.pale, 0.65), 390, 844, 650, -50),
    wave(blue.base, 390, 844, 745, 46),
  ),
  'promotion/promoBackground': drawing(
    390,
    480,
    box(green.pale, 0, 0, 390, 480),
    disc(yellow.base, 296, 118, 52),
    wave(mixed(green.base, green.pale, 0.45), 390, 480, 270, 60),
    wave(green.base, 390, 480, 340, -44),
    wave(green.dark, 390, 480, 416, 34),
  ),
  'promotion/promoAltBackground': drawing(
    390,
    480,
    box(purple.dark, 0, 0, 390, 480),
    ...[
      [48, 70, 7],
      [132, 36, 5],
      [196, 112, 8],
      [92, 160, 5],
      [338, 214, 6],
      [246, 40, 5],
    ].map(([x = 0, y = 0, size = 0]) => area(purple.pale, star(x, y, size, 4, 0.4))),
    area(purple.pale, 'M302 66a46 46 0 1 0 44 62a42 42 0 0 1-44-62Z'),
    wave(mixed(purple.base, purple.dark, 0.4), 390, 480, 310, 52),
    wave(purple.base, 390, 480, 392, -36),
  ),
  'promotion/photoPromoBackground': drawing(
    390,
    480,
    box(red.pale, 0, 0, 390, 480),
    ...[260, 200, 140].map((radius, index) => disc(mixed(red.base, red.pale, 0.22 * (index + 1)), 195, 250, radius)),
    disc(paper, 195, 250, 84),
  ),
  'promotion/learnMoreBackground': drawing(
    390,
    844,
    box(lapis, 0, 0, 390, 844),
    ...[330, 240, 150].map((radius, index) => disc(mixed(blue.dark, lapis, 0.3 * (index + 1)), 195, 100, radius)),
    wave(mixed(blue.dark, lapis, 0.45), 390, 844, 690, 50),
    wave(blue.dark, 390, 844, 772, -34),
  ),
  'promotion/features/promoBackground': drawing(
    390,
    320,
    box(yellow.pale, 0, 0, 390, 320),
    ...[
      [36, 34, 10, 2],
      [300, 30, 70, 1.6],
      [332, 190, 30, 2.4],
      [60, 214, -40, 2.2],
      [196, 22, -20, 1.3],
      [190, 258, 50, 1.7],
    ].map(([x = 0, y = 0, turn = 0, scale = 1], index) =>
      placed(
        `translate(${x} ${y}) rotate(${turn}) scale(${scale})`,
        area(index % 2 ? mixed(yellow.base, yellow.pale, 0.5) : mixed(green.base, yellow.pale, 0.5), leaf),
      ),
    ),
  ),
  'other/gradient_bg': drawing(
    390,
    220,
    falling('gradient', AppColors.ovraGradientMediumBlue, AppColors.ovraGradientLightBlue),
    '<path fill="url(#gradient)" d="M0 0h390v220H0z"/>',
  ),
  'circles/overlay': drawing(
    390,
    220,
    '<linearGradient id="overlay" x2="0" y2="1"><stop stop-opacity=".1"/><stop offset="1" stop-opacity=".65"/></linearGradient>',
    '<path fill="url(#overlay)" d="M0 0h390v220H0z"/>',
  ),
  'marketplace/banner': drawing(
    390,
    160,
    box(purple.pale, 0, 0, 390, 160),
    ...pillarNames.flatMap((pillar, index) => [
      box(pillarTones[pillar].base, 27 + index * 70, 78, 56, 56, 14),
      placed(`translate(${37 + index * 70} 88) scale(1.5)`, whitePillar(pillar)),
    ]),
    ...Array.from({ length: 13 }, (_, index) =>
      area(index % 2 ? paper : purple.dark, `M${index * 30} 0h30v32a15 15 0 0 1-30 0Z`),
    ),
  ),
};

/** The background of the research app's screens. */
export const brandBackground = drawing(
  390,
  844,
  falling('sky', paper, '#CFE8EF'),
  '<path fill="url(#sky)" d="M0 0h390v844H0z"/>',
  disc(mixed(teal, paper, 0.07), 330, 96, 150),
  disc(mixed(teal, paper, 0.14), 330, 96, 88),
  wave('#E6F4F7', 390, 844, 655, 44),
  wave('#FAFDFE', 390, 844, 735, -30),
);

type Looks = {
  skin: string;
  /**
   * Also colours the eyes and the mouth, which `face` draws.
   */
  hair: string;
  clothes: string;
  /**
   * Fills the whole square behind the person, of which the clip leaves a circle.
   */
  ground: string;
};

/**
 * The skin must come first, or it would cover the eyes and the mouth. The head is centred on x =
 * 60 and reaches from y = 27 to 73.
 */
const face = (skin: string, hair: string) => [
  disc(skin, 60, 50, 21, 23),
  disc(hair, 52, 50, 2.2),
  disc(hair, 68, 50, 2.2),
  line(hair, 2.6, 'M53 60c4 4.5 10 4.5 14 0'),
];

/**
 * The neck is painted over the clothes and starts at y = 66, inside the head, so no seam shows
 * once the face is drawn. The clothes run to y = 124, below the 120-unit canvas, so that their
 * lower edge is cut off.
 */
const shoulders = ({ skin, clothes }: Looks) => [
  area(clothes, 'M14 124c0-26 18-40 46-40s46 14 46 40Z'),
  area(skin, 'M50 66h20v18c0 6-4 10-10 10s-10-4-10-10Z'),
];

/**
 * The order makes the layers: `behind` lies under the shoulders and the face, for long hair, while
 * `front` covers the face, for a fringe or glasses. The clip cuts all of it to a circle of radius
 * 60.
 */
const portrait = (looks: Looks, behind: string, front: string) =>
  drawing(
    120,
    120,
    `<clipPath id="frame"><circle cx="60" cy="60" r="60"/></clipPath><g clip-path="url(#frame)">${[
      box(looks.ground, 0, 0, 120, 120),
      behind,
      ...shoulders(looks),
      ...face(looks.skin, looks.hair),
      front,
    ].join('')}</g>`,
  );

const ink = AppColors.pillar.dark;
/**
 * Borrowed from a rank and a graph to serve as skin colours, so changing those theme values also
 * changes the portraits.
 */
const brown = AppColors.rankBronze;
const sandy = AppColors.graphs.continuousGlucoseMonitoring.end;

/**
 * A 76 × 50 box with 12-unit corners and a tail at the lower left that reaches about y = 63.
 * Mirrored with `scale(-1 1)` and moved by 118, it spans x from 42 to 118, with the tail on the
 * right.
 */
const bubble =
  'M12 0h52a12 12 0 0 1 12 12v26a12 12 0 0 1-12 12H32L17 62.5c-1.3 1.1-3 .2-3-1.5V50h-2A12 12 0 0 1 0 38V12A12 12 0 0 1 12 0Z';
/**
 * Gives (60, 14), then about (89.4, 65) and (30.6, 65). The same points serve for the holes of
 * radius 15 and the discs of radius 10, which leaves a gap of 5 around each disc.
 */
const seats = around(60, 48, 3, [34]);

/**
 * The dotted circle has dashes of length 0, which the round caps set by `drawing` turn into dots 4
 * wide. Its circumference is about 213.6, so a step of 8.9 fits 24 dots and closes without a
 * visible seam; a new radius needs a new step. In the bowl picture the food comes first, so that
 * the bowl hides its lower parts.
 */
export const illustrations = {
  'promotion/features/userOne': portrait(
    { skin: sandy, hair: AppColors.bloodRed, clothes: teal, ground: yellow.pale },
    disc(AppColors.bloodRed, 60, 16, 12) +
      area(AppColors.bloodRed, 'M34 50C34 32 44 22 60 22s26 10 26 28c0 14 3 22 8 30H26c5-8 8-16 8-30Z'),
    area(AppColors.bloodRed, 'M38 48c0-14 9-23 22-23s22 9 22 23c-10-1-17-5-22-12c-5 7-12 11-22 12Z'),
  ),
  'promotion/features/userTwo': portrait(
    { skin: brown, hair: ink, clothes: AppColors.warningYellow, ground: blue.pale },
    '',
    area(ink, 'M37 49c-3-17 8-27 24-27c15 0 25 9 22 27c-2-7-5-11-9-13c-9 3-20 3-28 0c-4 2-7 6-9 13Z') +
      line(ink, 2.4, 'M45 50a7 7 0 1 0 14 0a7 7 0 1 0-14 0M61 50a7 7 0 1 0 14 0a7 7 0 1 0-14 0M59 49h2'),
  ),
  'promotion/features/fruitsAndVeggies': drawing(
    160,
    120,
    food('carrot', 22, 8, 1.6, 150),
    food('banana', 94, 16, 1.5, -70),
    food('broccoli', 54, 2, 1.6),
    food('avocado', 92, 34, 1.4, 20),
    food('tomato', 26, 36, 1.4),
    food('apple', 57, 34, 1.5),
    area(teal, 'M18 68h124c0 22-15 38-36 44v2a4 4 0 0 1-4 4H58a4 4 0 0 1-4-4v-2c-21-6-36-22-36-44Z'),
    line(lapis, 6, 'M17 68h126'),
  ),
  'circles/noCircles': drawing(
    120,
    96,
    without(
      seats.map((seat) => disc(paper, ...seat, 15)).join(''),
      `<circle cx="60" cy="48" r="34" stroke="${AppColors.mediumGray}" stroke-width="4" stroke-dasharray="0 8.9"/>`,
    ),
    ...seats.map((seat, index) => disc(index ? AppColors.mediumGray : blue.base, ...seat, 10)),
    line(AppColors.mediumGray, 4, 'M60 40v16M52 48h16'),
  ),
  'feed/commentsEmpty': drawing(
    120,
    96,
    without(
      placed('translate(2 2)', area(paper, bubble), line(paper, 8, bubble)),
      placed('translate(118 32) scale(-1 1)', area(AppColors.mediumGray, bubble)),
    ),
    placed('translate(2 2)', area(blue.base, bubble)),
    ...[22, 40, 58].map((x) => disc(paper, x, 27, 4.5)),
  ),
  'other/bigCheckmark': drawing(
    96,
    96,
    disc(green.pale, 48, 48, 48),
    disc(AppColors.activeGreen, 48, 48, 35),
    line(paper, 8, 'm33 49 10.5 10.5L64 38'),
  ),
};
