/*
 * Composes the 160 × 80 pictures for practice tiles, with one general picture as a fallback.
 * `scene` lays a pale box and a soft disc first, then paints its shapes in argument order, so
 * later shapes cover earlier ones. Figures and food are made elsewhere in their own coordinates
 * and are moved here to the middle of the tile.
 */
import { food } from './food';
import { person } from './people';
import { area, box, disc, drawing, line, placed, polygon, star, without } from './shapes';
import { mixed, paper, pillarTones, type Tones } from './tones';

const { activity, fasting, mindfulness, nutrition, sleep } = pillarTones;

/** A tile can crop its image on any side, so keep the subject in the middle. */
const scene = ({ pale, base }: Tones, ...shapes: string[]) =>
  drawing(160, 80, box(pale, 0, 0, 160, 80), disc(mixed(base, pale, 0.18), 80, 42, 36), ...shapes);

/**
 * A flat ellipse around (80, 73), as a shadow below the figure. `width` is its horizontal radius,
 * so the default is 52 units across.
 */
const ground = ({ base, pale }: Tones, width = 26) => disc(mixed(base, pale, 0.45), 80, 73, width, 2);
/**
 * Moves a 64-wide pose so that its middle, x = 32, lands on x = 80. A foot at y = 62 lands on 71,
 * and half its 5-wide stroke takes it to 73.5, just onto the ground's ellipse.
 */
const onGround = 'translate(48 9)';

/**
 * Placed to meet the `lifting` pose: its hands at (17, 10) and (47, 10) move by `onGround` to (65,
 * 19) and (95, 19), the height of the bar. A change to the pose or to `onGround` must be matched
 * here.
 */
const barbell =
  line(activity.base, 3, 'M46 19h68') +
  line(activity.dark, 5, 'M54 11v16M106 11v16') +
  line(activity.base, 5, 'M48 14v10M112 14v10');
const bolt = polygon(
  [
    [10, 0],
    [0, 14],
    [7, 14],
    [4, 26],
    [16, 9],
    [8.5, 9],
  ],
  1.5,
);
/**
 * The two leaves mirror each other about x = 0, so a single translation centres them together with
 * `petal`.
 */
const lotus = ['M-14 4C-6 3 -1 8 0 17C-9 18 -15 12 -14 4Z', 'M14 4C6 3 1 8 0 17C9 18 15 12 14 4Z'];
const profile =
  'M61 18c12 0 19 8 19 17.5l4 7c.9 1.6.2 2.7-1.5 2.7H80v6c0 3-2 5-5 5h-5V66H50V54c-5.5-4-8.5-9.5-8.5-16.5C41.5 25.5 49.5 18 61 18Z';
/**
 * Stroked 3 wide in the pale tone and then filled in the dark one. The fill hides the inner half
 * of the stroke, which leaves a 1.5-unit rim between the petal and the leaves.
 */
const petal = 'M0 -8C5 -3 7 2 7 6C7 11 4 15 0 17C-4 15 -7 11 -7 6C-7 2 -5 -3 0 -8Z';

/**
 * Figures are moved but not scaled, so their strokes are equally thick in each tile. Their
 * vertical offsets differ because the poses end at different heights: `sitting` reaches 57 and
 * moves by 13, `kneeling` reaches 54 and moves by 16, so both end at 70. `jumping` ends at 64 and
 * stays clear of the ground.
 */
export const practices = {
  'tiles/pillarGraphics/cardio': scene(
    activity,
    ground(activity),
    line(activity.base, 3, 'M34 30h14M28 42h12M34 54h10'),
    person('running', activity, onGround),
  ),
  'tiles/pillarGraphics/flexibility': scene(
    activity,
    box(activity.base, 46, 66, 68, 5, 2.5),
    person('folding', activity, 'translate(44 12)'),
  ),
  'tiles/pillarGraphics/hiit': scene(
    activity,
    ground(activity, 16),
    placed('translate(116 26)', area(activity.base, bolt)),
    placed('translate(28 26)', area(activity.base, bolt)),
    person('jumping', activity, 'translate(48 10)'),
  ),
  'tiles/pillarGraphics/strength': scene(activity, ground(activity), barbell, person('lifting', activity, onGround)),
  'tiles/pillarGraphics/meditation': scene(
    mindfulness,
    ground(mindfulness),
    person('sitting', mindfulness, 'translate(48 13)'),
  ),
  'tiles/pillarGraphics/yoga': scene(mindfulness, ground(mindfulness, 18), person('balancing', mindfulness, onGround)),
  'tiles/pillarGraphics/prayer': scene(
    mindfulness,
    ground(mindfulness),
    person('kneeling', mindfulness, 'translate(48 16)'),
  ),
  'tiles/pillarGraphics/breathing': scene(
    mindfulness,
    without(
      line(paper, 2.5, 'M66 37c1.5 2 4.5 2 6 0'),
      area(mindfulness.dark, profile) + line(mindfulness.dark, 2, profile),
    ),
    line(mindfulness.base, 4, 'M92 43h18c8 0 8-11 1-11c-4 0-5 3-4 5M90 51h33M90 59h15c7 0 7 10 1 10c-3 0-5-2-4-5'),
  ),
  'tiles/pillarGraphics/guidedMeditations': scene(
    mindfulness,
    placed(
      'translate(80 40)',
      ...lotus.map((path) => area(mindfulness.base, path)),
      line(mindfulness.pale, 3, petal),
      area(mindfulness.dark, petal),
    ),
    line(mindfulness.dark, 5, 'M54 48v-8a26 26 0 0 1 52 0v8'),
    box(mindfulness.dark, 48, 42, 11, 21, 5),
    box(mindfulness.dark, 101, 42, 11, 21, 5),
  ),
  'tiles/pillarGraphics/sleep': scene(
    sleep,
    area(sleep.base, 'M107 10a10 10 0 1 0 10 14a9 9 0 0 1-10-14Z'),
    area(sleep.base, star(66, 20, 4, 4, 0.4)),
    area(sleep.base, star(48, 12, 3, 4, 0.4)),
    line(sleep.dark, 5, 'M40 40v30M40 64h80M120 56v14'),
    box(paper, 45, 44, 22, 13, 6),
    disc(sleep.dark, 62, 45, 7.5),
    area(sleep.base, 'M62 60c0-8 8-13 20-13c22 0 37 4 37 15v1H62Z'),
  ),
  'tiles/pillarGraphics/fruits': scene(
    nutrition,
    food('banana', 42, 30, 1.1, -8),
    food('berries', 87, 30, 1.1),
    food('apple', 59, 12, 1.4),
  ),
  'tiles/pillarGraphics/vegetables': scene(
    nutrition,
    food('carrot', 40, 24, 1.2, -12),
    food('tomato', 88, 32, 1.1),
    food('broccoli', 61, 16, 1.4),
  ),
  'tiles/pillarGraphics/nuts': scene(
    nutrition,
    food('acorn', 44, 32, 1.05, -14),
    food('almond', 84, 32, 1.05, 20),
    food('oil', 61, 12, 1.4),
  ),
  /** The fallback for a practice without its own image. */
  'tiles/custom': scene(
    fasting,
    disc(fasting.dark, 80, 24, 13),
    box(fasting.base, 51, 42, 25, 25, 6),
    area(fasting.dark, star(99, 56, 15)),
  ),
};
