import { AppColors } from '@/common/theme/AppColors';
import { area, box, disc, line, placed } from './shapes';
import { mixed, paper } from './tones';

const { pillar, selectedGreen: leafGreen, ovraOrange: orange, badgeRed: red, rankBronze: brown } = AppColors;
const light = (colour: string) => mixed(colour, paper, 0.65);
const sandy = AppColors.graphs.continuousGlucoseMonitoring.end;

/** Two-tone food icons in a 32 × 32 viewBox. */
const foods = {
  apple: [
    area(
      red,
      'M16 11c1.6-1.4 3.4-2 5.3-2c4 0 6.5 3.4 6.5 7.8C27.8 23 23.8 29 20 29c-1.5 0-2.7-.7-4-.7s-2.5.7-4 .7c-3.8 0-7.8-6-7.8-12.2C4.2 12.4 6.7 9 10.7 9c1.9 0 3.7.6 5.3 2Z',
    ),
    area(leafGreen, 'M16.5 8c-.4-3.7 2.2-6 6.5-5.8c.1 4-2.3 6.2-6.5 5.8Z'),
    line(light(red), 2.2, 'M8.5 16.5c0-1.7.9-3 2.5-3.3'),
  ],
  banana: [
    area(
      pillar.mindful,
      'M6 5c-1 0-1.7.8-1.5 1.8C6.5 18 14 26.5 26 27c1.6 0 2.6-1.2 2.5-2.5c-.1-1.2-1-1.9-2.2-2.1C17.5 20.7 11 14.5 8 6.2C7.7 5.4 7 5 6 5Z',
    ),
    line(brown, 2.6, 'M6 5.5 5.6 3.5M26.8 24.5l1 .3'),
  ],
  berries: [
    line(leafGreen, 2.2, 'M10 21C11 13 15 7 23 4.5c-1.5 5-1 10 .5 15'),
    disc(AppColors.ovraRed, 9.5, 23.5, 6),
    disc(red, 23.5, 22.5, 6),
    line(paper, 1.8, 'M6.8 22.5c.2-1 .9-1.6 1.9-1.8M20.8 21.5c.2-1 .9-1.6 1.9-1.8'),
  ],
  citrus: [
    disc(orange, 16, 16, 13),
    disc(light(orange), 16, 16, 10),
    line(paper, 1.8, 'M16 6.5v19M7.8 11.2l16.4 9.6M24.2 11.2 7.8 20.8'),
  ],
  carrot: [
    line(leafGreen, 3, 'M22 10 21.5 3.5M22 10l4.5-5.5M22 10l6.5-1'),
    area(orange, 'M22.5 9.5c3.6 3.6 1.8 7.4-1.7 9.9L7.3 28.3c-2.2 1.4-5-1.3-3.6-3.6l8.9-13.5C15.1 7.7 19 6 22.5 9.5Z'),
    line(light(orange), 2, 'M14 13.5l3 3M9.5 20.5l2.5 2.5M18.5 20l-2-2'),
  ],
  broccoli: [
    area(pillar.nutrition, 'M11 17h10l-1.5 10.5c-.2 1.2-1 1.8-2 1.8h-3c-1 0-1.8-.6-2-1.8Z'),
    ...[
      [8.5, 14, 6],
      [23.5, 14, 6],
      [16, 9.5, 7.5],
      [16, 16, 5.5],
    ].map(([x = 0, y = 0, radius = 0]) => disc(leafGreen, x, y, radius)),
  ],
  tomato: [
    disc(AppColors.ovraRed, 16, 18.5, 12, 10.5),
    area(leafGreen, 'M16 5.5l2 4 5-.8-2.8 3.6 2.3 3.7-5-1.3L16 18l-1.5-3.3-5 1.3 2.3-3.7L9 8.7l5 .8Z'),
  ],
  almond: [
    area(brown, 'M16 3c6 5.5 9 10.5 9 16c0 6-4 10-9 10s-9-4-9-10c0-5.5 3-10.5 9-16Z'),
    line(sandy, 1.8, 'M16 9.5v14M11.5 14.5c-.8 2.5-.8 5 0 7.5M20.5 14.5c.8 2.5.8 5 0 7.5'),
  ],
  acorn: [
    area(sandy, 'M6.5 13h19c0 7.5-3.5 13-9.5 16c-6-3-9.5-8.5-9.5-16Z'),
    area(brown, 'M16 5c6.5 0 11 3.3 11 7.5c0 1.4-.8 2-2 2H7c-1.2 0-2-.6-2-2C5 8.3 9.5 5 16 5Z'),
    line(brown, 2.6, 'M16 6V3'),
  ],
  oil: [
    box(leafGreen, 12.5, 2.5, 7, 4.5, 1.5),
    area(
      pillar.nutrition,
      'M13.5 7h5v4.5l4 4c.7.7 1 1.5 1 2.5v9c0 1.7-1 2.5-2.5 2.5H11c-1.5 0-2.5-.8-2.5-2.5v-9c0-1 .3-1.8 1-2.5l4-4Z',
    ),
    area(paper, 'M16 16.5c2 2.3 3.2 3.9 3.2 5.6a3.2 3.2 0 0 1-6.4 0c0-1.7 1.2-3.3 3.2-5.6Z'),
  ],
  avocado: [
    area(
      leafGreen,
      'M16 2.5c3.7 0 5.5 3 6.3 6.5c.7 3.2 4.2 5.3 4.2 10.5c0 6-4.5 10-10.5 10S5.5 25.5 5.5 19.5c0-5.2 3.5-7.3 4.2-10.5C10.5 5.5 12.3 2.5 16 2.5Z',
    ),
    area(
      light(pillar.nutrition),
      'M16 5.5c2 0 3.1 2 3.7 4.7c.8 3.7 3.8 5.6 3.8 9.5c0 4.3-3.2 6.8-7.5 6.8s-7.5-2.5-7.5-6.8c0-3.9 3-5.8 3.8-9.5C12.9 7.5 14 5.5 16 5.5Z',
    ),
    disc(brown, 16, 19.5, 4.2),
  ],
} satisfies Record<string, string[]>;

export const food = (name: keyof typeof foods, x: number, y: number, scale = 1, turn = 0) =>
  placed(`translate(${x} ${y}) scale(${scale}) rotate(${turn} 16 16)`, ...foods[name]);
