import { around, type Point, polygon } from './art/shapes';

const middle = 512;

// Fonts have no strokes or colours, so a hole is a path with the opposite winding.
const hole = (points: readonly Point[], ...radii: number[]) => polygon(points.toReversed(), ...radii);
const disc = (radius: number, clockwise = true) => {
  const arc = `a${radius} ${radius} 0 1 ${clockwise ? 1 : 0}`;
  return `M${middle - radius} ${middle}${arc} ${2 * radius} 0${arc} ${-2 * radius} 0Z`;
};

const bar = (width: number, height: number) =>
  polygon(
    [
      [middle - width / 2, middle - height / 2],
      [middle + width / 2, middle - height / 2],
      [middle + width / 2, middle + height / 2],
      [middle - width / 2, middle + height / 2],
    ],
    44,
  );

const ring = disc(427) + disc(341, false);

const chevron = (y: number) =>
  hole(
    [
      [272, y + 75],
      [512, y - 105],
      [752, y + 75],
      [752, y + 175],
      [512, y - 5],
      [272, y + 175],
    ],
    30,
  );

const rosette = polygon(around(middle, middle, 20, [500, 425]), 80);

/** The app's own icons in a 1024 × 1024 viewBox, with their code points in the font. */
export const glyphs: [name: string, code: number, path: string][] = [
  ['add_circle_outline', 0xe900, ring + bar(427, 86) + bar(86, 427)],
  ['remove_circle_outline', 0xe901, ring + bar(427, 86)],
  // The levels of points go from one stripe to three, then to the star, the gem and the crown.
  [
    'ovrapoints_guru',
    0xe902,
    rosette +
      hole(
        [
          [250, 340],
          [395, 470],
          [512, 270],
          [629, 470],
          [774, 340],
          [725, 700],
          [299, 700],
        ],
        36,
        20,
      ),
  ],
  [
    'ovrapoints_master',
    0xe903,
    rosette +
      hole(
        [
          [380, 310],
          [644, 310],
          [770, 445],
          [254, 445],
        ],
        30,
      ) +
      hole(
        [
          [254, 500],
          [770, 500],
          [512, 770],
        ],
        30,
      ),
  ],
  ['ovrapoints_achiever', 0xe904, rosette + hole(around(middle, 530, 10, [290, 150]), 40, 10)],
  ['ovrapoints_apprentice', 0xe905, disc(470) + chevron(300) + chevron(470) + chevron(640)],
  ['ovrapoints_student', 0xe906, disc(470) + chevron(385) + chevron(555)],
  ['ovrapoints_novice', 0xe907, disc(470) + chevron(470)],
];
