/*
 * Builds the 48 × 48 tile icons and the two ring icons as SVG strings. Each icon is a list of
 * shapes painted in order, mostly in a dark and a lighter tone of one colour. Where two parts
 * meet, the front part is often used twice: enlarged as a mask that cuts the part behind, then
 * painted at its real size, so that a clear gap stays between them. Details drawn in `paper` are
 * holes inside `without` but real paint elsewhere.
 */
import { AppColors } from '@/common/theme/AppColors';
import { area, around, box, disc, drawing, line, placed, ring, without } from './shapes';
import { mixed, paper, pillarTones, type Tones, tones } from './tones';

const { graphs } = AppColors;
const blue = pillarTones.fasting;
const green = pillarTones.nutrition;
const red = pillarTones.activity;
const yellow = pillarTones.mindfulness;
const purple = pillarTones.sleep;

/** A progress measure has the colours of its graph. */
const measure = (name: keyof typeof graphs, dark?: string): Tones =>
  tones(dark ?? graphs[name].start, mixed(graphs[name].start, paper, 0.45));

/**
 * The contents are cut out of the board, then a larger hole is cut at its top for the clip. The
 * hole spans x from 14.5 to 33.5 and the clip from 17 to 31, which leaves 2.5 on each side.
 * Contents must lie within the 32 × 38 board at (8, 6) to show.
 */
const clipboard = ({ dark, base }: Tones, ...contents: string[]) =>
  without(box(paper, 14.5, 0, 19, 12, 5), without(contents.join(''), box(base, 8, 6, 32, 38, 6))) +
  box(dark, 17, 3, 14, 7.5, 3.5);

/** Head and shoulders, 16 wide, with the head at (0, 0). */
const bust = (colour: string, x: number, y: number, scale = 1, margin = 0) =>
  placed(
    `translate(${x} ${y}) scale(${scale})`,
    disc(colour, 0, 0, 4.5 + margin),
    area(colour, 'M-8.5 14.5c0-5 3.5-8 8.5-8s8.5 3 8.5 8c0 1-.7 1.5-1.5 1.5h-14c-.8 0-1.5-.5-1.5-1.5Z'),
    margin
      ? line(colour, 2 * margin, 'M-8.5 14.5c0-5 3.5-8 8.5-8s8.5 3 8.5 8c0 1-.7 1.5-1.5 1.5h-14c-.8 0-1.5-.5-1.5-1.5Z')
      : '',
  );

/**
 * Symmetrical about x = 24 and 38 wide, from x = 5 to 43. The pulse line that is cut from it runs
 * from 4 to 44, so it splits the heart from edge to edge.
 */
const heart =
  'M24 42C12 34 5 27 5 18.5C5 12.5 9.3 8.5 14.5 8.5c4 0 7.2 2 9.5 5.5c2.3-3.5 5.5-5.5 9.5-5.5C38.7 8.5 43 12.5 43 18.5C43 27 36 34 24 42Z';
const drop = 'M18 4c8 8.5 13.5 15.5 13.5 23.5a13.5 13.5 0 0 1-27 0C4.5 19.5 10 12.5 18 4Z';
/**
 * Reaches left to x = 29.5, while `drop` reaches right to 31.5, so the two overlap. Its outline, 5
 * wide, is therefore cut from `drop` as well, which leaves 2.5 units free around it.
 */
const smallDrop = 'M37 24c4.5 5 7.5 8.7 7.5 12.7a7.5 7.5 0 0 1-15 0c0-4 3-7.7 7.5-12.7Z';
/**
 * Also stroked 3 wide, which grows it by 1.5 and rounds its corners. The dark rim at y = 5.5 runs
 * from 17 to 31 and covers its straight top edge at y = 6.
 */
const flask = 'M19 6v11L7.5 36.5C5.5 40 7.5 43 11 43h26c3.5 0 5.5-3 3.5-6.5L29 17V6Z';

/**
 * One band at the top of the buoy, centred on x = 24. It reaches from about 9 to 20.4 units from
 * the centre (24, 24), and so covers the ring, which is 11 wide at radius 14.5 and spans 9 to 20.
 */
const band = 'M19 4.2a20.4 20.4 0 0 1 10 0l-2.7 11a9 9 0 0 0-4.6 0Z';
/**
 * Turns the band about the centre to the four diagonals. A margin adds an outline of twice its
 * width, half of which falls outside: 2.5 gives a stroke of 5 and widens each side by 2.5. That
 * version cuts the ring, and the one without a margin fills the gaps.
 */
const buoyBands = (colour: string, margin = 0) =>
  [45, 135, 225, 315]
    .map((turn) => placed(`rotate(${turn} 24 24)`, area(colour, band), margin ? line(colour, 2 * margin, band) : ''))
    .join('');

/**
 * Most progress entries are functions called at once, only to give their tones the short names
 * `dark` and `base`. Parts that must line up share an edge: the three bars all end at y = 43 (30 +
 * 13, 24 + 19, 17 + 26). The stripes of the awning touch at the top, at x = 15.5, 24 and 32.5, and
 * widen to 10 each at the bottom, so a change to one moves its neighbours.
 */
const tiles: Record<string, string[]> = {
  healthcare: [without(line(paper, 3.4, 'M4 25h11l4-8 6.5 13.5 4-8 2 2.5H44'), area(red.dark, heart))],
  mood: [
    without(
      disc(paper, 17.5, 20, 17.5) + disc(paper, 38.5, 26, 2) + line(paper, 2.6, 'M33.5 39c1.8-2.6 5-3.6 8-2.5'),
      disc(yellow.dark, 31, 29, 15),
    ),
    without(
      disc(paper, 12, 17, 2.2) +
        disc(paper, 23, 17, 2.2) +
        line(paper, 3, 'M10.5 23.5c1.6 3 4 4.5 7 4.5s5.4-1.5 7-4.5'),
      disc(yellow.base, 17.5, 20, 15),
    ),
  ],
  survey: [clipboard(blue, line(paper, 2.8, 'M14 20.5l2.2 2.2 4-4.4M14 31.5l2.2 2.2 4-4.4M26 20.5h7.5M26 31.5h7.5'))],
  checkup: [
    line(red.base, 4, 'M9 6H6v11a9.5 9.5 0 0 0 19 0V6h-3'),
    line(red.dark, 4, 'M15.5 27v5a10 10 0 0 0 20 0v-5'),
    ring(red.dark, 4, 35.5, 21, 5),
  ],
  offers: [
    box(AppColors.pillar.activityHighlight, 7, 23, 34, 20, 4),
    without(line(paper, 4, 'M4 23.5h40'), box(mixed(AppColors.pillar.activityHighlight, paper, 0.55), 4, 13, 40, 9, 3)),
    line(paper, 4, 'M24 13v30'),
    line(AppColors.pillar.activityHighlight, 3.6, 'M24 12c-3-7-8-9-10.5-6.5S15 12 24 12c9 0 13-4 10.5-6.5S27 5 24 12Z'),
  ],
  today: [
    box(blue.base, 5, 8, 38, 35, 7),
    area(blue.dark, 'M12 8h24a7 7 0 0 1 7 7v3H5v-3a7 7 0 0 1 7-7Z'),
    line(blue.dark, 4, 'M15 5v5M33 5v5'),
    line(paper, 4, 'm16 30 6 6 10.5-11'),
  ],
  customer: [
    box(blue.dark, 6, 5, 22, 38, 4),
    area(blue.base, 'M30.5 17H38a4 4 0 0 1 4 4v18a4 4 0 0 1-4 4h-7.5Z'),
    line(paper, 3, 'M12.5 13h1.5M20 13h1.5M12.5 21h1.5M20 21h1.5M12.5 29h1.5M20 29h1.5M36 25h.5M36 33h.5'),
    area(paper, 'M13.5 43v-4a3.5 3.5 0 0 1 7 0v4Z'),
  ],
  expertAccess: [
    bust(purple.dark, 17, 20, 1.6),
    area(
      purple.base,
      'M31 3h8a6 6 0 0 1 6 6v5a6 6 0 0 1-6 6h-4l-5 4.5c-.8.7-1.8.2-1.8-.8V19.5C26.3 18.5 25 16.5 25 14V9a6 6 0 0 1 6-6Z',
    ),
    line(paper, 2.6, 'm31.5 11.5 2.7 2.7 5-5.2'),
  ],
  marketplace: [
    area(green.dark, 'M8 22h32v17a4 4 0 0 1-4 4H12a4 4 0 0 1-4-4Z'),
    area(paper, 'M25 43V32a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v11Z'),
    ...[0, 1, 2, 3].map((stripe) =>
      area(
        stripe % 2 ? green.dark : green.base,
        `M${4 + stripe * 10} 18 ${[8, 15.5, 24, 32.5][stripe]} 5h${stripe % 3 ? 8.5 : 7.5}L${14 + stripe * 10} 18v3a5 5 0 0 1-10 0Z`,
      ),
    ),
  ],
  groupSessions: [
    without(bust('#000000', 24, 21, 1.3, 2), bust(purple.base, 10.5, 17, 1.05), bust(purple.base, 37.5, 17, 1.05)),
    bust(purple.dark, 24, 21, 1.3),
  ],
  support: [without(buoyBands(red.base, 2.5), ring(red.dark, 11, 24, 24, 14.5)), buoyBands(red.base)],
  'progress/progressTile': [
    ...[
      [7, 30, 13],
      [18, 24, 19],
      [29, 17, 26],
    ].map(([x = 0, y = 0, height = 0]) => box(blue.base, x, y, 8, height, 3)),
    line(blue.dark, 3.6, 'M6 20 17 13 25 15 40 5M32 4.5h8.5V13'),
  ],
  'progress/weight': (({ dark, base }) => [
    box(base, 5, 5, 38, 38, 9),
    area(dark, 'M11.5 21a14 14 0 0 1 25 0c.6 1.2-.2 2.5-1.5 2.5H13c-1.3 0-2.1-1.3-1.5-2.5Z'),
    line(paper, 3, 'M24 20.5l4-5.5'),
  ])(tones(AppColors.pillar.fastingPillarBlue, graphs.weight.start)),
  'progress/ketones': (({ dark, base }) => [
    without(line(paper, 3, 'M13 31c4-3 7.5 2 11.5 0s7-2.5 10.5 0'), area(base, flask), line(base, 3, flask)),
    area(dark, 'M11.5 32.5c4-2.5 7.5 2.5 12 .5s7.5-2.5 12.5-.5l3 5c1.5 2.5.5 4.5-2 4.5H11c-2.5 0-3.5-2-2-4.5Z'),
    line(dark, 4, 'M17 5.5h14'),
  ])(measure('ketones')),
  'progress/breathKetones': (({ dark, base }) => [
    box(dark, 5, 17, 17, 27, 6),
    box(dark, 9.5, 8, 8, 12, 3),
    disc(paper, 13.5, 28, 4),
    line(base, 3.8, 'M27 17h10c5 0 5-8 .5-8c-2.5 0-3.5 2-3 3.5M27 25h16M27 33h8c5 0 5 8 .5 8c-2.5 0-3.5-2-3-3.5'),
  ])(measure('breathKetones')),
  'progress/glucose': (({ dark, base }) => [
    without(area('#000000', smallDrop) + line('#000000', 5, smallDrop), area(dark, drop)),
    area(base, smallDrop),
    line(paper, 3, 'M10.5 27.5a7.5 7.5 0 0 0 6.5 7.5'),
  ])(measure('glucose')),
  'progress/bodyFatPercent': (({ dark, base }) => [
    ring(base, 5.5, 24, 24, 18.5),
    line(dark, 5.5, 'M24 5.5A18.5 18.5 0 0 1 40 33.3'),
    bust(dark, 24, 19, 1.05),
  ])(measure('bodyFatPercent')),
  'progress/waistCircumference': (({ dark, base }) => [
    disc(dark, 19, 19, 15),
    disc(paper, 19, 19, 6),
    area(base, 'M19 34h23a3 3 0 0 1 3 3v4a3 3 0 0 1-3 3H14.5c-6 0-10.5-4-10.5-9.5V19a15 15 0 0 0 15 15Z'),
    line(paper, 2.4, 'M20 38.5V44M27 40v4M34 38.5V44'),
  ])(measure('waistCircumference')),
  'progress/continuousGlucoseMonitoring': (({ dark, base }) => [
    box(base, 4, 9, 40, 30, 15),
    disc(dark, 24, 24, 12),
    line(paper, 3, 'M16.5 25.5c2-5 4.5-5 6.5-1s5 4 8.5-2.5'),
  ])(measure('continuousGlucoseMonitoring')),
};

/** People on one ring. */
const circle = (colour: string, width: number, heads: string, ...centre: string[]) =>
  without(
    around(24, 24, 3, [17])
      .map((place) => disc('#000000', ...place, 8.5))
      .join(''),
    ring(colour, width, 24, 24, 17),
  ) +
  around(24, 24, 3, [17])
    .map((place) => disc(heads, ...place, 6))
    .join('') +
  centre.join('');

/**
 * Slashes in a name are kept, so `progress/weight` becomes `tiles/progress/weight`, while the two
 * ring icons get their full keys here. Their three heads sit 17 from the centre, at (24, 7) and
 * about (38.7, 32.5) and (9.3, 32.5). The ring is cut with radius 8.5 around heads of radius 6,
 * which leaves a gap of 2.5. The plus for joining is passed as extra centre shapes and isn't
 * masked.
 */
export const tileArt = {
  ...Object.fromEntries(Object.entries(tiles).map(([name, shapes]) => [`tiles/${name}`, drawing(48, 48, ...shapes)])),
  'circles/circleIcon': drawing(48, 48, circle(blue.base, 4.5, blue.dark)),
  'circles/join': drawing(48, 48, circle(green.base, 4.5, green.dark, line(green.dark, 4.5, 'M24 18v12M18 24h12'))),
};
